/*
 * Moves the hints' finger, frame by frame, from touches, idle time and the window on top.
 * WeakGuideSystem hands a hint over through ShowFinger, and both then hold the same object:
 * CurrentNext advances the index that _checkFingerShow reads here. A running tutorial drops the
 * hint and keeps the idle time from building up.
 */
using Kelvory.Engine.Input;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using static Kelvory.Game.Progression.Hints.WeakGuideSystem;

namespace Kelvory.Game.Progression.Hints;

/// <summary>
/// The finger of the hints. It stands on the hint's next button while that is in the top window, steps on at each
/// touch, and points at the task tracker when the player has been idle.
/// </summary>
public sealed class WeakGuideUI : Component
{
    private const int QuietSeconds = 5;
    private const int FramesPerCheck = 10;
    private const float QuickIdleSeconds = 2, SlowIdleSeconds = 15;

    public PointingFinger Finger = null!;

    private OpenCircleClass? _currentCircle;
    private float idleTime;
    private float idleThreshold = SlowIdleSeconds;
    private bool isIdle;

    /// <summary>Up to this home level the idle hint comes quickly.</summary>
    private int? quickLevel;

    private static WeakGuideSystem Hints => GameApp.GetSystem<WeakGuideSystem>();

    public void ShowFinger(OpenCircleClass circle) => _currentCircle = circle;

    public void ResetIdleTimer() => (idleTime, isIdle) = (0, false);

    protected override void OnUpdate()
    {
        if (!Startup.Inited || !GameApp.GetUtility<TimeUtility>().EnterGameTimeReach(QuietSeconds))
            return;
        if (GameApp.GetSystem<GuideSystem>()._guideShow)
        {
            (_currentCircle, Finger.Object.Active) = (null, false);
            ResetIdleTimer();
        }

        if (Pointer.IsHeld || Pointer.WasPressed || Keyboard.IsAnyHeld)
            OnTouch();
        if (!isIdle && (idleTime += Clocks.FrameTime) >= idleThreshold)
            OnIdle();
        if (Clocks.Frame % FramesPerCheck == 0)
            _checkFingerShow();
    }

    private void OnTouch()
    {
        quickLevel ??= Const.GetIntFromParamater("N星前主线任务及奖励均有手指引导");
        // The level in the table still counts as quick: if it is 3, level 3 waits 2 seconds and
        // level 4 waits 15.
        idleThreshold = SaveMgr.It.mainFactory.FactoryLevel.Value > quickLevel ? SlowIdleSeconds : QuickIdleSeconds;
        ResetIdleTimer();
        // Touches step the hint only while the finger is visible. A hint of two buttons goes from
        // index 0 to 1, then to 2, where it has ended.
        if (Finger.Object.Active && Hints.CurrentNext())
            _currentCircle = null;
        _checkFingerShow();
    }

    private void OnIdle()
    {
        // isIdle stays false here, so this runs again each frame and the hint starts as soon as a
        // main task is shown.
        if (GameApp.GetSystem<TaskSystem>().GetCurrentShowMainTaskNum() == 0)
        {
            _currentCircle = null;
            return;
        }

        isIdle = true;
        // Another hint in progress is left alone; a tracker hint restarts at its first button with
        // the task chosen anew.
        if (_currentCircle is null or { btnList: [BtnUtility.E_btn.任务追踪, ..] } && !TutorialSkip.IsOn)
            Hints.SetGuideCircle(E_weakGuideType.TaskTrackAlter, 0);
    }

    /// <summary>
    /// Hiding the finger keeps the hint, so it returns at a later check once its button's window is
    /// on top again.
    /// </summary>
    private void _checkFingerShow()
    {
        var buttons = GameApp.GetUtility<BtnUtility>();
        if (_currentCircle?.GetCurrentBtn() is { } button
            && UIPanelStack.It.Top() is { } top && buttons.GetPanelNameByClickAction(button) == top.Object.Name
            && buttons.GetBtnByClickAction(button) is { IsActiveInTree: true }
            && buttons.GetBtnPosByClickAction(button) is { } position)
        {
            Finger.PointAt(position);
        }
        else
        {
            Finger.Object.Active = false;
        }
    }
}
