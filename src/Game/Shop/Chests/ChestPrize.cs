using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Shop.Chests;

/// <summary>The hero of the player's choice that is earned by opening gold chests.</summary>
public static class ChestPrize
{
    public const int ItemId = 201;

    private const string CountKey = "open_chest_count";

    public static int OptionalRewardNeedCount => Const.GetIntFromParamater("累计开宝箱数量自选奖励", 180);

    /// <summary>Gold chests that no prize was taken for yet.</summary>
    public static long Opened => SaveMgr.It.stats.Get(CountKey);

    public static bool IsEarned => Opened >= OptionalRewardNeedCount;

    public static void CountGoldChest() => SaveMgr.It.stats.Add(CountKey);

    /// <summary>Grants the choice and returns what was given; empty if no prize is earned. A surplus stays.</summary>
    public static List<RewardSystem.RewardData> Claim(RewardSystem.RewardData choice)
    {
        if (!IsEarned)
            return [];
        SaveMgr.It.stats.Add(CountKey, -OptionalRewardNeedCount);
        return GameApp.GetSystem<RewardSystem>().AddReward(choice);
    }
}
