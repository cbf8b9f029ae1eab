/*
 * Sells the free jewels of shop row 1 and keeps their limits in the daily counters. Refusal checks
 * the claims left and the pause; Grant starts a pause if due, counts the claim and leaves the
 * reward to the base class.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell.Ads;

namespace Kelvory.Game.Shop.Goods;

/// <summary>The day's free jewels: one claim for nothing, then some for an advert each, with a pause between.</summary>
public sealed class FreeJewelGoods : ShopGoods
{
    public const int ShopId = 1;

    private const string saveKeyHead = "shop_jewel_";
    private const string ClaimsKey = saveKeyHead + "free_1";
    private const string NextAdvertKey = saveKeyHead + "ad_can_click_time";
    /// <summary>
    /// Used if the advert table has no row: 1 free claim + 2 adverts = 3 claims a day.
    /// </summary>
    private const int AdvertsWithoutRow = 2;

    /// <summary>Claims in a day, the one without an advert included.</summary>
    public static int daily_free_count => 1 + (TableManager.It.table.AdDataByKey
        .GetValueOrDefault(nameof(RewardAdsButton.E_ad.shop_ad_jewel))?.LimitDailyCount ?? AdvertsWithoutRow);

    public static int ClaimsToday => (int)SaveMgr.It.dailyStats.Get(ClaimsKey);

    /// <summary>
    /// Kept from going negative if the limit is lowered below the claims already made, because
    /// Refusal tests for exactly 0.
    /// </summary>
    public static int ClaimsLeft => Math.Max(0, daily_free_count - ClaimsToday);

    /// <summary>Seconds until the next advert claim.</summary>
    public static long Cooldown =>
        TimeMark.SecondsLeft(SaveMgr.It.dailyStats.Get(NextAdvertKey), Time.Ticks, SecondsBetweenAdverts);

    private static int SecondsBetweenAdverts => Const.GetIntFromParamater("钻石广告CD", 300);

    public override bool Covers(int shopId) => shopId == ShopId;

    public override string? Refusal(ShopData good) =>
        ClaimsLeft == 0 ? LL("已领完") : Cooldown > 0 ? LL("冷却中,请稍后") : null;

    protected override List<RewardSystem.RewardData> Grant(ShopData good)
    {
        // Tested before counting, so the free claim starts no pause. The second claim does, by
        // default for 300 seconds.
        if (ClaimsToday > 0)
            SaveMgr.It.dailyStats.Set(NextAdvertKey, Time.Ticks + SecondsBetweenAdverts);
        SaveMgr.It.dailyStats.Add(ClaimsKey);
        return base.Grant(good);
    }
}
