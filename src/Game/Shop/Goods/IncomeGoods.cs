using System.Globalization;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Shop.Goods;

/// <summary>Minutes of coin income. Taking one spends its voucher, or jewels if the player has none.</summary>
public sealed class IncomeGoods : ShopGoods
{
    private const int FirstShopId = 11;

    /// <summary>The vouchers, in the order of the rows.</summary>
    public static ReadOnlySpan<int> itemIDs => [101, 102, 103];

    public static int GetItemID(int shopId) => itemIDs[shopId - FirstShopId];

    /// <summary>What the row costs now.</summary>
    public static (int Item, int Count) CostOf(ShopData good) => ShopCtrl.HasCoinCount(GetItemID(good.ID)) > 0
        ? (GetItemID(good.ID), 1)
        : (Const.JewelID, int.Parse(good.Price, CultureInfo.InvariantCulture));

    public override bool Covers(int shopId) => shopId >= FirstShopId && shopId < FirstShopId + itemIDs.Length;

    public override string? Refusal(ShopData good)
    {
        var (item, count) = CostOf(good);
        return SaveMgr.It.InventoryCtrl.HasCountByID(item, count)
            ? null
            : LanguageConfig.Format("资源不足", ItemRows.Of(item).ColouredName());
    }

    protected override List<RewardSystem.RewardData> Grant(ShopData good)
    {
        var (item, count) = CostOf(good);
        SaveMgr.It.InventoryCtrl.TryReduceByID(item, count);
        return base.Grant(good);
    }
}
