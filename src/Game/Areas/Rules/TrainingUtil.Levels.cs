using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Areas.Rules;

// Levels. The rank caps them, and the progress from the last rank's caps to its own pays three rewards.
public static partial class TrainingUtil
{
    /// <summary>The reward for completing a rank: one home level.</summary>
    private const string RewardOfFullRank = "(3,1)";

    /// <summary>The progress at which each of a rank's three rewards is paid.</summary>
    public static IReadOnlyList<float> RankProgressSteps { get; } = [.33f, .66f, 1];

    public static bool CanUpgradeIncome(FactoryData factory, int areaId, out double cost)
    {
        int level = factory.MachineDatas[areaId].incomeLevel;
        bool belowCap = level < Caps(factory, areaId)?.IncomeLevelMax;
        if (belowCap && areaId is >= ProductLine.MachineAreaID.兵营 and < ProductLine.MachineAreaID.宿舍)
        {
            Log.Error("兵营不可以升级收入!!!");
            belowCap = false;
        }

        return Priced(belowCap ? AreaRows.Level(areaId, level)?.IncomeUpgradeSpend : null, out cost);
    }

    public static bool CanUpgradeSpeed(FactoryData factory, int areaId, out double cost)
    {
        int level = factory.MachineDatas[areaId].speedLevel;
        bool belowCap = level < Caps(factory, areaId)?.SpeedLevelMax;
        var row = AreaRows.Level(areaId, level);
        if (belowCap && row == null)
            Log.Error($"找不到levelconfig id = {areaId} level = {level}");
        return Priced(belowCap ? row?.SpeedUpgradeSpend : null, out cost);
    }

    public static bool CanUpgradeSlot(FactoryData factory, int areaId, out double cost)
    {
        int count = factory.MachineDatas[areaId].slots.Count;
        bool belowCap = count < Caps(factory, areaId)?.SlotLevelMax;
        return Priced(belowCap ? AreaRows.Level(areaId, count)?.SlotUpgradeSpend : null, out cost);
    }

    public static void UpgradeIncome(FactoryData factory, int areaId)
    {
        if (CanUpgradeIncome(factory, areaId, out double cost))
            Buy(factory, areaId, cost, UpdateAreaType.upgrade, old => old with { incomeLevel = old.incomeLevel + 1 });
    }

    public static void UpgradeSpeed(FactoryData factory, int areaId)
    {
        if (CanUpgradeSpeed(factory, areaId, out double cost))
            Buy(factory, areaId, cost, UpdateAreaType.powerUp, old => old with { speedLevel = old.speedLevel + 1 });
    }

    public static void UpgradeSlot(FactoryData factory, int areaId)
    {
        if (CanUpgradeSlot(factory, areaId, out double cost))
            Buy(factory, areaId, cost, UpdateAreaType.addSlot, old => old with { slots = [.. old.slots, default] });
    }

    /// <summary>How far the three levels have come from the last rank's caps to this rank's, from 0 to 1.</summary>
    public static float RankFinishProgress(FactoryData factory, int areaId)
    {
        if (Caps(factory, areaId) is not { } caps)
            return 0;
        var last = AreaRows.Rank(areaId, caps.Rank - 1);
        var levels = factory.MachineDatas[areaId];
        int done = 0, whole = 0;
        Count(levels.incomeLevel, last?.IncomeLevelMax ?? 0, caps.IncomeLevelMax);
        Count(levels.speedLevel, last?.SpeedLevelMax ?? 0, caps.SpeedLevelMax);
        Count(levels.slots.Count, last?.SlotLevelMax ?? 0, caps.SlotLevelMax);
        return whole == 0 ? 1 : (float)done / whole;

        void Count(int level, int from, int to)
        {
            int way = Math.Max(0, to - from);
            done += Math.Clamp(level - from, 0, way);
            whole += way;
        }
    }

    /// <summary>The three reward texts of the current rank; null for an area that has no such rank.</summary>
    public static List<string>? GetRankProgressReward(FactoryData factory, int areaId)
    {
        if (Caps(factory, areaId) is not { } row)
            return null;
        // A rank that has been completed once before does not raise the home level again.
        long highest = HighestRankEver(areaId);
        bool completedBefore = highest > row.Rank
            || (highest == row.Rank && SaveMgr.It.stats.Get($"area_{areaId}_rank_fl_rewarded") != 0);
        return [row.ProgressReward1, row.ProgressReward2, completedBefore ? row.ProgressReward2 : RewardOfFullRank];
    }

    /// <summary>The key in a rank record of a reward that has been paid. Steps count from 1.</summary>
    public static int RankRewardKey(int rank, int step) => rank * 1000 + step;

    /// <summary>Pays, in the next frame, each progress reward that is due and has not been paid.</summary>
    public static void CheckRankProgressReward(FactoryData factory, int areaId)
    {
        if (GetRankProgressReward(factory, areaId) is not { } rewards)
            return;
        float progress = RankFinishProgress(factory, areaId);
        var record = factory.RankDatas[areaId];
        record.rank_rewards ??= [];
        for (int step = 1; step <= rewards.Count && progress >= RankProgressSteps[step - 1]; step++)
        {
            int key = RankRewardKey(record.rank, step);
            if (record.rank_rewards.Contains(key))
                continue;
            GameApp.GetSystem<RewardSystem>().AddRewardInNextFrame(RewardSystem.Parse(rewards[step - 1]));
            record.rank_rewards.Add(key);
        }

        factory.RankDatas[areaId] = record;
    }

    /// <summary>The area of the lowest rank in which a level can be bought now; 0 when there is none.</summary>
    public static int GetTrainingByRankMin()
    {
        var factory = SaveMgr.It.mainFactory;
        return factory.RankDatas
            .Where(area => !area.Value.rank_upgrading && HasLevelToBuy(factory, area.Key))
            .OrderBy(area => area.Value.rank)
            .Select(area => area.Key)
            .FirstOrDefault();
    }

    private static bool HasLevelToBuy(FactoryData factory, int areaId) => CanUpgradeIncome(factory, areaId, out _)
        || CanUpgradeSpeed(factory, areaId, out _)
        || CanUpgradeSlot(factory, areaId, out _);

    private static BuildingRank? Caps(FactoryData factory, int areaId) => AreaRows.Rank(areaId, factory.RankOf(areaId));

    private static bool Priced(string? price, out double cost)
    {
        cost = price == null ? 0 : AreaRows.Coins(price);
        return price != null;
    }

    private static void Buy(FactoryData factory, int areaId, double cost, UpdateAreaType kind,
        Func<FactoryData.MachineData, FactoryData.MachineData> raise)
    {
        if (!CanPay(factory, cost))
            return;
        factory.Coin.Value -= cost;
        factory.MachineDatas[areaId] = raise(factory.MachineDatas[areaId]);
        CheckRankProgressReward(factory, areaId);
        Announce(areaId, kind);
    }
}
