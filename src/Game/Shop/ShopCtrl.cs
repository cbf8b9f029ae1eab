using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop.Goods;

namespace Kelvory.Game.Shop;

/// <summary>How many things in the shop wait for the player. Nothing here allocates.</summary>
public static class ShopCtrl
{
    private static InventoryCtrl Inventory => SaveMgr.It.InventoryCtrl;

    public static bool CheckFreeChestRedPoint() =>
        IsOpen(E_unlock.商城_经理箱子) && SaveMgr.It.dailyStats.Get("shop_chest_chest1_free_use_count") < 1;

    /// <summary>The keys of both chests.</summary>
    public static int HasChestCount() =>
        IsOpen(E_unlock.商城_经理箱子) ? HasChestCount(Const.SilverKey) + HasChestCount(Const.GoldenKey) : 0;

    public static int HasChestCount(int costID) => Inventory.GetCountByID(costID);

    /// <summary>The vouchers for coin income.</summary>
    public static int HasCoinCount()
    {
        int count = 0;
        foreach (int voucher in IncomeGoods.itemIDs)
            count += HasCoinCount(voucher);
        return IsOpen(E_unlock.商城_金币收益) ? count : 0;
    }

    public static int HasCoinCount(int coinID) => Inventory.GetCountByID(coinID);

    public static bool CheckFreeJewelRedPoint() => IsOpen(E_unlock.商城_钻石) && FreeJewelGoods.ClaimsToday == 0;

    public static int CheckRedPointAll() =>
        (CheckFreeJewelRedPoint() ? 1 : 0) + (CheckFreeChestRedPoint() ? 1 : 0) + HasChestCount() + HasCoinCount();

    /// <summary>Whether a feature is open. None is before the start-up has read the unlock table.</summary>
    internal static bool IsOpen(E_unlock feature) =>
        Startup.Inited && GameApp.GetUtility<UnlockUtility>().CheckForceOpen(feature);
}
