using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;

namespace Kelvory.Game.Rewards.Online;

/// <summary>The day's series of gifts for time played. Each step is due some time after the last claim.</summary>
public sealed class OnlineRewardSystem : GameSystem
{
    private const string IndexKey = "online_reward_index";
    private const string TimeKey = "online_reward_time";
    private const int PlainRewardKind = 23;
    private const int AdvertRewardKind = 24;

    public IReadOnlyList<OnlineRewardData> Steps => TableManager.It.table.OnlineRewardData;

    /// <summary>Whether the next step can be claimed.</summary>
    public bool IsDue => NextRewardNeedTime() <= 0;

    private static StatsData Today => SaveMgr.It.dailyStats;

    /// <summary>The next step, which is the number of those claimed today.</summary>
    public int GetRewardIndex() => int.CreateSaturating(Today.Get(IndexKey));

    /// <summary>The seconds that had been played today at the last claim.</summary>
    public long LastRewardTime() => Today.Get(TimeKey);

    public bool IsFinishAll() => GetRewardIndex() >= Steps.Count;

    /// <summary>Seconds of play until the next step is due; 0 or less when it is.</summary>
    public long NextRewardNeedTime() => IsFinishAll()
        ? int.MaxValue
        : LastRewardTime() + Steps[GetRewardIndex()].NeedTime - GameControl.It.GetOnlineTime_s();

    public bool HasRedpoint() => NextRewardNeedTime() < 0;

    public string GetRewardData(int index) => Steps[index].Reward;

    /// <summary>The factor on a step's reward for an advert.</summary>
    public int GetAdRewardMutil(int index) => Steps[index].AdMulti;

    /// <summary>Records a claim, and starts the time of the next step. It grants nothing.</summary>
    public void Reward()
    {
        Today.Add(IndexKey);
        Today.Set(TimeKey, GameControl.It.GetOnlineTime_s());
    }

    /// <summary>Grants the next step if it is due.</summary>
    /// <returns>What was granted; null when no step is due.</returns>
    public List<RewardSystem.RewardData>? Claim(bool afterAdvert)
    {
        if (!IsDue)
            return null;
        int index = GetRewardIndex();
        var reward = RewardSystem.Parse(GetRewardData(index));
        if (afterAdvert)
            reward.Multi(GetAdRewardMutil(index));
        Reward();
        SDKManager.LogOnlineReward(afterAdvert, index);
        SDKManager.LogRewardGet(afterAdvert ? AdvertRewardKind : PlainRewardKind, index);
        return GameApp.GetSystem<RewardSystem>().AddReward(reward);
    }
}
