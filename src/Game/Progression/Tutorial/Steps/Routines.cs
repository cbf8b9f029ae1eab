using Kelvory.Game.Areas;
using Kelvory.Game.Battle;
using Kelvory.Game.Battle.Hud;
using Kelvory.Game.Progression.Talk;
using Kelvory.Game.Progression.Tutorial.Script;
using Kelvory.Game.Shell;
using static Kelvory.Game.Progression.Tutorial.Script.E_before_openGuide;

namespace Kelvory.Game.Progression.Tutorial.Steps;

/// <summary>The scenes that run while their step is shown. No click ends such a step.</summary>
internal static class Routines
{
    private const int Barracks = 101;
    private const float IslandSize = 12;

    private static readonly Vector2 Wharf = new(20.27f, 24.33f);
    private static readonly Vector2 Island = new(21.4f, 8.87f);

    private static GuideSystem Guide => GameApp.GetSystem<GuideSystem>();

    /// <returns>False for a step that has no routine.</returns>
    public static bool TryStart(StepRun run)
    {
        var routine = run.Step.beforeOpenGuide switch
        {
            镜头转移锁定_招募处第一人 => guide_lock_zhaomu_first(),
            镜头转移锁定_兵营到订单人 => guide_lock_indert_first(run),
            镜头转移锁定_荒岛 => guide_look_island(run),
            镜头回到码头 => guide_look_wharf(run),
            订单_等待上船结束 => _afterCompleteIndent_auto_next(run),
            强制_等待分配完成 => _afterCompleteFenpei_auto_next(run),
            等级经理1技能倒计时完成 => _waitInstructor1SkillEnd(run),
            等待表演结束 => _waitShowEnd(run),
            _ => null,
        };
        routine?.Forget();
        return routine != null;
    }

    /// <summary>The part of the screen that a step's text must leave free for its scene; null if none.</summary>
    /// <remarks>
    /// The island comes into view from below, and rises to the middle. The gate that opens for the first recruits lies
    /// low on the screen. The rewards of the first chest are listed high on it.
    /// </remarks>
    public static Rect? SceneOf(guide step) => step switch
    {
        { beforeOpenGuide: 镜头转移锁定_荒岛 } or { talk: "LanguageGuide2006" or "LanguageGuide2007" } => HalfAround(.25f),
        { clickAction: E_click_action.抽奖_点击确认 } => HalfAround(.75f),
        _ => null,
    };

    private static Rect HalfAround(float height) =>
        Rect.Around(Screen.Size * new Vector2(.5f, height), Screen.Size * new Vector2(1, .5f));

    private static Task _afterCompleteIndent_auto_next(StepRun run) => EndWhen(run, static () => Guide._personOnBoat);

    private static Task _afterCompleteFenpei_auto_next(StepRun run) =>
        EndWhen(run, static () => Guide._guide_fenpeiEnd, delay: .2);

    private static Task _waitInstructor1SkillEnd(StepRun run) =>
        EndWhen(run, static () => instructor_head.guide_any_can_fire_skill, delay: .1);

    private static Task _waitShowEnd(StepRun run) => EndWhen(run, static () => BattleIdlePlay.s_guide_showEnd);

    private static async Task EndWhen(StepRun run, Func<bool> condition, double delay = 0)
    {
        await Wait.Until(condition, run.Life);
        await run.EndAfter(delay);
    }

    /// <summary>Follows the first recruit at double speed.</summary>
    private static Task guide_lock_zhaomu_first()
    {
        GameSpeed.Hurried = true;
        if (Guide is { guide_firstPerson: { } recruit, _guide_fenpeiEnd: false })
        {
            GameApp.GetSystem<PersonTalkSystem>().ShowGuideArrow(recruit);
            GuideCamera.Follow(recruit.Object);
        }

        return Task.CompletedTask;
    }

    /// <summary>Looks at the barracks, and goes with their soldier to the wharf at double speed.</summary>
    private static async Task guide_lock_indert_first(StepRun run)
    {
        Guide._personOnBoat = false;
        GuideCamera.Move(Factory.It!.machines[Barracks].center.Position, .2f);
        await Wait.Seconds(1.2, life: run.Segment);
        GameSpeed.Hurried = true;
        GuideCamera.Move(Wharf, 6);
    }

    private static Task guide_look_island(StepRun run)
    {
        GuideCamera.Follow(null);
        GuideCamera.Move(Island, 5, IslandSize);
        return run.EndAfter(5);
    }

    private static async Task guide_look_wharf(StepRun run)
    {
        await Wait.Seconds(2, life: run.Life);
        GuideCamera.Move(Wharf, 6);
        await run.EndAfter(5);
        GameSpeed.Hurried = false;
    }
}
