/*
 * Drives the home button of the double income from DoubleIncomeRules: Draw switches between the
 * normal look and the countdown, and the red point follows the chest. OnStarted launches Wobble,
 * which runs beside Draw and reads the same seconds left, so the icon moves only while the button
 * is open and no time is running.
 */
using Kelvory.Game.Home;
using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Activities.DoubleIncome;

/// <summary>Opens the offer of double income. It counts down while that runs, and wobbles while it does not.</summary>
public sealed class DoubleIncomeHomeButton() : HomeButton(E_unlock.双倍收益)
{
    private const float WobbleDegrees = 15;
    private const float WobbleSeconds = .5f;
    private const float RestSeconds = 5;

    private readonly Shown<long> shownSeconds = new();

    public override Button Button => Home.btnAdDoubleIncome;

    public override bool HasRedPoint => Ad2IncomeRedPoint();

    protected override bool WaitsInBar => true;

    protected override string ClosedTip => "功能未开启";

    public override void OnStarted() => Wobble().Forget();

    public override void Draw()
    {
        long left = DoubleIncomeRules.SecondsLeft;
        // Set before the early return, since a panel can open or close while the seconds stay the
        // same.
        Home.ADIncomex2_effect.Active = !GameApp.GetUtility<UIUtility>().CheckAnyPopPanelOpen();
        if (!shownSeconds.Changes(left))
            return;
        Home.ADIncomex2_normal_node.Active = left == 0;
        Home.ADIncomex2_time_node.Active = left > 0;
        Home.ADIncomex2_time_left_txt.Text = left > 0 ? Time.TimeStringWithIcon(left) : "";
    }

    protected override void Enter() => UIManager.It.Open<ADIncomex2>();

    private static bool Ad2IncomeRedPoint() => DoubleIncomeRules.IsChestReady;

    private async Task Wobble()
    {
        while (true)
        {
            // The rest comes first, so nothing wobbles right at the start. The punch is not
            // awaited and does not lengthen the rest.
            await Wait.Seconds(RestSeconds, Clock.Scaled, Home.Life);
            if (Look == HomeButtonLook.Open && DoubleIncomeRules.SecondsLeft == 0)
                _ = Home.adincomex2_icon.PunchRotation(WobbleDegrees, WobbleSeconds);
        }
    }
}
