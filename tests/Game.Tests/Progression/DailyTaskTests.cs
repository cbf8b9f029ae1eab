using Kelvory.Engine.Input;
using Kelvory.Game.Progression.Pass;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Progression.Tasks.Claims;
using Kelvory.Game.Progression.Tasks.Windows;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Items;
using static Kelvory.Game.Progression.Tasks.Command_task_addValue.E_countType;

namespace Kelvory.Game.Tests.Progression;

public class DailyTaskTests : TaskTest
{
    [Fact]
    public void Claimed_tasks_fill_both_bars_whose_boxes_pay_once_and_turn_at_midnight_and_on_Monday()
    {
        Count(indent, 8);
        Count(joinBattleTimes, 8);
        var window = Enter<TaskSelectPanel>(Lobby.task_btn);
        Click(window.btn_select_daily);
        Settle();
        var page = window._taskDaily;
        var boxes = page.Object.AllBelow<TaskDaily_progress_box>();
        Assert.Equal([2, 3, 9, 10, 1], page.Rows.Take(5).Select(row => row.task.TaskID));
        Click(boxes[4].box_getBtn);
        Settle();
        Picture("daily_preview");
        Press(Key.Escape);

        for (int i = 0; i < 4; i++)
        {
            var task = page.Rows[0].task;
            Click(page.Rows[0].task_list_getBtn);
            GameApp.SendCommand(new Command_taskDaily_finish { task = task });
        }

        Settle();
        Picture("daily");
        Assert.Equal(("40", "40"), (page.daily_box_progress_txt.Text, page.weekly_box_progress_txt.Text));
        Assert.Equal(2, GameApp.SendCommand(new Command_task_checkDailyFinishNum()));
        Click(boxes[0].box_getBtn);
        CloseRewards();
        GameApp.SendCommand(new Command_taskDaily_get_tasksBox { type = ActivityBoxes.Daily });
        Settle();
        Assert.False(UI.IsOpen<RewardResultContent>());
        Assert.Equal(40, Items.GetCountByID(BattlePass.ExperienceItem));

        // A weekly box stays taken over midnight.
        Save.taskWeeklyProgressNum = 100;
        GameApp.SendCommand(new Command_taskDaily_get_tasksBox { type = ActivityBoxes.Weekly });
        CloseRewards();

        Pass(TimeSpan.FromHours(12));
        Assert.Equal(0, GameApp.SendCommand(new Command_task_checkDailyFinishNum()));
        Assert.Equal(("0", "100"), (page.daily_box_progress_txt.Text, page.weekly_box_progress_txt.Text));
        Assert.Equal(Tables.TaskDailyData, page.Rows.Select(row => row.task));
        Assert.Equal("0/3", page.Rows[1].task_list_progress_txt.Text);
        Assert.Equal((0, 1), (Save.taskDaily_getBox.Count, Save.taskWeekly_getBox.Count));

        Pass(TimeSpan.FromDays(4));
        Assert.Equal("0", page.weekly_box_progress_txt.Text);
        Assert.Empty(Save.taskWeekly_getBox);
    }
}
