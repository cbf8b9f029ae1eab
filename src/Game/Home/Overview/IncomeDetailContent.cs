using Kelvory.Game.Config;
using Kelvory.Game.Ui.Properties;
using static Kelvory.Game.Home.Overview.IncomeSources;

namespace Kelvory.Game.Home.Overview;

/// <summary>The box over the overview that lists the boosts that are active.</summary>
[Record]
public sealed class IncomeDetailContent
{
    public SceneObject root = null!;
    public PropertyItemContent itemContent = null!;
    public Button btnClose = null!;

    /// <summary>Shows the box, or hides it if it is shown.</summary>
    public void Show()
    {
        root.Active = !root.Active;
        Refresh();
    }

    /// <summary>Lists the boosts again if the box is shown.</summary>
    public void Refresh()
    {
        if (!root.Active)
            return;
        itemContent.Clear();
        Add(true, "建筑基础收入", "houses", PerMinute(Plain));
        Add(IncomeSources.Managers > 0, "经理放置加成", "instructor", PerMinute(IncomeSources.Managers));
        Add(Landmark > 0, "时代地标加成", "landmark", PerMinute(Landmark));
        Add(Statue > 0, "雕像加成", "bless", $"+{Percent(Statue)}");
        Add(AdvertFactor > 1, "双倍收益加成", "incomex2", $"x{Percent(AdvertFactor)}");
        Add(EraFactor > 1, "时代加成", "hourglass_done", $"x{Percent(EraFactor)}");
        Add(IsVip, "Vip加成", "vip2", $"x{Percent(VipFactor)}");
    }

    private void Add(bool isAtWork, [LanguageKey] string name, string icon, string value)
    {
        if (isAtWork)
            itemContent.Show(LanguageConfig.Get(name), $"<sprite name=Income> {value}", SpriteHelper.GetSprite(icon));
    }
}
