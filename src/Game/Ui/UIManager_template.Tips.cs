using Kelvory.Game.Config;
using Kelvory.Game.Ui.Messages;

namespace Kelvory.Game.Ui;

/// <summary>Toasts and message boxes.</summary>
public partial class UIManager_template
{
    private const double SecondsBetweenTips = 1;

    private double next_tips_min_time;

    /// <summary>Shows a toast. One that follows the last within a second is dropped, and null is returned.</summary>
    /// <param name="tips">Rich text: what comes from outside goes through <see cref="RichText.Escape"/> first.</param>
    /// <param name="time">Real seconds.</param>
    public TipsContent? ShowTips(string tips, float time = 3)
    {
        if (TipsContent.Ban || Clocks.Now < next_tips_min_time)
            return null;
        next_tips_min_time = Clocks.Now + SecondsBetweenTips;
        var toast = Res.GetPrefab<TipsContent>()?.Copy(GetLayerRoot(UILayer.top));
        toast?.Show(tips, time);
        return toast;
    }

    /// <summary>Shows the toast for a feature that is still locked.</summary>
    public void ShowLockedTips() => ShowTips(LanguageConfig.Get("功能未解锁"));

    /// <summary>Opens a message box with the rules of a feature.</summary>
    public void ShowHelp([LanguageKey] string key) => OpenPublishPanel(LanguageConfig.Get("玩法说明"))
        .AddMultiLineDesc(LanguageConfig.Get(key)).Align = TextAlign.TopLeft;

    /// <summary>Opens a new, empty message box with this title.</summary>
    public PublishPanel OpenPublishPanel(string name, UILayer layer = UILayer.front)
    {
        var template = Res.GetPrefab<PublishPanel>()
            ?? throw new InvalidOperationException("UIManager.PopupPanelDic 找不到PublishPanel类型的prefab");
        var box = template.Copy(GetLayerRoot(layer)).SetTitle(name);
        box.Init();
        box.Open();
        return box;
    }
}
