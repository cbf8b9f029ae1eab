using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Activities.Exchange;

/// <summary>Trades an item for rewards. Each row's limit holds for all time.</summary>
public static class ExchangeShop
{
    public static ActiveExchange Row(int id) => TableManager.It.table.ActiveExchangeByID[id];

    /// <summary>What is charged: only the first entry of the row's cost.</summary>
    public static RewardSystem.RewardData CostOf(int id) => RewardSystem.ParseArray(Row(id).Cost)[0];

    public static int LeftCount(int id) => Row(id).LimitCount - (int)SaveMgr.It.stats.Get(CounterOf(id));

    /// <summary>What was granted; null, with nothing taken, if the row is used up or its cost is not held.</summary>
    public static List<RewardSystem.RewardData>? Exchange(int id)
    {
        var (cost, rewards) = (CostOf(id), RewardSystem.ParseArray(Row(id).Reward));
        if (LeftCount(id) <= 0 || !SaveMgr.It.InventoryCtrl.TryReduceByID(cost.ID, cost.Count))
            return null;
        SaveMgr.It.stats.Add(CounterOf(id));
        return GameApp.GetSystem<RewardSystem>().AddReward(rewards);
    }

    private static string CounterOf(int id) => $"exchange_buy_{id}";
}
