using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;

namespace Kelvory.Game.Shop.Vip;

/// <summary>A paid status of 30 days, with a reward at the purchase and one on each day.</summary>
/// <param name="keyHead">What the keys of its counters begin with.</param>
public abstract class Subscription(string keyHead) : GameSystem
{
    public const long Duration = 2592000;

    private readonly string permanentKey = keyHead + "_is_permanent";
    private readonly string endTimeKey = keyHead + "_end_time";
    private readonly string claimedKey = keyHead + "_is_reward";

    /// <summary>Its row of the shop table.</summary>
    public abstract int ShopId { get; }

    public long SecondsLeft => Math.Max(0, SaveMgr.It.stats.Get(endTimeKey) - Now);

    /// <summary>What the purchase gives at once.</summary>
    public abstract RewardSystem.RewardData PurchaseReward { get; }

    protected abstract RewardSystem.RewardData DailyReward { get; }

    private static long Now => GameApp.GetUtility<TimeUtility>().currentTime;

    public bool IsVip() => IsVip(out _, out _);

    public bool IsVip(out bool isPermanent, out long endTime)
    {
        (isPermanent, endTime) = (SaveMgr.It.stats.Get(permanentKey) > 0, SaveMgr.It.stats.Get(endTimeKey));
        return Now < endTime || isPermanent;
    }

    public bool IsUnlock() => GameApp.GetUtility<UnlockUtility>().CheckUnlock_withBtn(E_unlock.Vip, null);

    public bool TodayIsReward() => SaveMgr.It.dailyStats.Get(claimedKey) > 0;

    public bool HasRedpoint() => IsVip() && !TodayIsReward();

    /// <summary>Starts a period now. It replaces a running one.</summary>
    public void Begin() => Buy(false, Now + Duration);

    public virtual void Buy(bool isPermanent, long endTime)
    {
        SaveMgr.It.stats.Set(permanentKey, isPermanent ? 1 : 0);
        SaveMgr.It.stats.Set(endTimeKey, endTime);
    }

    /// <summary>Reports the purchase and returns its reward for the caller to grant.</summary>
    public List<RewardSystem.RewardData> BuyReward()
    {
        SDKManager.LogRewardGet(11, 0);
        return [PurchaseReward];
    }

    public List<RewardSystem.RewardData> TodayReward() => [DailyReward];

    /// <summary>Marks today's reward as claimed. It grants nothing.</summary>
    public virtual void Reward()
    {
        SDKManager.LogRewardGet(12, 0);
        SaveMgr.It.dailyStats.Set(claimedKey, 1);
    }

    /// <summary>Grants and marks today's reward, and returns it; empty if there is none to claim.</summary>
    public List<RewardSystem.RewardData> ClaimToday()
    {
        if (!HasRedpoint())
            return [];
        Reward();
        return GameApp.GetSystem<RewardSystem>().AddReward(TodayReward());
    }
}
