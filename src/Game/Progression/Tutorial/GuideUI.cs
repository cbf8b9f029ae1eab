using Kelvory.Engine.Ui.Layout;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Progression.Tutorial.Overlay;
using Kelvory.Game.Progression.Tutorial.Script;
using Kelvory.Game.Progression.Tutorial.Steps;
using Kelvory.Game.Shell;
using static Kelvory.Game.Progression.Tutorial.Script.E_guide_click_type;

namespace Kelvory.Game.Progression.Tutorial;

/// <summary>The overlay that draws the tutorial's current step and takes all clicks while a segment runs.</summary>
public sealed class GuideUI : UIPanelModule, IConstView, IOpensSilently, ISample
{
    private const int SecondsWithoutSkip = 9;
    private const float AutoCloseSeconds = .5f;

    /// <summary>From this length on, a timed step shows its text only for the first seconds.</summary>
    private const float LongWaitSeconds = 8, LongWaitTalkSeconds = 3;

    /// <summary>How long a window that celebrates something is seen, and can be clicked, without the step.</summary>
    private const float DebutSeconds = 1;

    private const float FadeSeconds = .3f;

    /// <summary>On the lower edge of the talk box.</summary>
    private const float PromptHigh = -130, PromptLow = -140;

    private const float PromptBobSeconds = .3f;

    /// <summary>The hole around a building, at the zoom of the tutorial's camera.</summary>
    private static readonly Vector2 BuildingSize = new(560, 520);

    /// <summary>Takes the clicks that no step wants.</summary>
    public SceneObject shield = null!;

    public SceneObject black_bg = null!;
    public Button all_scene_click = null!;
    public Spotlight spotlight = null!;
    public TalkBox rect_trans = null!;
    [Node("rect_trans/click_continue_msg")] public SceneObject click_continue_msg = null!;
    public Button skipBtn = null!;

    private long _startShowTime;

    /// <summary>Ends when the drawn step is cleared.</summary>
    private Life drawn = new();

    /// <summary>Where a click is taken for the drawn step; null if nowhere.</summary>
    public Vector2? ClickPosition => all_scene_click.Object.Active ? Screen.Size / 2 : spotlight.ClickPosition;

    /// <summary>The window that a step only talks about; null for a step with a target, or without a window.</summary>
    private Rect? PresentedWindow =>
        all_scene_click.Object.Active ? UIPanelStack.It.Top()?.Object.Find("frame")?.Box?.Bounds() : null;

    private static GuideSystem Guide => GameApp.GetSystem<GuideSystem>();

    private static long Now => GameApp.GetUtility<TimeUtility>().currentTime;

    public override void OnInit()
    {
        spotlight.guide_click_box_btn.Clicked += () => c_click_box(false);
        all_scene_click.Clicked += c_click_anywhere;
        skipBtn.Clicked += c_debug_close_and_stop_guide;
        var bus = EventManager.instance;
        bus.AddListener<Event_guide_flush>(_ => _flushGuideShow(), Life);
        bus.AddListener<Event_guide_resetWaitTime>(_ => _startShowTime = Now, Life);
        bus.AddListener<Event_skillEnd_allowClick>(_ => shield.Active = false, Life);
        bus.AddListener<Event_skillEnd_stopClick>(_ => shield.Active = true, Life);
        bus.AddListener<debug_open_all>(_ => c_debug_close_and_stop_guide(), Life);
        Clear();
    }

    public override void OnOpen()
    {
        (_startShowTime, skipBtn.Object.Active) = (Now, false);
        click_continue_msg.Sequence().OnRealTime().During(WhileOpen)
            .Append(click_continue_msg.LocalMoveYTo(PromptHigh, PromptBobSeconds))
            .Append(click_continue_msg.LocalMoveYTo(PromptLow, PromptBobSeconds))
            .Forever();
    }

    /// <summary>Ends the step: after a timer in any case, after a click only if the step takes one.</summary>
    public void c_click_box(bool isRunByAuto)
    {
        if (isRunByAuto)
            Guide.EndWhenRead().Forget();
        else if (Guide.CanClick)
            GameApp.SendCommand(new Command_guide_click_end());
    }

    public void c_click_anywhere() => c_click_box(false);

