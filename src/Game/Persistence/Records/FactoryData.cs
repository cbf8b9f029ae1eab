using System.ComponentModel.DataAnnotations;
using Kelvory.Engine.Storage;
using Kelvory.Game.BaseMap.Orders;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Cells;

namespace Kelvory.Game.Persistence.Records;

/// <summary>The saved state of the base. Its records are values: read one, change the copy, and set it again.</summary>
public sealed class FactoryData
{
    /// <summary>The last row of the table of eras. Play ends one before it, but a developer can enter it.</summary>
    private const int LastEra = 5;

    public FactoryData(string prefix)
    {
        key = prefix + "/";
        FactoryLevel = new(key + "FactoryLevel", 1) { Bounds = new(1, Const.FactoryMaxLevel) };
        Products = new ProductDataCtrl(key);
        Coin = new(key + "Coin", 0) { Bounds = new(0) };
        CoinMax = new(key + "CoinMax", 3_000_000);
        EvolutionLv = new(key + "EvolutionLv", 1) { Bounds = new(1, LastEra) };
        RankDatas = new(key + "RankDatas", () => RankData.Default) { Lasting = ranks => ranks.Keys };
        MachineDatas = new(key + "MachineDatas", () => MachineData.Default) { Lasting = levels => levels.Keys };
        ManagerDatas = new(key + "Managers", () => ManagerData.Default) { Lasting = heroes => heroes.Keys };
        managerPlanDatas = new(key + "ManagerPlan");
        BarrackProductIds = new(key + "BarrackProductIds");
        Storages = new(key + "Storage", () => StorageData.Default) { Lasting = queues => queues.Keys };
        Indents = new(key + "Indents", new IndentCore.IndentSaveData());
        AreaDormDatas = new(key + "AreaDormData", () => AreaDormData.Default);
    }

    /// <summary>What the keys of all its cells begin with.</summary>
    public string key { get; }

    /// <summary>The home level.</summary>
    public SaveData<int> FactoryLevel { get; }

    public ProductDataCtrl Products { get; }

    public SaveData<double> Coin { get; }

    /// <summary>Stored only: no rule limits the coins to it.</summary>
    public SaveData<double> CoinMax { get; }

    /// <summary>The era.</summary>
    public SaveData<int> EvolutionLv { get; }

    /// <summary>By area id.</summary>
    public SaveDictionary<int, RankData> RankDatas { get; }

    /// <summary>By area id.</summary>
    public SaveDictionary<int, MachineData> MachineDatas { get; }

    /// <summary>By hero id.</summary>
    public SaveDictionary<int, ManagerData> ManagerDatas { get; }

    public SaveList<ManagerPlanData> managerPlanDatas { get; }

    /// <summary>Product numbers of the soldiers in the barracks.</summary>
    public SaveList<int> BarrackProductIds { get; }

    /// <summary>Waiting queues by storage id.</summary>
    public SaveDictionary<int, StorageData> Storages { get; }

    /// <summary>The customer orders.</summary>
    public SaveDataAny<IndentCore.IndentSaveData> Indents { get; }

    /// <summary>By area id. Stored only: no area is a dormitory.</summary>
    public SaveDictionary<int, AreaDormData> AreaDormDatas { get; }

    /// <summary>An area's rank, 0 while it is not built. Unlike reading its record, this never allocates.</summary>
    public int RankOf(int areaId) => RankDatas.Value.TryGetValue(areaId, out var record) ? record.rank : 0;

    /// <summary>Starts the base from scratch. Heroes and orders stay.</summary>
    public void Reset()
    {
        Coin.Value = 0;
        FactoryLevel.Value = 1;
        EvolutionLv.Value = 1;
        RankDatas.Value = [];
        MachineDatas.Value = [];
        Storages.Value = [];
        BarrackProductIds.Clear();
        managerPlanDatas.Value = [];
        AreaDormDatas.Value = [];
    }

    public void UpgradeEvolutionLv() => EvolutionLv.Value++;

    public struct RankData()
    {
        /// <summary>0 while the area is not built.</summary>
        [Bounds(0, 99)] public int rank;

        public bool rank_upgrading;

        /// <summary>Second of the game clock at which the running upgrade is done.</summary>
        public long rank_upgrade_finish_time;

        /// <summary>Seconds that the running upgrade takes in all.</summary>
        public long rank_upgrade_need_time;

        /// <summary>The progress rewards that have been paid.</summary>
        public List<int> rank_rewards = [];

        public static RankData Default => new();
    }

    public struct MachineData()
    {
        [Bounds(1, 9999)] public int incomeLevel = 1;
        [Bounds(1, 9999)] public int speedLevel = 1;

        /// <summary>One for each work slot.</summary>
        [Length(1, 99)] public List<SlotMsg> slots = [default];

        public static MachineData Default => new();

        /// <param name="productId">The person at work; 0 while the slot is free.</param>
        public record struct SlotMsg(int productId, float progressTimer);
    }

    /// <summary>A hero is owned from level 1 on.</summary>
    public record struct ManagerData([property: Bounds(0, 99)] int rank, [property: Bounds(0, 999)] int level)
    {
        public static ManagerData Default => default;
    }

    /// <summary>Which hero works in which area.</summary>
    public record struct ManagerPlanData(int managerId, int areaId);

    public struct StorageData()
    {
        /// <summary>How many may wait.</summary>
        public int maxValue;

        /// <summary>The waiting products, in order.</summary>
        public List<int> productIds = [];

        public static StorageData Default => new();
    }

    public struct AreaDormData()
    {
        public bool isInit;

        /// <summary>One for each piece of furniture; -1 while it is missing.</summary>
        public List<int> furnitureRanks = [.. Enumerable.Repeat(-1, 8)];

        public static AreaDormData Default => new();
    }
}
