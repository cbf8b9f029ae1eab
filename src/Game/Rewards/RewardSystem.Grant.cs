/*
 * Merges the given rewards by item, then pays coins into the main factory's balance and everything
 * else into the inventory.
 */
using Kelvory.Game.Persistence.Records;

namespace Kelvory.Game.Rewards;

public sealed partial class RewardSystem
{
    /// <summary>Grants coins and items.</summary>
    /// <returns>What was granted, merged by item.</returns>
    public List<RewardData> AddReward(IEnumerable<RewardData> datas)
    {
        var granted = Combine([], datas);
        foreach (var reward in granted)
        {
            // Coins add BigCount and Count together; for other items only Count is granted.
            if (reward.ID == (int)SperItemID.FactoryCoin)
                SaveMgr.It.mainFactory.Coin.Value += reward.BigCount + reward.Count;
            else
                SaveMgr.It.InventoryCtrl.AppendByID(reward.ID, reward.Count);
        }

        return granted;
    }
}
