using System.Numerics;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Input;
using Kelvory.Engine.Time;
using Kelvory.Game.Battle;
using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Progression.Tutorial.Script;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui;
using Kelvory.Game.Ui.Panels;

namespace Kelvory.Game.Tests.Progression.Tutorial;

/// <summary>Base of the tests that play with the tutorial on, as a player who clicks only where it asks.</summary>
public abstract class TutorialTest : PlayTest
{
    private const int FramesPerSecond = 10;

    private static readonly bool TakesPictures = Environment.GetEnvironmentVariable("KELVORY_PICTURES") != null;

    protected override bool PlaysTutorial => true;

    protected static GuideSystem Guide => GameApp.GetSystem<GuideSystem>();

    protected static GuideUI Overlay => UIManager.It.Find<GuideUI>()!;

    protected static SaveModel Save => GameApp.GetModel<SaveModel>();

    protected static FactoryData Home => SaveMgr.It.mainFactory;

    /// <summary>The steps that were reached, in order.</summary>
    protected List<int> Seen { get; } = [];

    /// <summary>Put before the index in the names of the pictures.</summary>
    protected string PictureName { get; set; } = "step";

    /// <summary>Whether the player also presses the back key and clicks beside the target, all the time.</summary>
    protected bool IsRestless { get; set; }

    protected static int[] StepsOf(params int[] segments)
    {
        var script = guide_config.Load();
        return [.. segments.SelectMany(start => script[start].Keys)];
    }

    /// <summary>Follows the finger through the next segment, to its end.</summary>
    protected void PlaySegment(int start)
    {
        FollowUntil(() => Guide._guideShow);
        Assert.Equal(start, Guide._guideIndex);
        Seen.Clear();
        FollowUntil(() => !Guide._guideShow || Guide._guideIndex / 100 != start / 100);
        Assert.Equal(StepsOf(start), Seen.Where(step => step / 100 == start / 100));
    }

    /// <summary>Clicks where the finger points. Between segments it leaves any window with the back key.</summary>
    protected void FollowUntil(Func<bool> condition, double seconds = 240)
    {
        double end = Clocks.RealNow + seconds;
        int pictured = 0;
        while (!condition())
        {
            if (Clocks.RealNow > end)
            {
                Picture($"{PictureName}_stuck");
                Assert.Fail($"Stuck at {Guide._guideIndex} under {string.Join(", ", UIPanelStack.It.StackPanels)}.");
            }

            NoteStep();
            if (IsRestless && Guide._guideShow && Overlay.shield.Active)
                Fidget();
            if (condition())
                return;
            int index = Guide._guideIndex;
            if (TakesPictures && Guide._guideShow && pictured != index && IsDrawn())
            {
                pictured = index;
                Play(2, FramesPerSecond);
                Picture($"{PictureName}_{index}", 360);
            }
            else if (Guide.AwaitedClick is { } position)
            {
                AssertTextIsClearOfTarget();
                Click(position);
            }
            else if (!Guide._guideShow && GameApp.GetUtility<UIUtility>().CheckAnyPopPanelOpen())
            {
                LeaveWindow();
            }
            else
            {
                Frames(1, 1f / FramesPerSecond);
            }
        }
    }

    /// <summary>Plays whatever is due, and then checks that the tutorial has left nothing behind.</summary>
    protected void AssertGameIsFree()
    {
        double quietSince = Clocks.RealNow;
        FollowUntil(() =>
        {
            if (Guide._guideShow || GameApp.GetUtility<UIUtility>().CheckAnyPopPanelOpen())
                quietSince = Clocks.RealNow;
            return Clocks.RealNow > quietSince + 3;
        });
        Assert.Equal(1, Clocks.Scale);
        Assert.False(Fighter_data.S_Guide_no_hurt);
        Assert.False(Guide.CheckNeedStopRecruit());

        var camera = Camera.Main!.Object;
        camera.Position = new Vector2(0, 18);
        Hold(Screen.Size / 2);
        MoveBy(new Vector2(200, 0), frames: 4);
        LetGo();
        Assert.True(camera.Position.X < -1, $"The camera does not follow a drag after step {Guide._guideIndex}.");
    }

    private void LeaveWindow()
    {
        Press(Key.Escape);
        Frames(1, 1f / FramesPerSecond);
        // The only way out of the arena's formation is the fight.
        if (!UI.IsOpen<BattleView>() || UI.Find<BattleView>()!._dragPanel is not { startBtn.IsRunning: true } editor)
            return;
        Click(editor.autoUpBtn);
        Play(.5, FramesPerSecond);
        Click(editor.startBtn);
    }

    private void Fidget()
    {
        Press(Key.Escape);
        NoteStep();
        if (Guide._guideShow && !Overlay.all_scene_click.Object.Active)
            Click(new Vector2(4, 1000));
        NoteStep();
    }

    private void NoteStep()
    {
        if (Guide._guideShow && Seen.LastOrDefault() != Guide._guideIndex)
            Seen.Add(Guide._guideIndex);
    }

    private static bool IsDrawn() => Overlay.rect_trans.Object.Active || Guide.AwaitedClick != null;

    private static void AssertTextIsClearOfTarget()
    {
        var talk = Overlay.rect_trans;
        if (!talk.Object.Active || Overlay.spotlight.Covered is not { } target)
            return;
        if (Guide.GetCurrentShowGuide()?.beforeOpenGuide == E_before_openGuide.等界面亮相)
            target = Overlay.spotlight.Window!.Value;
        float gap = Math.Abs(talk.Object.Position.Y - target.Center.Y) - (talk.Object.Box!.Size.Y + target.Size.Y) / 2;
        Assert.True(gap >= 0, $"The text of step {Guide._guideIndex} covers its target.");
    }
}
