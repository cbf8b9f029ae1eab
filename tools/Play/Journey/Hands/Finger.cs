using Kelvory.Engine.Input;
using Kelvory.Engine.Ui.Controls;
using Kelvory.Game.Progression.Hints;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui;

namespace Kelvory.Play.Journey.Hands;

/// <summary>Clicks where the game points: through a tutorial, and along a hint.</summary>
internal static class Finger
{
    /// <summary>Time to read a step of the tutorial, or to notice the finger.</summary>
    private const double ReadingSeconds = 1.5;

    /// <summary>The longest step waits for a fight to end.</summary>
    private const double LongestStep = 120;

    private const int LongestHint = 3;

    public static bool IsTeaching => GameApp.InitOver && Guide._guideShow;

    private static GuideSystem Guide => GameApp.GetSystem<GuideSystem>();

    public static void FollowTutorial(Hand hand)
    {
        while (IsTeaching)
        {
            int step = Guide._guideIndex;
            hand.Time.TryUntil(HasMovedOn, ReadingSeconds);
            hand.Time.Until(() => HasMovedOn() || ClickIfAsked(), $"the tutorial stays at step {step}", LongestStep);

            bool HasMovedOn() => !IsTeaching || Guide._guideIndex != step;

            bool ClickIfAsked()
            {
                if (Guide.AwaitedClick is { } position)
                    hand.Click(position);
                return HasMovedOn();
            }
        }
    }

    /// <summary>Follows the hint that a task has just given, if it has given one.</summary>
    public static void FollowHint(Hand hand)
    {
        var finger = UIManager.It.WeakGuideUI.Get<WeakGuideUI>()!.Finger.Object;
        var hints = GameApp.GetSystem<WeakGuideSystem>();
        for (int clicks = 0; clicks < LongestHint; clicks++)
        {
            hand.Time.Watch(2 * ReadingSeconds);
            hand.YieldToTutorial();
            if (!finger.Active || hints._type == WeakGuideSystem.E_weakGuideType.TaskTrackAlter)
                return;
            var position = finger.Position;
            if (Ray.Topmost(position)?.GetAbove<Control>() == null)
                throw new StuckException($"the finger of the hint {hints._type} points at no button: {position}");
            hand.Click(position);
        }
    }
}
