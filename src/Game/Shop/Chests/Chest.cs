using Kelvory.Game.Config;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell.Analytics;
using Kelvory.Game.Ui.Items;
using static Kelvory.Game.Shop.Chests.OpenChestContent2;

namespace Kelvory.Game.Shop.Chests;

/// <summary>
/// The ways to pay for a chest. Each method takes the price and says how many chests it paid for and in which way;
/// null, after a word to the player, if nothing was taken. The caller opens them in the same step.
/// </summary>
/// <param name="costID">The key that opens it.</param>
/// <param name="itemID">The chest's own item.</param>
/// <param name="takesJewels">Whether a player without keys may pay in jewels.</param>
public sealed class Chest(ShopChestItem.ChestCostID costID, int itemID, bool takesJewels)
{
    public const int MostAtOnce = 10;

    private readonly string free_use_count_key = $"shop_chest_{costID}_free_use_count";
    private readonly string ad_use_count_key = $"shop_chest_{costID}_ad_use_count";
    private readonly string ad_use_time_key = $"shop_chest_{costID}_ad_can_click_time";

    public bool IsGold => costID == ShopChestItem.ChestCostID.chest2;

    public int daily_free_count => Const.GetIntFromParamater(IsGold ? "每日免费黄金宝箱次数" : "每日免费白银宝箱次数");

    public int daily_ad_count => Const.GetIntFromParamater(IsGold ? "每日广告黄金宝箱次数" : "每日广告白银宝箱次数");

    /// <summary>Its row of the reward table.</summary>
    public int RewardId => ItemRows.Of(itemID).TypeID;

    public int Keys => ShopCtrl.HasChestCount((int)costID);

    public int FreeLeft => daily_free_count - (int)Today.Get(free_use_count_key);

    public int AdvertsLeft => daily_ad_count - (int)Today.Get(ad_use_count_key);

    /// <summary>Seconds until the next advert.</summary>
    public long Cooldown => TimeMark.SecondsLeft(Today.Get(ad_use_time_key), Time.Ticks, SecondsBetweenAdverts);

    public bool CostsJewels => Keys == 0 && takesJewels && JewelPrice((int)costID, 1) > 0;

    /// <summary>The chests up to the one that holds a sure hero, that one included.</summary>
    public long UntilGuarantee => TableManager.It.table.RewardDataByID[RewardId].UseSperCount
        - SaveMgr.It.stats.Get(RewardSystem.RollCounterKey(RewardId));

    private static int SecondsBetweenAdverts => Const.GetIntFromParamater("宝箱广告CD", 300);

    private static StatsData Today => SaveMgr.It.dailyStats;

    /// <summary>The price of so many chests; ten come at a discount.</summary>
    public static int JewelPrice(int keyId, int count)
    {
        float price = ItemRows.Of(keyId).JewelBuy * count;
        return (int)(count < MostAtOnce ? price : MathF.Round(price * Const.GetFloatFromParamater("钻石10连抽宝箱折扣", .9f)));
    }

    /// <summary>Takes the keys or the jewels for so many chests.</summary>
    public static Payment? Pay(int keyId, int count, OpenType way)
    {
        var (item, price) = way == OpenType.Jewel ? (Const.JewelID, JewelPrice(keyId, count)) : (keyId, count);
        if (!SaveMgr.It.InventoryCtrl.TryReduceByID(item, price))
        {
            UIManager.It.ShowItemEnoughTips(item);
            return null;
        }

        if (way == OpenType.Jewel)
            SDKManager.LogCurrencyChange(item, -price, "BuyChestCost");
        return new(count, way);
    }

    /// <summary>The day's free chest, else all keys up to ten, else one chest for jewels.</summary>
    public Payment? PayOne()
    {
        if (FreeLeft <= 0)
            return Pay(Math.Clamp(Keys, 1, MostAtOnce));
        Today.Add(free_use_count_key);
        return new(1, OpenType.Ad);
    }

    public Payment? PayTen() => Pay(MostAtOnce);

    /// <summary>After an advert, whose button has told the player if none was left.</summary>
    public Payment? PayAdvert()
    {
        if (AdvertsLeft <= 0 || Cooldown > 0)
            return null;
        Today.Set(ad_use_time_key, Time.Ticks + SecondsBetweenAdverts);
        Today.Add(ad_use_count_key);
        return new(1, OpenType.Ad);
    }

    private Payment? Pay(int count) => Pay((int)costID, count, CostsJewels ? OpenType.Jewel : OpenType.Cost);

    public readonly record struct Payment(int Count, OpenType Way);
}
