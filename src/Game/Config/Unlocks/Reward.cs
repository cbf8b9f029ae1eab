using Kelvory.Game.Config.Functions;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Config.Unlocks;

/// <summary>Grants an amount of an item.</summary>
public sealed class Reward(int itemId, int count) : FunctionBase
{
    public override void Apply(object? owner) =>
        GameApp.GetSystem<RewardSystem>().AddReward([new RewardSystem.RewardData(itemId, count)]);
}
