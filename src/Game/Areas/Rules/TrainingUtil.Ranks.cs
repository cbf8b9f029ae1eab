using Kelvory.Engine.Audio;
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;

namespace Kelvory.Game.Areas.Rules;

// Ranks. An upgrade ends at a time of the game clock, so it goes on while the game is closed.
public static partial class TrainingUtil
{
    /// <summary>The item that a rank costs in addition to coins.</summary>
    public const int RankCoinID = Const.BlessID2;

    private const int SecondsPerTimeCard = 60;

    public enum CanUpgradeRankResult
    {
        Seccess = 0,
        Max = 1,
        NeedAgeLevel = 2,
        NeedFactoryLevel = 3,
    }

    private static long Now => GameApp.GetUtility<TimeUtility>().currentTime;

    private static InventoryCtrl Inventory => SaveMgr.It.InventoryCtrl;

    /// <summary>
    /// Whether the area is for sale: it is not built, its era has come and the area before it is built.
    /// </summary>
    public static bool IsOnOffer(FactoryData factory, int areaId) =>
        factory.RankOf(areaId) == 0
        && AreaRows.Base(areaId) is { IsDefaultUnlock: false } row
        && factory.EvolutionLv.Value >= row.NeedAge
        && (row.PreviousBuildingID <= 0 || factory.RankOf(row.PreviousBuildingID) > 0);

    /// <summary>Builds, for free, the areas that the era starts with.</summary>
    public static void UnlockDefaults(FactoryData factory)
    {
        Unlock(factory, ProductLine.MachineAreaID.出生点, free: true);
        Unlock(factory, ProductLine.MachineAreaID.消失点, free: true);
        foreach (var row in TableManager.It.table.BuildingBaseData)
        {
            if (row.IsDefaultUnlock && factory.EvolutionLv.Value >= row.NeedAge)
                Unlock(factory, row.ID, free: true);
        }

        foreach (int firstCamp in AllTrainingIDs.Take(3))
        {
            if (HighestRankEver(firstCamp) > 0)
                Unlock(factory, firstCamp, free: true);
        }
    }

    /// <summary>Begins to build an area. The caller must check that it is on offer.</summary>
    /// <returns>False only when the coins are short.</returns>
    public static bool Unlock(FactoryData factory, int machineId, bool free)
    {
        if (factory.RankDatas[machineId] is { rank: > 0 } or { rank_upgrading: true })
            return true;
        var record = FactoryData.RankData.Default;
        if (free || AreaRows.Base(machineId) is not { } row)
        {
            Begin(factory, machineId, record, 0, 0);
            return true;
        }

        double cost = AreaRows.Coins(row.NeedSpendCoin);
        if (!CanPay(factory, cost))
            return false;
        Begin(factory, machineId, record, cost, row.NeedSpendTime);
        return true;
    }

    public static bool HasNextRank(FactoryData factory, int areaId) =>
        AreaRows.Rank(areaId, factory.RankOf(areaId) + 1) != null;

    /// <summary>Returns what blocks the next rank; if nothing does, also its boosted price.</summary>
    /// <param name="cost1">Coins.</param>
    /// <param name="cost2">Rank coins.</param>
    /// <param name="needTime">Seconds.</param>
    public static CanUpgradeRankResult CanUpgradeRank(
        FactoryData factory, int areaId, out double cost1, out int cost2, out long needTime)
    {
        (cost1, cost2, needTime) = (0, 0, 0);
        if (AreaRows.Rank(areaId, factory.RankOf(areaId)) is not { } row || !HasNextRank(factory, areaId))
            return CanUpgradeRankResult.Max;

        float spend = FactoryBoost.It.GetUpgradeSpendRate(areaId);
        cost1 = AreaRows.Coins(row.NeedSpendCoin) * spend;
        cost2 = (int)(spend * row.NeedRankCoin);
        needTime = (long)(FactoryBoost.It.GetUpgradeTimeRate(areaId) * row.NeedSpendTime);
        if (factory.EvolutionLv.Value < row.NeedAgeLevel)
            return CanUpgradeRankResult.NeedAgeLevel;
        return factory.FactoryLevel.Value < row.NeedFactoryLevel
            ? CanUpgradeRankResult.NeedFactoryLevel
            : CanUpgradeRankResult.Seccess;
    }

    /// <summary>Pays for the next rank and begins it; one that is under way is not paid for again.</summary>
    public static bool UpgradeRank(FactoryData factory, int areaId)
    {
        var record = factory.RankDatas[areaId];
        var result = CanUpgradeRank(factory, areaId, out double coins, out int rankCoins, out long seconds);
        if (record.rank_upgrading || result != CanUpgradeRankResult.Seccess)
            return false;
        if (!CanPay(factory, coins) || !GameApp.GetUtility<UIUtility>().UseCoin(RankCoinID, rankCoins))
            return false;
        Begin(factory, areaId, record, coins, seconds);
        return true;
    }

