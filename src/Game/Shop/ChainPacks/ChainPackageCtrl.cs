using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;
using Kelvory.Game.Shop.Goods;

namespace Kelvory.Game.Shop.ChainPacks;

/// <summary>Chains of packs that are taken one after another. Each chain starts again every day.</summary>
public static class ChainPackageCtrl
{
    /// <summary>The home screen asks every second, and must not build the key each time.</summary>
    private static readonly Dictionary<int, string> ProgressKeys = [];

    public enum ChainPackageType
    {
        Bless = 1,
        Chest = 2,
    }

    /// <summary>The ids of the opened chains. None is ever removed.</summary>
    public static SaveList<int> chainDatas => GameApp.GetSystem<PackSystem>().OpenedChains;

    public static ChainPackageData Row(int chain_id) => TableManager.It.table.ChainPackageDataByID[chain_id];

    public static void Init()
    {
        Refresh();
        GameApp.GetUtility<UnlockUtility>().Registor(
            E_unlock.经理箱子链式礼包, () => GameApp.SendCommand(new Command_refreshChain_afterShopGuideEnd()));
    }

    /// <summary>Opens every chain whose feature is open.</summary>
    public static void Refresh()
    {
        foreach (var chain in TableManager.It.table.ChainPackageData)
        {
            bool isOpen = (ChainPackageType)chain.Type switch
            {
                ChainPackageType.Chest => ShopCtrl.IsOpen(E_unlock.经理箱子链式礼包),
                ChainPackageType.Bless => ShopCtrl.IsOpen(E_unlock.雕像石头链式礼包),
                _ => true,
            };
            if (isOpen && !chainDatas.Contains(chain.ID))
                chainDatas.Add(chain.ID);
        }
    }

    /// <summary>How many packs were taken today, which is also the index of the pack on offer.</summary>
    public static int AlreadyBuyIndex(int chain_id) =>
        int.CreateSaturating(SaveMgr.It.dailyStats.Get(ProgressKey(chain_id)));

    /// <summary>The shop id of the pack on offer; null when all were taken today.</summary>
    public static int? OnOffer(int chain_id)
    {
        var (packs, index) = (Row(chain_id).PackageList, AlreadyBuyIndex(chain_id));
        return index < packs.Count ? packs[index] : null;
    }

    /// <summary>Moves the chain on by one pack, unless it is finished.</summary>
    public static void Buy(int chain_id)
    {
        if (OnOffer(chain_id) is not { } shopId)
            return;
        SaveMgr.It.dailyStats.Add(ProgressKey(chain_id));
        int freeKind = Row(chain_id).Type == (int)ChainPackageType.Bless ? 7 : 9;
        SDKManager.LogRewardGet(CheckRedpointShopItem(shopId) ? freeKind : freeKind + 1, shopId);
    }

    /// <summary>The first opened chain of the type, else the first of any type, else 0.</summary>
    public static int GetUnlockedId(ChainPackageType type) =>
        chainDatas.FirstOrDefault(id => Row(id).Type == (int)type, At(0));

    /// <summary>The opened chain before this one, or 0.</summary>
    public static int Left(int chain_id) => At(chainDatas.Value.IndexOf(chain_id) - 1);

    /// <summary>The opened chain after this one, or 0.</summary>
    public static int Right(int chain_id) => At(chainDatas.Value.IndexOf(chain_id) + 1);

    public static bool CheckRedpoint() => chainDatas.Value.Exists(CheckRedpoint);

    public static bool CheckRedpoint(int chain_id) => OnOffer(chain_id) is { } shopId && CheckRedpointShopItem(shopId);

    public static bool CheckRedpointShopItem(int shop_id) => ShopGoods.Row(shop_id).PayType.Contains(PayType.Free);

    private static int At(int index) => chainDatas.ElementAtOrDefault(index);

    private static string ProgressKey(int chain_id) => ProgressKeys.TryGetValue(chain_id, out string? key)
        ? key
        : ProgressKeys[chain_id] = $"chain_buy_index_{chain_id}";
}
