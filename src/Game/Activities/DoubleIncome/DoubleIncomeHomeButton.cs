using Kelvory.Game.Config;
using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Activities.DoubleIncome;

/// <summary>Opens the offer of double income.</summary>
public sealed class DoubleIncomeHomeButton() : HomeButton(E_unlock.双倍收益)
{
    public override Button Button => Home.btnAdDoubleIncome;

    public override bool HasRedPoint => Ad2IncomeRedPoint();

    protected override bool WaitsInBar => true;

    protected override string ClosedTip => "功能未开启";

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    /// <summary>The day's chest for watching adverts is earned and not taken.</summary>
    private static bool Ad2IncomeRedPoint() =>
        Save.ADIncomex2_seeAdtimes >= TableManager.It.table.DoubleRewardsData[0].BoxNeedTimes
        && !Save.ADIncomex2_getBox;
}
