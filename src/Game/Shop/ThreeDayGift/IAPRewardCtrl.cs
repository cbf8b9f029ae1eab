using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;

namespace Kelvory.Game.Shop.ThreeDayGift;

/// <summary>
/// The three-day gift: bought once, then claimed on three different days. Until it is bought it is on offer for 36
/// hours, and again from the first start of the game that comes 48 hours after that offer began.
/// </summary>
public static class IAPRewardCtrl
{
    public const int ShopId = 5003;
    public const int Days = 3;

    private const long OfferSeconds = 129600;
    private const long SecondsBetweenOffers = 172800;
    private const string StartKey = "create_third_day_package";
    private const string BoughtKey = "buy_iap_reward_three_day";
    private const string TodayKey = "rewarded_iap_reward";

    private static readonly string[] DayKeys = [TodayKey + "_0", TodayKey + "_1", TodayKey + "_2"];
    private static readonly string[] RewardParameters = ["充值立即获得奖励", "充值次日获得奖励", "充值三日获得奖励"];

    public static bool IsBought => Stats.Get(BoughtKey) > 0;

    public static bool IsClaimedToday => SaveMgr.It.dailyStats.Get(TodayKey) > 0;

    /// <summary>The index of the first unclaimed day; <see cref="Days"/> when all are claimed.</summary>
    public static int NextDay => Array.FindIndex(DayKeys, static key => Stats.Get(key) == 0) is >= 0 and var day
        ? day
        : Days;

    /// <summary>Whether the home screen shows it: while it is on offer, and for a buyer until the last claim.</summary>
    public static bool IsShown => IsBought ? NextDay < Days : GetLeftTime(out int left) && left > 0;

    private static StatsData Stats => SaveMgr.It.stats;

    /// <summary>Begins an offer, if one is due, as soon as the feature is open. Called once at each start.</summary>
    public static void Init()
    {
        if (SaveMgr.It.hasIAP.Value || ShopCtrl.IsOpen(E_unlock.特惠礼包))
            BeginOfferIfDue();
        else
            GameApp.GetUtility<UnlockUtility>().Registor(E_unlock.特惠礼包, BeginOfferIfDue);
    }

    /// <summary>False when it is bought or was never offered. The seconds are negative after the offer's end.</summary>
    public static bool GetLeftTime(out int leftTime)
    {
        bool isOffered = !IsBought && Stats.Get(StartKey) != 0;
        leftTime = isOffered ? int.CreateSaturating(Stats.Get(StartKey) + OfferSeconds - Time.Ticks) : 0;
        return isOffered;
    }

    public static bool NeedPop() =>
        Stats.Get(StartKey) == 0 || (GetLeftTime(out int left) && left > 0) || CheckRedPoint();

    public static bool CheckRedPoint() => IsBought && !IsClaimedToday && NextDay < Days;

    public static List<RewardSystem.RewardData> RewardsOf(int day) =>
        RewardSystem.ParseArray(Const.GetParamater(RewardParameters[day]));

    public static void MarkBought() => Stats.Set(BoughtKey, 1);

    /// <summary>Grants and marks the next day's rewards, and returns them; empty if nothing is due.</summary>
    public static List<RewardSystem.RewardData> Claim()
    {
        if (!CheckRedPoint())
            return [];
        int day = NextDay;
        var rewards = RewardsOf(day);
        SaveMgr.It.dailyStats.Set(TodayKey, 1);
        Stats.Set(DayKeys[day], 1);
        SDKManager.LogRewardFirstIAP(day + 1);
        SDKManager.LogRewardGet(13, day + 1);
        return GameApp.GetSystem<RewardSystem>().AddReward(rewards);
    }

    private static void BeginOfferIfDue()
    {
        if (!IsBought && Time.Ticks - Stats.Get(StartKey) >= SecondsBetweenOffers)
            Stats.Set(StartKey, Time.Ticks);
    }
}
