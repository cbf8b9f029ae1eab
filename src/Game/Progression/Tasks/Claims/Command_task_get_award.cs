using Kelvory.Game.Config;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.Tasks.Claims;

/// <summary>Grants the reward of a main task. A common currency flies to its counter; all else gets a popup.</summary>
public sealed class Command_task_get_award : Command
{
    public required IPlaced flyBaseTransform;
    public required RewardSystem.RewardData rewardData;

    private static readonly int[] directFlyItem = [Const.CoinID, Const.JewelID, Const.TimeCardID];

    protected override void OnExecute()
    {
        var rewards = GameApp.GetSystem<RewardSystem>();
        var granted = rewards.AddReward(rewardData);
        if (granted is [var only] && directFlyItem.Contains(only.ID))
            rewards.RewardFlyUIFunc(flyBaseTransform, only);
        else
            UIManager.It.ShowRewards(granted);
    }
}
