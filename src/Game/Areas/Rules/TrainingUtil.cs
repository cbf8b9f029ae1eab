using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shop;
using static Kelvory.Game.Areas.ProductLine.MachineAreaID;

namespace Kelvory.Game.Areas.Rules;

/// <summary>
/// How areas grow, all of them and not only the camps: by ranks, which take time, and between two ranks by levels of
/// income, speed and slots. Every change is paid, stored and then announced as an <see cref="EventAreaUpdate"/>.
/// </summary>
public static partial class TrainingUtil
{
    /// <summary>The twelve camps, tier by tier.</summary>
    public static IReadOnlyList<int> AllTrainingIDs { get; } = [21, 22, 23, 31, 32, 33, 41, 42, 43, 131, 141, 151];

    public static SoldierType GetTrainingType(int areaID) => areaID switch
    {
        >= 21 and <= 49 => (SoldierType)(areaID % 10),
        图书馆 => SoldierType.Warrior,
        教室 => SoldierType.Shooter,
        健身房 => SoldierType.Knight,
        _ => SoldierType.None,
    };

    public static bool AreaIsTraining(int areaID) => AllTrainingIDs.Contains(areaID);

    /// <summary>The camp of a line at a tier from 1 to 4; 0 when there is none.</summary>
    public static int GetTraining(SoldierType type, int tier) => (tier, type) switch
    {
        ( >= 1 and <= 3, _) => 10 * (tier + 1) + (int)type,
        (4, SoldierType.Warrior) => 图书馆,
        (4, SoldierType.Shooter) => 教室,
        (4, SoldierType.Knight) => 健身房,
        _ => 0,
    };

    /// <summary>The camps of a line, lowest tier first.</summary>
    public static List<int> GetTrainingLine(SoldierType type) =>
        [.. Enumerable.Range(1, 4).Select(tier => GetTraining(type, tier)).Where(id => id != 0)];

    public static List<int> GetUnlockedTraining(SoldierType type) =>
        GetTrainingLine(type).FindAll(id => SaveMgr.It.mainFactory.RankOf(id) > 0);

    /// <summary>Products have no price of their own: people pay at the stations.</summary>
    public static double GetMachineProductPrice(FactoryData factory, int areaId) => 0;

    /// <summary>What one person pays at a station of the area; 0 for an area without levels.</summary>
    public static double GetIncomeOnce(FactoryData factory, int areaId, bool calc_boost) =>
        AreaRows.Level(areaId, factory.MachineDatas[areaId].incomeLevel) is { } row
            ? IncomeUtil.Boosted(AreaRows.Coins(row.Income), areaId, calc_boost)
            : 0;

    /// <summary>What the area earns with all its slots busy. Boosts of the work time do not count.</summary>
    public static double GetMachineIncome_PerMin(FactoryData factory, int areaId, bool calc_boost)
    {
        var levels = factory.MachineDatas[areaId];
        if (factory.RankOf(areaId) == 0 || AreaRows.Level(areaId, levels.incomeLevel) == null)
            return 0;
        float seconds = AreaRows.Level(areaId, levels.speedLevel)?.Speed ?? 0;
        return IncomeUtil.PerMinute(areaId, GetIncomeOnce(factory, areaId, calc_boost), levels.slots.Count, seconds);
    }

    /// <summary>Whether the player has the coins. If not, it shows a toast or an offer.</summary>
    private static bool CanPay(FactoryData factory, double cost)
    {
        if (factory.Coin.Value >= cost)
            return true;
        CoinNotEnoughCtrl.Handle(cost);
        return false;
    }

    private static void Announce(int areaId, UpdateAreaType type) =>
        EventManager.instance.Raise(new EventAreaUpdate { id = areaId, type = type });
}
