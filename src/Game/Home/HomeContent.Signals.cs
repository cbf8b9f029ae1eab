/*
 * Keeps the home buttons current from one frame step that runs at two paces. Every tenth frame it
 * redraws the double-income button, and when the game clock's currentTime moves on, or
 * s_need_flushRed_soon is set, it redraws the whole set through DrawButtons, which clears that
 * flag. Apart from this, an endless task shakes the double-income icon while no bonus time is
 * left. Neither touches a button before Startup.Inited.
 */
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Home;

// What draws the eye to a button: red points, countdowns, and the icon of the double income.
public sealed partial class HomeContent
{
    private const int FramesBetweenFaces = 10;
    private const float WobbleDegrees = 15;
    private const float WobbleSeconds = .5f;
    private const float DoubleIncomeRestSeconds = 5;

    [Node("botton_node/btnAdDoubleIncome/normal")] public SceneObject ADIncomex2_normal_node = null!;
    public SceneObject ADIncomex2_time_node = null!;
    public Label ADIncomex2_time_left_txt = null!;
    public SceneObject ADIncomex2_effect = null!;
    public Image adincomex2_icon = null!;

    /// <summary>
    /// The time left is never below 0, so -1 makes the first draw set both nodes and the text.
    /// </summary>
    private long shownSecondsLeft = -1;
    private long drawnAt;

    static HomeContent() => Loop.Restarted += static () => s_need_flushRed_soon = false;

    /// <summary>Asks for the red points in the next frame; by themselves they may take a second.</summary>
    public static bool s_need_flushRed_soon { get; set; }

    /// <summary>
    /// An end time of 100 read at 130 gives 0, not -30; the tests for exactly 0 rely on that.
    /// </summary>
    private static long DoubleIncomeSecondsLeft =>
        Math.Max(0, Save.ADIncomex2EndTime - GameApp.GetUtility<TimeUtility>().currentTime);

    protected override void OnUpdate()
    {
        if (!Startup.Inited)
            return;
        if (Clocks.Frame % FramesBetweenFaces == 0)
            DrawDoubleIncome();
        long now = GameApp.GetUtility<TimeUtility>().currentTime;
        if (now == drawnAt && !s_need_flushRed_soon)
            return;
        drawnAt = now;
        DrawButtons();
    }

    private async Task WobbleDoubleIncome()
    {
        while (true)
        {
            await Wait.Seconds(DoubleIncomeRestSeconds, Clock.Scaled, Life);
            if (Startup.Inited && Unlocks.CheckForceOpen(E_unlock.双倍收益) && DoubleIncomeSecondsLeft == 0)
                _ = adincomex2_icon.PunchRotation(WobbleDegrees, WobbleSeconds);
        }
    }

    private void DrawDoubleIncome()
    {
        long left = DoubleIncomeSecondsLeft;
        // Set before the early return, because a pop-up can open or close while the seconds stay
        // the same.
        ADIncomex2_effect.Active = !GameApp.GetUtility<UIUtility>().CheckAnyPopPanelOpen();
        if (left == shownSecondsLeft)
            return;
        shownSecondsLeft = left;
        ADIncomex2_normal_node.Active = left == 0;
        ADIncomex2_time_node.Active = left > 0;
        ADIncomex2_time_left_txt.Text = left > 0 ? Time.TimeStringWithIcon(left) : "";
    }
}
