using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Home;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;

namespace Kelvory.Game.Progression.Tasks.Claims;

/// <summary>Pays a main task. Each way tests, grants and marks in one step, so a second press pays nothing.</summary>
public static class MainTaskClaim
{
    public static RewardSystem.RewardData RewardOf(TaskMainData task, int times = 1) =>
        RewardSystem.Parse($"({task.ItemID},{(long)task.ItemCount * times})");

    /// <summary>What the claim button does: it pays, or offers the double reward if the task has one.</summary>
    public static void Press(TaskMainData task, IPlaced button)
    {
        if (!CanClaim(task))
            return;
        if (task.DoubleRewardCollection == 1)
        {
            GameApp.SendCommand(new Command_task_openDoublePanel { task = task, clickBtnTransform = button });
            return;
        }

        Report(task, 1);
        GameApp.SendCommand(new Command_task_get_award { rewardData = RewardOf(task), flyBaseTransform = button });
        GameApp.SendCommand(new Command_task_finish { task = task });
    }

    /// <summary>Pays the reward once or twice. It flies from the button, and no popup follows.</summary>
    public static void PayInFlight(TaskMainData task, int times, IPlaced button)
    {
        if (!CanClaim(task))
            return;
        Report(task, times);
        GameApp.GetUtility<UIUtility>().ShowAwardFly(task.ItemID, button);
        GameApp.GetSystem<RewardSystem>().AddReward(RewardOf(task, times));
        GameApp.SendCommand(new Command_task_finish { task = task });
    }

    private static bool CanClaim(TaskMainData task) => GameApp.GetSystem<TaskSystem>().CanClaim(task);

    private static void Report(TaskMainData task, int times)
    {
        SDKManager.LogTaskAward(task.TaskID, times > 1 ? 1 : 0, task.ItemID == Const.JewelID ? 1 : 0);
        SDKManager.LogCurrencyChange(task.ItemID, (long)task.ItemCount * times, "TaskGet");
    }
}
