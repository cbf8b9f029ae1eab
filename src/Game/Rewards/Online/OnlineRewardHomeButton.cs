/*
 * Shows the wait for the next gift on the home screen and opens the list of gifts on a tap. Step,
 * red point and time all come from OnlineRewardSystem; the button keeps only the seconds it last
 * drew.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Rewards.Online;

/// <summary>Opens the gifts for time played, and counts down to the next. It is hidden when all are claimed.</summary>
public sealed class OnlineRewardHomeButton() : HomeButton(E_unlock.在线奖励)
{
    private const long LongestWaitShown = TimeSpan.SecondsPerHour;

    private readonly Shown<long> shownSeconds = new();

    public override Button Button => Home.btnOnlineReward.btn;

    public override bool HasRedPoint => Gifts.HasRedpoint();

    protected override bool IsOffered => !Gifts.IsFinishAll();

    private static OnlineRewardSystem Gifts => GameApp.GetSystem<OnlineRewardSystem>();

    public override void Draw()
    {
        // The label stands at one hour until less remains, so a wait of 5000 seconds shows as
        // 3600. Overdue gifts give 0, which selects the claimable text.
        long seconds = Math.Clamp(Gifts.NextRewardNeedTime(), 0, LongestWaitShown);
        if (!shownSeconds.Changes(seconds))
            return;
        Home.btnOnlineReward.timerT.Text = seconds > 0
            ? Time.TimeString(seconds)
            : ColorHelper.SetColor(LanguageConfig.Get("可领取"), ColorHelper.text_green_light);
    }

    protected override void Enter() => UIManager.It.Open<OnlineRewardContent>(UILayer.front);
}
