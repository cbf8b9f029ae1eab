using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Rewards.Features;

namespace Kelvory.Game.Activities.DoubleIncome;

/// <summary>Opens the offer of double income.</summary>
public sealed class DoubleIncomeHomeButton() : HomeButton(E_unlock.双倍收益)
{
    public override Button Button => Home.btnAdDoubleIncome;

    public override bool HasRedPoint => Ad2IncomeRedPoint();

    protected override bool WaitsInBar => true;

    protected override string ClosedTip => "功能未开启";

    protected override void Enter() => UIManager.It.Open<ADIncomex2>();

    private static bool Ad2IncomeRedPoint() => DoubleIncomeChest.IsReady;
}
