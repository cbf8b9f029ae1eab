using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;

namespace Kelvory.Game.Progression.Tasks.Claims;

/// <summary>Opens every box of one type whose points are reached, and shows their rewards together.</summary>
public sealed class Command_taskDaily_get_tasksBox : Command
{
    /// <summary>One of the types of <see cref="ActivityBoxes"/>.</summary>
    public int type;

    protected override void OnExecute()
    {
        var due = ActivityBoxes.OfType(type).FindAll(box => ActivityBoxes.StatusOf(box) == box_status.canOpen);
        var rewards = due.SelectMany(box => RewardSystem.ParseArray(box.Reward)).ToList();
        foreach (var box in due)
        {
            ActivityBoxes.Claimed(type).Add(box.ID);
            if (type == ActivityBoxes.Daily)
                SDKManager.LogRewardGet(RewardKinds.DailyBox, box.ID);
            else if (type == ActivityBoxes.Weekly)
                SDKManager.LogRewardGet(RewardKinds.WeeklyBox, box.ID);
        }

        UIManager.It.ShowRewards(GameApp.GetSystem<RewardSystem>().AddReward(rewards));
    }
}