    /// <summary>Completes the running upgrade if its time has come. Cheap enough to call in every frame.</summary>
    public static bool CheckRankUpgradeFinish(FactoryData factory, int areaId)
    {
        if (!factory.RankDatas.Value.TryGetValue(areaId, out var record) || !record.rank_upgrading)
            return false;
        if (Now < record.rank_upgrade_finish_time)
        {
            // A clock that is set back must not make the wait longer than the whole upgrade.
            long latest = Now + record.rank_upgrade_need_time;
            if (record.rank_upgrade_finish_time > latest)
                factory.RankDatas[areaId] = record with { rank_upgrade_finish_time = latest };
            return false;
        }

        int rank = record.rank + 1;
        factory.RankDatas[areaId] = record with { rank = rank, rank_upgrading = false };
        Furnish(factory, areaId, isNew: rank == 1);
        Announce(areaId, rank == 1 ? UpdateAreaType.unlock : UpdateAreaType.upgradeRank);
        SDKManager.UpgradeRank(areaId, rank);
        Sounds.Play("amb_building_complete");
        return true;
    }

    /// <summary>Seconds until the running upgrade is done; 0 when it is due or none runs.</summary>
    public static long GetRemainingTime(FactoryData factory, int areaId) =>
        factory.RankDatas.Value.TryGetValue(areaId, out var record) && record.rank_upgrading
            ? Math.Max(0, record.rank_upgrade_finish_time - Now)
            : 0;

    /// <summary>One card for each minute begun.</summary>
    public static int GetTimeCardPrice(long seconds) => (int)MathF.Ceiling(seconds / (float)SecondsPerTimeCard);

    /// <returns>False when the jewels are short.</returns>
    public static bool JumpRankBuildTimeByJewel(FactoryData factory, int areaId)
    {
        int price = CurrencyExchange.TimeToJewel(GetRemainingTime(factory, areaId));
        if (!Inventory.TryReduceByID(Const.JewelID, price))
        {
            UIManager.It.ShowItemEnoughTips(Const.JewelID);
            return false;
        }

        JumpRankBuildTime(factory, areaId);
        bool isLandmark = areaId == ProductLine.MachineAreaID.时代地标;
        SDKManager.LogCurrencyChange(
            Const.JewelID, -price, isLandmark ? "SkipLandmarkUpgradeTimeCost" : "SkipBuildingRankTimeCost");
        return true;
    }

    /// <summary>Spends the cards that the wait needs, or else all that are held to shorten it.</summary>
    /// <returns>Always true.</returns>
    public static bool JumpRankBuildTimeByTimeCard(FactoryData factory, int areaId)
    {
        int need = GetTimeCardPrice(GetRemainingTime(factory, areaId));
        int spent = Math.Min(need, Inventory.GetCountByID(Const.TimeCardID));
        Inventory.TryReduceByID(Const.TimeCardID, spent);
        if (spent == need)
        {
            JumpRankBuildTime(factory, areaId);
            return true;
        }

        var record = factory.RankDatas[areaId];
        record.rank_upgrade_finish_time -= (long)spent * SecondsPerTimeCard;
        factory.RankDatas[areaId] = record;
        return true;
    }

    /// <summary>Completes the running upgrade now, for free.</summary>
    public static void JumpRankBuildTime(FactoryData factory, int areaId)
    {
        factory.RankDatas[areaId] = factory.RankDatas[areaId] with { rank_upgrade_finish_time = Now };
        CheckRankUpgradeFinish(factory, areaId);
    }

    private static long HighestRankEver(int areaId) => SaveMgr.It.stats.Get($"area_{areaId}_max_rank");

    private static void Begin(FactoryData factory, int areaId, FactoryData.RankData record, double cost, long seconds)
    {
        factory.Coin.Value -= cost;
        record.rank_upgrading = true;
        if (seconds > 0)
            (record.rank_upgrade_finish_time, record.rank_upgrade_need_time) = (Now + seconds, seconds);
        else // The last upgrade's end lies ahead again when the clock has been set back.
            record.rank_upgrade_finish_time = Math.Min(record.rank_upgrade_finish_time, Now);
        factory.RankDatas[areaId] = record;
        CheckRankUpgradeFinish(factory, areaId);
    }

    /// <summary>Creates an area's missing waiting lines, and a new area's first slots.</summary>
    private static void Furnish(FactoryData factory, int areaId, bool isNew)
    {
        if (AreaRows.Base(areaId) is not { } row)
            return;
        foreach (int storage in ProductLine.It.Get(ProductLine.NodeType.WorkArea, areaId)?.storages ?? [])
        {
            if (factory.Storages[storage].maxValue == 0)
                factory.Storages[storage] = new FactoryData.StorageData { maxValue = row.QueueCapacity };
        }

        if (isNew)
        {
            var slots = new FactoryData.MachineData.SlotMsg[Math.Max(1, row.InitialCapacityLevel)];
            factory.MachineDatas[areaId] = factory.MachineDatas[areaId] with { slots = [.. slots] };
        }
    }
}
