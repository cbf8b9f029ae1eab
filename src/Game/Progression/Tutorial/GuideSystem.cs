using Kelvory.Game.Home;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tutorial.Script;
using Kelvory.Game.Progression.Tutorial.Steps;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;

namespace Kelvory.Game.Progression.Tutorial;

/// <summary>
/// Runs the tutorial: segments of steps, one for a new game and one for each taught feature. See docs/tutorial.md.
/// </summary>
public sealed partial class GuideSystem : GameSystem
{
    public const int FirstSegment = 2001;

    /// <summary>Added to the index at which a segment was skipped, to give the saved progress.</summary>
    private const int SkipOffset = 50;

    private Dictionary<int, Dictionary<int, guide>> _dictionarys = [];
    private Dictionary<int, guide> _guideDic = [];
    private E_unlock _currentShowGuideUnlock;
    private Life segmentLife = new();
    private StepRun? run;
    private GuideUI? overlay;

    /// <summary>The index of the current step; between segments, the saved progress.</summary>
    public int _guideIndex { get; private set; }

    /// <summary>Whether a segment is running.</summary>
    public bool _guideShow => run != null;

    /// <summary>Whether the current step takes the player's click.</summary>
    public bool CanClick { get; private set; }

    /// <summary>The screen position at which a click would end the current step; null while none is awaited.</summary>
    public Vector2? AwaitedClick => CanClick ? overlay?.ClickPosition : null;

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    public void SetConfig(Dictionary<int, Dictionary<int, guide>> dictionarys) => _dictionarys = dictionarys;

    public bool ShowGuide() => _guideShow;

    public guide? GetCurrentShowGuide() => run?.Step;

    public bool GuideShowIsFirst() => _guideIndex % guide_config.IndicesPerSegment == 1;

    /// <summary>False while the feature's segment could not be played to its end: the feature then waits.</summary>
    public bool CanTeach(E_unlock type) =>
        // Not during the start: a running segment holds back the actions with which open features set themselves up.
        TutorialSkip.IsOn || Lesson.Of(type) is not { } lesson || (Startup.Inited && lesson.CanStart);

    /// <summary>Teaches a feature that has opened.</summary>
    /// <returns>Whether a segment is now running for it. If not, the feature counts as taught.</returns>
    public bool StartFuncGuide(E_unlock type)
    {
        if (TutorialSkip.IsOn || Lesson.Of(type) is not { IsNeeded: true } lesson
            || !_dictionarys.ContainsKey(lesson.Start))
        {
            Log.Info($"不需要引导的新功能{type}");
            GameApp.GetUtility<UnlockUtility>().SetForceUnlock(type);
            return false;
        }

        lesson.Prepare?.Invoke();
        Begin(lesson.Start, type);
        return true;
    }

    /// <summary>Performs the current step's action and goes on to the next step.</summary>
    public void EndCurrentGuide()
    {
        if (run is not { Life.IsOver: false } ended)
            return;
        CanClick = false;
        ended.Life.End();
        Failures.Catch(() => ClickActions.Perform(ended.Step.clickAction));
        SDKManager.LogGuide(ended.Index);
        Failures.Catch(() => StepHooks.OnEnd(ended.Index));
        if (ended.Step.saveKey)
        {
            Log.Info($"记录关键点  {ended.Index}");
            _funcOpenGuideEnd();
        }

        _guideIndex++;
        ShowCurrentStep();
    }

    /// <summary>Ends the running segment at once. Its feature counts as taught.</summary>
    public void skip_endGuide()
    {
        if (!_guideShow)
            return;
        _funcOpenGuideEnd();
        _guideIndex += SkipOffset;
        EndSegment(isSkipped: true);
    }

    /// <summary>Ends the current step without a click, but not before its text can have been read.</summary>
    internal Task EndWhenRead() => run?.EndWhenRead() ?? Task.CompletedTask;

    protected override void OnInit() => UIPanel.OnAnyCloseEnd += _ => StartFirstPlay();

    protected override void OnDeinit()
    {
        _guideIndex = Save.guide_index;
        isNewGame = _guideIndex == 0 && !TutorialSkip.IsOn;
    }

    /// <summary>The first segment begins when the comic has closed.</summary>
    private void StartFirstPlay()
    {
        if (!isNewGame || _guideIndex != 0 || GameApp.GetUtility<UIUtility>().CheckAnyPopPanelOpen())
            return;
        Lesson.PrepareFirstPlay();
        Begin(FirstSegment, E_unlock.家园等级);
        SDKManager.LogGuideStart();
    }

    private void Begin(int start, E_unlock feature)
    {
        run?.Life.End();
        segmentLife.End();
        (segmentLife, _guideDic, _guideIndex, _currentShowGuideUnlock) = (new(), _dictionarys[start], start, feature);
        overlay = UIManager.It.Open<GuideUI>(UILayer.front)!;
        overlay.Object.Parent = UIManager.It.GetBattleLayerRoot(UIManager.BattleLayer.topUI);
        ShowCurrentStep();
    }

    private void ShowCurrentStep()
    {
        CanClick = false;
        if (_guideDic.TryGetValue(_guideIndex, out var step))
        {
            Show(run = new StepRun(_guideIndex, step, segmentLife)).Forget();
            return;
        }

        Log.Info($"引导一段完结  {_guideIndex}");
        EndSegment(isSkipped: false);
    }

    private async Task Show(StepRun shown)
    {
        // Ending a step takes its text and finger off the screen, however it ended.
        shown.Life.OnEnd(overlay!.Clear);
        if (overlay.Panel.State != UIPanel.PanelState.Opened)
            await Wait.Until(() => overlay.Panel.State == UIPanel.PanelState.Opened, shown.Life);
        bool hasRoutine = Routines.TryStart(shown);
        if (!hasRoutine && !await Phases.Await(shown))
        {
            // A lost fight, for instance. The overlay must not keep the player from what is on the screen instead.
            Log.Warning($"The tutorial gives up at step {shown.Index}: its window or button did not come.");
            skip_endGuide();
            return;
        }

        CanClick = !hasRoutine;
        shown.MarkDrawn();
        EventManager.instance.Raise(new GuideUI.Event_guide_flush());
        StepHooks.OnStart(shown);
    }

    private void EndSegment(bool isSkipped)
    {
        run?.Life.End();
        segmentLife.End();
        (run, CanClick) = (null, false);
        Save.guide_index = _guideIndex;
        StepHooks.OnSegmentEnd(_guideDic.Keys.Min(), isSkipped);
        GameApp.SendCommand(new Command_save());
        GameApp.GetUtility<UnlockUtility>().EndNewForceSequence();
        // Last, because a closing window may start the next segment at once.
        UIManager.It.Close<GuideUI>();
    }

    private void _funcOpenGuideEnd()
    {
        Log.Info($"引导关键点到达，记录功能完成  {_currentShowGuideUnlock}");
        GameApp.GetUtility<UnlockUtility>().SetForceUnlock(_currentShowGuideUnlock);
    }
}
