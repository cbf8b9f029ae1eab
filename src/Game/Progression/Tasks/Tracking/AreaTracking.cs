/*
 * Leads the player from a task to the area it concerns, in two steps. Choose turns the BuildingID
 * of the template into an area ID: the one the task names, or one picked from the player's ranks
 * for placing a manager or buying an upgrade. Go takes such an ID, refuses areas that are still
 * closed, moves the camera and lets Arrive open the panel and start the hint that suits the
 * template. The class keeps no state of its own. Since Go waits during the ride, it checks again
 * afterwards whether the player is still free to be led.
 */
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Managers;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tasks.Windows;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Cameras;
using static Kelvory.Game.Progression.Hints.WeakGuideSystem;

namespace Kelvory.Game.Progression.Tasks.Tracking;

/// <summary>Takes the player to an area: the camera moves there, its panel opens and the finger points.</summary>
internal static class AreaTracking
{
    // Values of a template's BuildingID that leave the choice of the area to this class.
    private const int AnyToUpgrade = 1;
    private const int AnyWithoutManager = 2;

    /// <summary>A PreviousBuildingID that stands for a condition other than an area.</summary>
    private const int NoPreviousArea = 999;

    /// <summary>
    /// Distance covered in a second: a ride over 90 units lasts 2 seconds.
    /// </summary>
    private const float CameraSpeed = 45;
    /// <summary>
    /// At the camera's speed this is a ride of 4.5 units; anything shorter opens the panel at once.
    /// </summary>
    private const float ShortestRideWaitedFor = .1f;
    private const float LongestWaitForRide = 1.5f;
    private const float SecondsToLook = .2f;
    private const int FramesUntilPanelShows = 4;

    private static FactoryData Home => SaveMgr.It.mainFactory;

    private static UIUtility Screens => GameApp.GetUtility<UIUtility>();

    /// <summary>The area to go to; null, after a word to the player, if there is none.</summary>
    /// <param name="fixedTarget">The BuildingID of the template.</param>
    /// <param name="named">The area that the task names, or 0.</param>
    public static int? Choose(int fixedTarget, int named)
    {
        switch (fixedTarget)
        {
            case Command_task_track.NamedByTheTask:
                return named;
            case AnyWithoutManager:
                return ChooseForManager(named);
            case AnyToUpgrade:
                int areaId = ChooseToUpgrade();
                Log.Info($"追踪建筑   {areaId}");
                return areaId;
            // An unknown value is logged, and the task's own area is used so that the player still
            // gets somewhere.
            default:
                Log.Error("未知的处理");
                return named;
        }
    }

    /// <summary>
    /// The task's ID serves only the event at the end; with NoTask the trip stops once the area's
    /// panel has been dealt with.
    /// </summary>
    public static async Task Go(int areaId, E_taskTemplate template, int taskMainId)
    {
        // An area counts as closed if it has no row, if its age is above the player's, or if the
        // factory holds no machine for it. All three give the same tip, and past this check area
        // is not null.
        var row = TableManager.It.table.BuildingBaseDataByID.GetValueOrDefault(areaId);
        if (row == null || Home.EvolutionLv.Value < row.NeedAge
            || Factory.It?.machines.GetValueOrDefault(areaId) is not { } area)
        {
            UIManager.It.ShowTips(LanguageConfig.Get("下一个时代解锁"));
            return;
        }

        // The landmark has an unlock condition of its own on top of the age.
        if (areaId == ProductLine.MachineAreaID.时代地标
            && !GameApp.GetUtility<UnlockUtility>().CheckForceOpen(E_unlock.时代地标))
        {
            UIManager.It.ShowLockedTips();
            return;
        }

        EventManager.instance.Raise(new TaskSelectPanel.Event_hideContent());
        // Remembered before the ride, so that a panel opened meanwhile can be told from one that
        // was already there.
        var front = UIPanelStack.It.Top();
        float ride = MoveCameraTo(area.center.Position);
        // The wait is capped though the ride is not: 90 units take 2 seconds, but the wait is 1.5
        // + 0.2 = 1.7. It is tied to the life of the area, which is used again afterwards.
        if (ride > ShortestRideWaitedFor)
            await Wait.Seconds(Math.Min(ride, LongestWaitForRide) + SecondsToLook, Clock.Scaled, area.Life);

        // A window that the player has opened during the ride must not be covered by the area's panel.
        bool hasLeft = UIPanelStack.It.Top() is { IsConstView: false } top && top != front;
        // Panels marked IsConstView do not count as leaving. A guide on show also ends the trip,
        // so that no panel opens over it.
        if (hasLeft || GameApp.GetSystem<GuideSystem>()._guideShow)
            return;
        Arrive(area, row.PreviousBuildingID, template);
        if (taskMainId == Command_task_track.NoTask)
            return;
        await Wait.Frames(FramesUntilPanelShows, area.Life);
        GameApp.SendEvent(new Event_ClickTaskJumpAreaUI { taskID = taskMainId, areadID = areaId });
    }

