/*
 * Sends the player to a feature named by a negative BuildingID. Go hides the content of the task
 * window, asks WayTo for the matching Way, and then either enters the feature, shows why it is
 * closed, or logs a target that has no way. A Way bundles the unlock to check with the action to
 * run, so the action stays untouched until the check has passed. Some actions open a window
 * directly; others go through Point, which starts a finger hint with Command_task_openCircle.
 */
using Kelvory.Game.Activities.Eras.Panels;
using Kelvory.Game.Activities.Lists;
using Kelvory.Game.BaseMap.Orders.Panels;
using Kelvory.Game.Config;
using Kelvory.Game.Managers;
using Kelvory.Game.Progression.Tasks.Windows;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop;
using static Kelvory.Game.Progression.Hints.WeakGuideSystem;

namespace Kelvory.Game.Progression.Tasks.Tracking;

/// <summary>Takes the player to a feature: it opens the feature's window, or has the finger show the way.</summary>
internal static class FeatureTracking
{
    /// <summary>The values of a template's BuildingID that name features.</summary>
    private enum Target
    {
        /// <summary>
        /// Go casts the template's number straight to this enum, so the values must match the
        /// table. There is no name for -16, which therefore ends in the error log.
        /// </summary>
        Landmark = -22,
        Arena = -21,
        Exploration = -20,
        SecondChallenge = -19,
        FirstChallenge = -18,
        IdleBattle = -17,
        DoubleIncome = -15,
        Era = -14,
        Orders = -13,
        Managers = -12,
        Battle = -11,
        Shop = -10,
    }

    private static UnlockUtility Unlocks => GameApp.GetUtility<UnlockUtility>();

    /// <summary>
    /// The template matters only for the landmark and managerId only for the managers; other
    /// targets ignore them.
    /// </summary>
    public static void Go(int target, E_taskTemplate template, int managerId)
    {
        EventManager.instance.Raise(new TaskSelectPanel.Event_hideContent());
        // The cast accepts any number; one without a name falls through to null in WayTo, and the
        // raw values are logged.
        if (WayTo((Target)target, template, managerId) is not { } way)
            Log.Error($"要追踪的功能未实现 {target}   {(int)template}");
        else if (Unlocks.CheckForceOpen(way.Feature))
            way.Enter();
        else
            Unlocks.ShowClosedTip(way.Feature, way.ClosedTip);
    }

    /// <summary>
    /// Building a Way runs nothing yet. For -13 it holds the unlock of the orders, OpenOrders and
    /// the tip "订单开启条件"; Go then runs OpenOrders or shows that tip. A new feature needs both a
    /// Target and an arm here.
    /// </summary>
    private static Way? WayTo(Target target, E_taskTemplate template, int managerId) => target switch
    {
        Target.Landmark => new(E_unlock.时代地标, () => PointAtLandmark(template)),
        Target.Arena => new(E_unlock.竞技场, OpenActivities),
        Target.Exploration => new(E_unlock.探险, OpenActivities),
        Target.SecondChallenge => new(E_unlock.挑战2, OpenActivities),
        Target.FirstChallenge => new(E_unlock.挑战1, OpenActivities),
        Target.IdleBattle => new(E_unlock.战斗idle, () => GameControl.It.EnterBattleAndOpenIdle()),
        Target.DoubleIncome => new(E_unlock.双倍收益, () => Point(E_weakGuideType.SeeAd)),
        Target.Era => new(E_unlock.时代变迁预告, OpenEra),
        Target.Orders => new(E_unlock.引导_订单, OpenOrders, "订单开启条件"),
        Target.Managers => new(E_unlock.引导_经理抽奖, () => PointAtManager(managerId), "经理开启条件"),
        Target.Battle => new(E_unlock.战斗按钮, () => Point(E_weakGuideType.battle_joinBattle), "战斗开启条件"),
        Target.Shop => new(E_unlock.商城, () => GameApp.SendCommand(new JumpToShopCommand()), "商城开启条件"),
        _ => null,
    };

    /// <summary>
    /// Shared by the arena, the exploration and both challenges: the player picks the entry from
    /// the list.
    /// </summary>
    private static void OpenActivities() => UIManager.It.Open<ActiveListContent>();

    private static void OpenEra() => UIManager.It.Open<EvolutionLevelContentNew>(UILayer.front);

    private static void OpenOrders() => UIManager.It.Open<IndentCenterContent>();

    /// <summary>
    /// The manager's ID is 0 for hints that do not concern a manager.
    /// </summary>
    private static void Point(E_weakGuideType type, int managerId = 0) =>
        GameApp.SendCommand(new Command_task_openCircle { type = type, instructorId = managerId });

    /// <summary>A task that names no hero points at the first one owned.</summary>
    private static void PointAtManager(int managerId)
    {
        // Takes the first owned manager in table order; if none is owned, ID 1 stands in so that
        // the hint still has a target.
        if (managerId == 0)
            managerId = TableManager.It.table.InstructorBaseData.Find(row => InstructorUtil.IsOwned(row.ID))?.ID ?? 1;
        Point(E_weakGuideType.instructor_levelUp, managerId);
    }

    private static void PointAtLandmark(E_taskTemplate template)
    {
        // The landmark has one hint for each kind of troops, so the template decides which is
        // shown. Any other template is logged and no finger appears.
        E_weakGuideType? hint = template switch
        {
            E_taskTemplate.LandmarkWarriors => E_weakGuideType.updateLandMark_zs,
            E_taskTemplate.LandmarkShooters => E_weakGuideType.updateLandMark_ss,
            E_taskTemplate.LandmarkShields => E_weakGuideType.updateLandMark_ds,
            _ => null,
        };
        if (hint == null)
            Log.Error($"-22的时代地标目标错误不存在任务类型{(int)template}");
        else
            Point(hint.Value);
    }

    /// <summary>
    /// ClosedTip is a language key, not the text itself; features without a tip of their own use
    /// the general one. As a struct it is returned as a nullable, where null means an unknown
    /// target.
    /// </summary>
    private readonly record struct Way(E_unlock Feature, Action Enter, [LanguageKey] string ClosedTip = "功能未解锁");
}
