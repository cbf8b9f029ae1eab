/*
 * Pays the milestone that TaskSystem has due, then moves the save on to the next one, and returns
 * without any change if none is due or none is left.
 */
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tasks.Windows;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;

namespace Kelvory.Game.Progression.Tasks.Claims;

/// <summary>Claims the next milestone of the main tasks, if it is due.</summary>
public sealed class Command_task_get_tasksBox : Command
{
    protected override void OnExecute()
    {
        var tasks = GameApp.GetSystem<TaskSystem>();
        if (!tasks.CanGetBox || tasks.NextBox is not { } box)
            return;
        var reward = RewardSystem.Parse(box.Reward);
        var granted = GameApp.GetSystem<RewardSystem>().AddReward(reward);
        // The index must rise before CheckCanGetBox, which compares the claimed tasks with the box
        // it points at. The local box still holds the paid milestone for the log.
        GameApp.GetModel<SaveModel>().task_boxOpenIndex++;
        tasks.CheckCanGetBox();
        GameApp.SendCommand(new Command_save());
        UIManager.It.ShowRewards(granted);
        EventManager.instance.Raise(new TaskPanel.Event_after_get_box_flush());
        SDKManager.LogCurrencyChange(reward.ID, reward.Count, "TaskMilestoneGet");
        SDKManager.LogTaskBox(box.Reward);
    }
}
