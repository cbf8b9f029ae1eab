using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Rewards.Offline;

namespace Kelvory.Game.Home.Levels;

/// <summary>The figures of the base on the card of the home level.</summary>
[Record]
public sealed class BaseInfoClass
{
    private const string VipGreen = "#339033";

    public Label starTxt = null!;

    /// <summary>How many recruits arrive in a minute.</summary>
    public Label efficiencyTxt = null!;

    /// <summary>For how long the base earns while the player is away.</summary>
    public Label incomeTxt = null!;

    public void Refresh(int level)
    {
        starTxt.Text = $"{level}";
        efficiencyTxt.Text = $"{RecruitUtil.ComingSpeed(level):0.#}{LanguageConfig.Get("人/min")}";
        incomeTxt.Text = OfflineCap();
    }

    private static string OfflineCap()
    {
        long vip = OfflineIncome.VipExtra;
        string cap = Time.TimeStringWithIcon(OfflineIncome.Cap);
        return vip > 0 ? $"{cap}\n({ColorHelper.SetColor("VIP+" + Time.SToString(vip, 1), VipGreen)})" : cap;
    }
}
