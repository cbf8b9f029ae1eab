/*
 * Pays out a seven-day task if SevenDayEvent.StateOf finds it claimable, records it in the save
 * and tells the task list.
 */
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.SevenDays.Windows;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Progression.Tasks.Claims;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;

namespace Kelvory.Game.Progression.SevenDays.Commands;

/// <summary>Claims a seven-day task that is done.</summary>
public sealed class Command_task7Day_finish : Command
{
    public required Task_7dayData task;

    protected override void OnExecute()
    {
        if (SevenDayEvent.StateOf(task) != E_taskState.Claimable)
            return;
        var rewards = RewardSystem.ParseArray(task.Reward);
        // From here StateOf answers Claimed, so sending the command again for this task returns at
        // the check above and pays nothing.
        GameApp.GetModel<SaveModel>().task7Day_finishId.Add(task.ID);
        UIManager.It.ShowRewards(GameApp.GetSystem<RewardSystem>().AddReward(rewards));
        SDKManager.LogRewardGet(RewardKinds.SevenDayTask, task.ID);
        EventManager.instance.Raise(new Task7DayList.Event_listTaskFinish());
    }
}