    /// <summary>Skips the rest of the segment, which closes the overlay.</summary>
    public void c_debug_close_and_stop_guide() => Guide.skip_endGuide();

    /// <summary>Takes the step off the screen. Until the next is drawn, the overlay only blocks clicks.</summary>
    public void Clear()
    {
        drawn.End();
        _startShowTime = Now;
        black_bg.Active = all_scene_click.Object.Active = click_continue_msg.Active = rect_trans.Object.Active = false;
        spotlight.Hide();
        Object.CG().Alpha = 1;
    }

    void ISample.ShowSample() => Draw(new guide { talk = "LanguageGuide2001", ClickType = 任意点击 });

    protected override void OnUpdate() => skipBtn.Object.Active = Now - _startShowTime > SecondsWithoutSkip;

    /// <summary>Whether the step is about a success, which stays bright while the player reads about it.</summary>
    private static bool IsCelebrated(guide step) =>
        step.beforeOpenGuide == E_before_openGuide.等界面亮相 || step.clickAction == E_click_action.抽奖_点击确认;

    private void _flushGuideShow()
    {
        if (Guide.GetCurrentShowGuide() is not { } step)
            return;
        if (Guide.GuideShowIsFirst())
            _startShowTime = Now;
        Draw(step);
    }

    private void Draw(guide step)
    {
        drawn = new Life();
        spotlight.veil.Active = !IsCelebrated(step);
        switch (step.ClickType)
        {
            case 稍等自动关闭:
                _delayAutoClose().Forget();
                return;
            case 不可操作_等候:
                _waitAndAutoNext(step.fingerPos.X).Forget();
                break;
            case 任意点击 or 隐藏黑幕_任意点击:
                click_continue_msg.Active = all_scene_click.Object.Active = true;
                black_bg.Active = step.ClickType == 任意点击;
                if (!black_bg.Active && step.fingerPos != Vector2.Zero)
                    spotlight.PointAt(step.fingerPos);
                break;
            case 按钮位置 when GuideButtons.Find(step.clickAction) is { } target:
                spotlight.Highlight(target);
                break;
            case 按钮位置:
                Log.Warning($"根据点击行为取按钮没注册 {step.clickAction}");
                click_continue_msg.Active = all_scene_click.Object.Active = true;
                break;
            default:
                spotlight.Highlight(Rect.Around(Screen.Size / 2 + step.fingerPos, BuildingSize));
                break;
        }

        if (step.talk != "")
            rect_trans.Say(step.talk, Routines.SceneOf(step) ?? PresentedWindow ?? spotlight.Covered, spotlight.Window);
        if (step.beforeOpenGuide != E_before_openGuide.等界面亮相)
            return;
        Object.CG().Alpha = 0;
        Object.CG().FadeTo(1, FadeSeconds).Delay(DebutSeconds).OnRealTime().During(drawn);
    }

    private async Task _waitAndAutoNext(float waitTime)
    {
        if (waitTime == 0)
        {
            Log.Info("不可操作  无等待时间");
            return;
        }

        if (waitTime >= LongWaitSeconds)
        {
            await Wait.Seconds(LongWaitTalkSeconds, life: drawn);
            (waitTime, rect_trans.Object.Active) = (waitTime - LongWaitTalkSeconds, false);
        }

        await Wait.Seconds(waitTime, life: drawn);
        c_click_box(true);
    }

    private async Task _delayAutoClose()
    {
        await Wait.Seconds(AutoCloseSeconds, life: drawn);
        UIPanelStack.It.ClosePopPanelExceptConstView();
        c_click_box(false);
    }

    /// <summary>The current step is ready to be drawn.</summary>
    public sealed class Event_guide_flush : BaseEvent;

    /// <summary>The delay of the skip button starts again.</summary>
    public sealed class Event_guide_resetWaitTime : BaseEvent;

    /// <summary>Clicks go through the overlay, to the battle under it.</summary>
    public sealed class Event_skillEnd_allowClick : BaseEvent;

    /// <summary>The overlay blocks clicks again.</summary>
    public sealed class Event_skillEnd_stopClick : BaseEvent;

    /// <summary>A developer has opened every feature: a segment that runs has nothing left to teach.</summary>
    public sealed class debug_open_all : BaseEvent;
}
