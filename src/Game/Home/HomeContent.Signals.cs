using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Home;

// What draws the eye to a button: red points, the countdown of the double income, and icons that move.
public sealed partial class HomeContent
{
    private const int FramesBetweenFaces = 10;
    private const int FramesBetweenRedPoints = 60;
    private const float WobbleDegrees = 15;
    private const float WobbleSeconds = .5f;
    private const float MailRestSeconds = 1;
    private const float DoubleIncomeRestSeconds = 5;
    private const float LightTurnSeconds = 4;

    [Node("botton_node/btnAdDoubleIncome/normal")] public SceneObject ADIncomex2_normal_node = null!;
    public SceneObject ADIncomex2_time_node = null!;
    public Label ADIncomex2_time_left_txt = null!;
    public SceneObject ADIncomex2_effect = null!;
    public Image adincomex2_icon = null!;

    [Node("mail_icon")] private SceneObject mailIcon = null!;
    [Node("bg_circle_light")] private SceneObject passportLight = null!;

    private long shownSecondsLeft = -1;
    private Sequence? mailWobble;

    static HomeContent() => Loop.Restarted += static () => s_need_flushRed_soon = false;

    /// <summary>Asks for the red points in the next frame; by themselves they may take a second.</summary>
    public static bool s_need_flushRed_soon { get; set; }

    private static long DoubleIncomeSecondsLeft =>
        Math.Max(0, Save.ADIncomex2EndTime - GameApp.GetUtility<TimeUtility>().currentTime);

    protected override void OnUpdate()
    {
        if (!Startup.Inited)
            return;
        if (Clocks.Frame % FramesBetweenFaces == 0)
            DrawDoubleIncome();
        if (Clocks.Frame % FramesBetweenRedPoints == 0 || s_need_flushRed_soon)
            DrawRedPoints();
    }

    private void StartMotions()
    {
        passportLight.TurnTo(-360, LightTurnSeconds).Ease(Ease.Linear).Forever();
        WobbleDoubleIncome().Forget();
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
        ADIncomex2_effect.Active = !GameApp.GetUtility<UIUtility>().CheckAnyPopPanelOpen();
        if (left == shownSecondsLeft)
            return;
        shownSecondsLeft = left;
        ADIncomex2_normal_node.Active = left == 0;
        ADIncomex2_time_node.Active = left > 0;
        ADIncomex2_time_left_txt.Text = left > 0 ? Time.TimeStringWithIcon(left) : "";
    }

    private void DrawRedPoints()
    {
        s_need_flushRed_soon = false;
        var redPoints = GameApp.GetSystem<RedPointSystem>();
        for (int i = 0; i < HomeButtons.All.Count; i++)
        {
            var row = HomeButtons.All[i];
            if (row.RedPoint != null && row.Of(this).Object.Active)
                redPoints.Check(row.Of(this), row.Look == HomeButtonLook.Open && row.RedPoint());
        }

        _setMailTween(btnMail.Object.Active && HomeRedPoints.MailCheckRedPoint());
    }

    private void _setMailTween(bool canOpenAny)
    {
        if (canOpenAny == (mailWobble != null))
            return;
        mailWobble?.Kill();
        mailIcon.LocalRotation = 0;
        mailWobble = canOpenAny
            ? mailIcon.Sequence().Append(mailIcon.PunchRotation(WobbleDegrees, WobbleSeconds))
                .Interval(MailRestSeconds).Forever()
            : null;
    }

    private void NoticePassport()
    {
        // The button follows the clock, and may be there before the day's check has begun the season.
        GameApp.GetSystem<TaskSystem>().CheckAnyCanRun();
        Save.passport_alter_index = Math.Max(1, Save.passport_alter_index);
        _flushPassportLight();
    }

    private void _flushPassportLight() =>
        passportLight.Active = !Save.passport_buy_gold && Save.passport_alter_index == 0;
}
