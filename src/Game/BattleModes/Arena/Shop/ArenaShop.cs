using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Home;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;

namespace Kelvory.Game.BattleModes.Arena.Shop;

/// <summary>The rules of the arena's shop: nine goods for arena coins, drawn anew each day or on request.</summary>
public static class ArenaShop
{
    private const int Slots = 9;

    public static bool HasRedrawsLeft =>
        League.shop_refresh_count < Math.Max(1, Const.GetIntFromParamater("竞技场每日商店可刷新次数", 3));

    /// <summary>The jewels that the next redraw costs. The first of a day is free.</summary>
    public static int RedrawPrice
    {
        get
        {
            int[] prices = ConfigUtil.ToIntArray(Const.GetParamater("竞技场每日商店刷新价格数组", "0|30|100"), '|');
            int done = League.shop_refresh_count;
            return done == 0 ? 0 : prices[Math.Min(done, prices.Length - 1)];
        }
    }

    private static ArenaSystem Arena => GameApp.GetSystem<ArenaSystem>();

    private static ArenaSystem.Data League => Arena.GetData();

    public static void DrawOffer(ArenaSystem.Data league) => league.shop_buy_data = Enumerable.Range(1, Slots)
        .Select(slot => RandomUtil.RandomOne(TableManager.It.table.Arena_Shop.FindAll(row => row.Index == slot))!)
        .ToDictionary(row => row.ID, _ => 0);

    /// <summary>How often a good was bought from the present offer.</summary>
    public static int GetShopItemUseCount(int arenaShopID) => League.shop_buy_data.GetValueOrDefault(arenaShopID);

    /// <summary>How many can still be bought; 0 for a good that is not on offer.</summary>
    public static int Stock(Arena_Shop good) =>
        League.shop_buy_data.ContainsKey(good.ID) ? good.LimitCount - GetShopItemUseCount(good.ID) : 0;

    /// <summary>Pays for a redraw and draws a new offer, or tells the player why not.</summary>
    public static void RefreshShop()
    {
        if (!HasRedrawsLeft)
        {
            UIManager.It.ShowTips(LanguageConfig.Get("次数已用完"));
        }
        else if (GameApp.GetUtility<UIUtility>().UseCoin(Const.JewelID, RedrawPrice))
        {
            League.shop_refresh_count++;
            DrawOffer(League);
            Arena.Save();
        }
    }

    /// <summary>Pays for a good and grants it, or tells the player why not.</summary>
    /// <returns>What was granted; empty after a refusal.</returns>
    public static List<RewardSystem.RewardData> BuyShopItem(int arenaShopID)
    {
        var good = TableManager.It.table.Arena_ShopByID[arenaShopID];
        if (Stock(good) <= 0)
        {
            UIManager.It.ShowTips(LanguageConfig.Get("库存不足"));
            return [];
        }

        var reward = RewardSystem.Parse(good.Reward);
        if (!GameApp.GetUtility<UIUtility>().UseCoin(ArenaSystem.ArenaID, good.Cost))
            return [];
        League.shop_buy_data[arenaShopID]++;
        Arena.Save();
        return GameApp.GetSystem<RewardSystem>().AddReward(reward);
    }
}