    /// <summary>
    /// Takes the area that InstructorUtil proposes, else the last ranked camp without a manager,
    /// else the area the task names. Null comes back only when all of that ends in 0.
    /// </summary>
    private static int? ChooseForManager(int named)
    {
        // LastOrDefault gets the named area as its fallback, so the value that a failed
        // TryGetCanPlan left in areaId is always replaced.
        if (!InstructorUtil.TryGetCanPlan(out int areaId, out _))
            areaId = Home.RankDatas.Value.Keys.LastOrDefault(IsFreeCamp, named);
        if (areaId == 0)
        {
            UIManager.It.ShowTips(LanguageConfig.Get("上阵经理未解锁提示"));
            return null;
        }

        // The hint is started here, before the ride, because HintFor has none for placing
        // managers.
        GameApp.SendCommand(new Command_task_openCircle { type = E_weakGuideType.set_instructor_on });
        return areaId;

        static bool IsFreeCamp(int id) =>
            InstructorUtil.AreaCanPlan(id) && Home.RankOf(id) >= 1 && !InstructorUtil.AreaHasPlan(id, out _);
    }

    /// <summary>When no level can be bought anywhere, the next step is a rank or a new area.</summary>
    private static int ChooseToUpgrade()
    {
        // An ID above 0 is an area whose level can be bought now, which goes before any rank or
        // new area.
        if (TrainingUtil.GetTrainingByRankMin() is > 0 and var areaId)
            return areaId;
        // The candidates are the training areas and the recruiting office; other buildings are
        // never proposed.
        var camps = TableManager.It.table.BuildingBaseData.FindAll(row =>
            TrainingUtil.AreaIsTraining(row.ID) || row.ID == ProductLine.MachineAreaID.征兵处);
        // A camp ready for its next rank wins, the first in table order. Failing that, it is the
        // camp of rank 0 with the lowest FactoryLevel.
        var next = camps.Find(row => Screens.CheckBuildingStatus(row.ID) == UIUtility.BuildingStatus.ReadyForNextRank)
            ?? camps.Where(row => Home.RankOf(row.ID) == 0).MinBy(row => row.FactoryLevel);
        // MinBy gives null for an empty list of rows, so 0 means that nothing is left to propose.
        return next?.ID ?? 0;
    }

    /// <returns>The seconds that the ride takes.</returns>
    private static float MoveCameraTo(Vector2 position)
    {
        // Without a main camera the start equals the target, so the ride takes 0 seconds and Go
        // does not wait.
        float seconds = Vector2.Distance(Camera.Main?.Object.Position ?? position, position) / CameraSpeed;
        EventManager.instance.Raise(new Camera_control.EventMoveCamera { pos = position, moveTime = seconds });
        return seconds;
    }

    /// <summary>
    /// Opens the area's panel, unless the area before it is still unbuilt; then a tip names that
    /// one instead.
    /// </summary>
    private static void Arrive(Area area, int previousAreaId, E_taskTemplate template)
    {
        // IDs of 0 or less and NoPreviousArea name no area, so their rank must not be looked up. A
        // rank below 1 means that the previous area is not built yet.
        if (previousAreaId is > 0 and not NoPreviousArea && Home.RankOf(previousAreaId) < 1)
        {
            string previous = Screens.GetNameOpenHandleStruct(previousAreaId).name;
            UIManager.It.ShowTips(LanguageConfig.Format("解锁前置建筑", previous));
            return;
        }

        if (!area.Object.Active)
            return;
        Screens.GetNameOpenHandleStruct(area.AreaID).openHandle();
        // The panel is opened first, as these hints point at buttons inside it.
        if (HintFor(template) is { } hint)
            GameApp.SendCommand(new Command_task_openCircle { type = hint });
    }

    /// <summary>
    /// Null for a template without a hint: the panel then opens without the finger.
    /// </summary>
    private static E_weakGuideType? HintFor(E_taskTemplate template) => template switch
    {
        E_taskTemplate.CampIncome => E_weakGuideType.UpdateBuilding_shouyi,
        E_taskTemplate.CampSlots => E_weakGuideType.UpdateBuilding_rongliang,
        E_taskTemplate.CampSpeed => E_weakGuideType.UpdateBuilding_sudu,
        E_taskTemplate.OfficeIncome => E_weakGuideType.UpdateZhaomu_shouru,
        E_taskTemplate.OfficeCrowd => E_weakGuideType.UpdateZhaomu_renshu,
        E_taskTemplate.BuildArea => E_weakGuideType.UpdateBuilding_unlock,
        _ => null,
    };
}
