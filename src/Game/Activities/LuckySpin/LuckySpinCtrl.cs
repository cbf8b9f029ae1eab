using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;

namespace Kelvory.Game.Activities.LuckySpin;

/// <summary>
/// The rules of the lucky wheel: one free spin a day, a few for adverts, any number for tickets. The rarest prize comes
/// at the latest after a fixed number of spins.
/// </summary>
public static class LuckySpinCtrl
{
    /// <summary>The item that pays for a spin.</summary>
    public const int costID = 12;

    private const string daily_use_count_key = "LuckySpin_daily_use_count";
    private const string TotalKey = "LuckySpin_use_count";
    private const string SureSpinKey = "LuckySpin_next_basic_count";
    private const string FreeKey = "LuckySpin_use_daily_free";
    private const string AdvertKey = "LuckySpin_use_daily_ad";
    private const int UsualSpinsUntilSure = 3;

    /// <summary>What pays for a spin.</summary>
    public enum UseByType
    {
        Free,
        Ad,
        Cost,
    }

    /// <summary>Slots that are left out of the draw and shown as taken. A new day's first start empties it.</summary>
    public static SaveList<int> rewardeds => Saved.It.Excluded;

    public static int daily_use_count => (int)Today.Get(daily_use_count_key);

    public static int total_use_count => (int)Ever.Get(TotalKey);

    /// <summary>The number of the spin that is sure to bring the rarest prize.</summary>
    public static int next_sper_reward_need_use_count =>
        Ever.Get(SureSpinKey) is > 0 and var spin ? (int)spin : SpinsUntilSure;

    public static int daily_max_use_ad_count => Row.DailyMaxCount;

    public static bool can_use_by_free => Today.Get(FreeKey) == 0;

    public static int can_use_by_ad_count => daily_max_use_ad_count - (int)Today.Get(AdvertKey);

    public static int Tickets => SaveMgr.It.InventoryCtrl.GetCountByID(costID);

    /// <summary>The slot of the rarest prize.</summary>
    public static int sper_reward_index => Row.Weight.IndexOf(Row.Weight.Min());

    /// <summary>What the next spin is offered for. Who needs to see no adverts spends those before tickets.</summary>
    public static UseByType Offer =>
        can_use_by_free ? UseByType.Free
        : can_use_by_ad_count > 0 && (SaveMgr.It.adFree.Value || Tickets <= 0) ? UseByType.Ad
        : UseByType.Cost;

    private static int SpinsUntilSure => Const.GetIntFromParamater("转盘低保次数", UsualSpinsUntilSure);

    private static StatsData Today => SaveMgr.It.dailyStats;

    private static StatsData Ever => SaveMgr.It.stats;

    private static SpinData Row => TableManager.It.table.SpinData
        .FindLast(static row => row.NeedFactoryLevel <= SaveMgr.It.mainFactory.FactoryLevel)
        ?? TableManager.It.table.SpinData[0];

    /// <summary>The prizes of the present home level in the order of the slots, and their weights.</summary>
    public static (List<RewardSystem.RewardData> Rewards, List<int> Weights) GetSpinData() =>
        (RewardSystem.ParseArray(Row.Reward), Row.Weight);

    /// <summary>Pays for a spin, draws, grants and saves the prize. Null, with nothing taken, if it cannot.</summary>
    public static (int Slot, List<RewardSystem.RewardData> Granted)? Spin(
        List<RewardSystem.RewardData> rewards, List<int> weights, UseByType useBy)
    {
        List<int> left = [.. weights.Select((weight, i) => rewardeds.Value.Contains(i) ? 0 : weight)];
        int slot = RandomRewardIndex(left, useBy);
        if (slot < 0)
            return null;
        Reward(slot);
        var granted = GameApp.GetSystem<RewardSystem>().AddReward(rewards[slot]);
        SDKManager.LogCurrencyChange(rewards[slot].ID, rewards[slot].Count, "SpinGet");
        SDKManager.LogSpin(total_use_count);
        CloudSave.SaveAndUpload().Forget();
        return (slot, granted);
    }

    /// <summary>Draws a slot and pays for it; -1 if nothing can be drawn or paid.</summary>
    private static int RandomRewardIndex(List<int> weights, UseByType useBy)
    {
        int slot = RandomUtil.RandomIndex(weights);
        if (slot < 0 || !TryPay(useBy))
            return -1;
        return total_use_count + 1 < next_sper_reward_need_use_count ? slot : sper_reward_index;
    }

    /// <summary>Counts a spin.</summary>
    private static void Reward(int index)
    {
        Ever.Add(TotalKey);
        Today.Add(daily_use_count_key);
        if (index == sper_reward_index)
            Ever.Set(SureSpinKey, total_use_count + SpinsUntilSure);
    }

    private static bool TryPay(UseByType useBy)
    {
        if (useBy == UseByType.Cost)
            return SaveMgr.It.InventoryCtrl.TryReduceByID(costID, 1);
        bool isLeft = useBy == UseByType.Free ? can_use_by_free : can_use_by_ad_count > 0;
        if (isLeft)
            Today.Add(useBy == UseByType.Free ? FreeKey : AdvertKey);
        return isLeft;
    }

    private sealed class Saved : SingleTon<Saved>
    {
        public SaveList<int> Excluded { get; } = new("LuckySpin_rewardeds");

        protected override void Init()
        {
            if (daily_use_count == 0 && Excluded.Count > 0)
                Excluded.Clear();
        }
    }
}
