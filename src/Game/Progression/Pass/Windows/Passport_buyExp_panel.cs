using Kelvory.Game.Config;

namespace Kelvory.Game.Progression.Pass.Windows;

/// <summary>Asks whether the player wants to pay jewels for the next level of the battle pass.</summary>
public sealed class Passport_buyExp_panel : UIBase
{
    public Button cancel_btn = null!;
    public Button certain_btn = null!;
    public Label info_txt = null!;
    public Button closeBtn = null!;
    public Button closeBg = null!;

    public void SetData(int needNum) => info_txt.Text = LanguageConfig.Format("通行证买等级提示", needNum);

    protected override void OnCreate()
    {
        foreach (var button in (Button[])[cancel_btn, closeBtn, closeBg, certain_btn])
            button.Clicked += () => Object.Active = false;
        certain_btn.Clicked += static () => EventManager.instance.Raise(new PassportView.Event_showBuyExp());
    }
}
