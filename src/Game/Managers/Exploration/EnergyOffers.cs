/*
 * Sells exploration energy against two separate counters in the daily statistics. A jewel purchase
 * checks its counter, takes the jewels and then grants; the advert path grants at once, so its
 * caller must check AdvertsLeft first.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Managers.Exploration;

/// <summary>Energy for jewels and for an advert, each a few times a day. It may exceed the cap.</summary>
public static class EnergyOffers
{
    private const string JewelCounter = "exploration_jewel_buy_enargy_max_count";
    private const string AdvertCounter = "exploration_ad_buy_enargy_max_count";

    public enum Purchase
    {
        Done,
        SoldOut,
        TooFewJewels,
    }

    public static int JewelPrice => Const.GetIntFromParamater("探险体力钻石购买消耗钻石", 200);

    public static int EnergyForJewels => Const.GetIntFromParamater("探险体力钻石购买获得体力", 10);

    public static int EnergyForAdvert => Const.GetIntFromParamater("探险体力广告购买获得体力", 5);

    public static int PurchasesLeft => Left(JewelCounter, Const.GetIntFromParamater("探险体力钻石购买每日次数", 3));

    public static int AdvertsLeft => Left(AdvertCounter, Const.GetIntFromParamater("探险体力广告购买每日次数", 3));

    public static Purchase BuyForJewels()
    {
        // Checked before paying, because a successful TryReduceByID has already taken the jewels.
        if (PurchasesLeft == 0)
            return Purchase.SoldOut;
        if (!SaveMgr.It.InventoryCtrl.TryReduceByID(Const.JewelID, JewelPrice))
            return Purchase.TooFewJewels;
        Grant(JewelCounter, EnergyForJewels);
        return Purchase.Done;
    }

    public static void PayForAdvert() => Grant(AdvertCounter, EnergyForAdvert);

    /// <summary>
    /// Clamped so that a limit lowered to 2 after 3 purchases gives 0, not -1, which BuyForJewels
    /// would not see as sold out.
    /// </summary>
    private static int Left(string counter, int perDay) =>
        (int)Math.Max(0, perDay - SaveMgr.It.dailyStats.Get(counter));

    private static void Grant(string counter, int energy)
    {
        SaveMgr.It.dailyStats.Add(counter);
        // With 98 of 100 energy, a grant of 10 gives 108; unforced, only 2 would be added.
        GameApp.GetSystem<ExplorationSystem>().AddEnargy(energy, force: true);
    }
}
