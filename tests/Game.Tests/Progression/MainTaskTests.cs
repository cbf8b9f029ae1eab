using Kelvory.Engine.Input;
using Kelvory.Game.Areas.Panels;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Platform.Adverts;
using Kelvory.Game.Progression.Hints;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Progression.Tasks.Claims;
using Kelvory.Game.Progression.Tasks.Tracking;
using Kelvory.Game.Progression.Tasks.Windows;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Panels;
using static Kelvory.Game.Progression.Hints.WeakGuideSystem.E_weakGuideType;

namespace Kelvory.Game.Tests.Progression;

public class MainTaskTests : TaskTest
{
    private static Home_TaskTrack Tracker => Lobby.Object.GetBelow<Home_TaskTrack>()!;

    [Fact]
    public void The_tracker_opens_the_task_list_for_a_task_that_leads_nowhere()
    {
        SkipTo(Tables.TaskMainData.Last(row => row.TargetType == (int)E_taskTemplate.LoginDays));
        GameApp.GetModel<SaveModel>().task_show4 = false;
        Tasks.CheckShow4TaskId();

        Click(Tracker.track_task_btn);

        PlayUntil(UI.IsOpen<TaskSelectPanel>, 3);
    }

    [Fact]
    public void The_tracker_leads_to_the_camp_and_pays_the_finished_task_once()
    {
        var task = Tables.TaskMainData.First(row => row is { TargetType: 1, TargetValue: > 10 });
        SkipTo(task);
        Base.Coin.Value = 10_000;
        Picture("tracker");
        Click(Tracker.track_task_btn);
        PlayUntil(UI.IsOpen<MachineAreaContent>, 3);
        Settle();
        var panel = UI.Find<MachineAreaContent>()!;
        Assert.Equal(UpdateBuilding_shouyi, GameApp.GetSystem<WeakGuideSystem>()._type);
        while (!Tasks.CanClaim(task))
            Click(panel.incomeContent.btnFuncUpgrade);
        Settle();
        Assert.Contains(LanguageConfig.Get("主线任务已完成"), panel.taskContent.descT.Text);
        Press(Key.Escape);
        Play(1.5);
        Picture("tracker_done");

        double before = Base.Coin.Value;
        Tracker.track_task_btn.Click();
        MainTaskClaim.Press(task, Tracker);

        Assert.Equal(before + task.ItemCount, Base.Coin.Value);
        Restart();
        Assert.Equal(task.TaskID + 1, Tasks.GetTaskByIndex(0)!.TaskID);
    }

    [Fact]
    public void Four_tasks_show_after_the_parallel_one_and_the_milestone_pays_once()
    {
        var page = Enter<TaskSelectPanel>(Lobby.task_btn).taskMain;
        Assert.Equal([1, null, null, null], page.rows.Select(row => row.task?.TaskID));
        Picture("main_one");

        for (int id = 1; id <= Tables.TaskRewardData[0].NeedTaskNumber; id++)
        {
            Assert.False(page.box_getBtn.Object.Active);
            Save.task_finishId.Add(id);
            Click(page.rows[0].task_list_getBtn);
            Play(.3); // The next task slides in.
        }

        Assert.Equal([6, 7, 8, 9], page.rows.Select(row => row.task!.TaskID));
        Save.task_finishId.Add(7);
        Play(2);
        Picture("main_four");
        Assert.Equal(2, GameApp.SendCommand(new Command_task_checkMainCanFinishOrGetBox()));
        Assert.Equal(1, Tasks.Get1TaskFrom4Task());
        page.box_getBtn.Click();
        GameApp.SendCommand(new Command_task_get_tasksBox());
        CloseRewards();
        Assert.Equal((1, 2), (Items.GetCountByID(Const.SilverKey), Save.task_boxOpenIndex));
    }

    [Theory]
    [InlineData("plain", 1)]
    [InlineData("advert", 2)]
    [InlineData("no adverts", 2)]
    public void A_task_with_a_double_reward_pays_once_in_the_way_that_the_player_chose(string way, int times)
    {
        var task = Tables.TaskMainData.First(row => row is { DoubleRewardCollection: 1, ItemID: not Const.CoinID });
        SkipTo(task);
        Save.task_finishId.Add(task.TaskID);
        SaveMgr.It.adFree.Value = way == "no adverts";
        int before = Items.GetCountByID(task.ItemID);

        Click(Tracker.track_task_btn);
        Settle();
        if (UI.Find<task_double_award>() is { } popup)
        {
            Picture("double");
            var button = way == "plain" ? popup.double_award_getBtn.button : popup.double_award_ad_getBtn.myButton;
            Click(button);
            if (way == "plain")
                button.Click();
            Play(TownCrier.Seconds + 1, framesPerSecond: 10);
            UIPanelStack.It.ClosePopPanelExceptConstView();
            Play(1);
        }

        Assert.Equal(before + task.ItemCount * times, Items.GetCountByID(task.ItemID));
        Assert.Contains(task.TaskID, Save.task_getAwardId);
    }

    [Fact]
    public void Go_opens_a_window_or_starts_a_hint_for_every_kind_of_row_in_the_tables()
    {
        Open(Enum.GetValues<E_unlock>());
        GameControl.It.Debug_EnterNextEra();
        Play(10, framesPerSecond: 10);
        GameControl.It.Debug_EnterNextEra();
        Play(10, framesPerSecond: 10);
        foreach (var area in Tables.BuildingBaseData.Where(row => Base.RankOf(row.ID) == 0))
            TrainingUtil.Unlock(Base, area.ID, free: true);
        Base.ManagerDatas[1] = new(1, 1);
        var rows = Tables.TaskMainData.Select(row => (row.TargetType, row.TargetParameter))
            .Concat(Tables.TaskDailyData.Select(row => (row.TargetType, row.TargetParameter)))
            .Concat(Tables.Task_7dayData.Select(row => (row.TargetType, row.TargetParameter)))
            .Where(row => Command_task_track.LeadsSomewhere(row.TargetType)).Distinct()
            .OrderBy(row => row.TargetType == (int)E_taskTemplate.IdleBattleClaims); // Last: it leaves the base.
        var hints = GameApp.GetSystem<WeakGuideSystem>();

        var nowhere = rows.Where(row =>
        {
            UIPanelStack.It.ClosePopPanelExceptConstView();
            Play(.6, framesPerSecond: 10);
            hints.SetGuideCircle(TaskTrackAlter, 0);
            GameApp.SendCommand(
                new Command_task_track { taskType = row.TargetType, targetParameter = row.TargetParameter });
            Play(2.4, framesPerSecond: 5);
            return hints._type == TaskTrackAlter && UIPanelStack.It.Top() == Lobby.Panel;
        }).ToList();

        Assert.Empty(nowhere);
    }

    private static void SkipTo(TaskMainData task)
    {
        Save.task_getAwardId.UnionWith(Enumerable.Range(1, task.TaskID - 1));
        Save.task_finishId.UnionWith(Save.task_getAwardId);
        Tasks.CheckShow4TaskId();
    }
}
