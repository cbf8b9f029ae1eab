using Kelvory.Game.Persistence.Records;

namespace Kelvory.Game.Areas.Rules;

// Records that a damaged game has lost, and levels that the tables do not have any more.
public static partial class TrainingUtil
{
    /// <summary>
    /// Gives the built areas back the slots and lines that they began with, and lowers levels that have no row.
    /// </summary>
    public static void Repair(FactoryData factory)
    {
        foreach (int area in factory.RankDatas.Value.Keys.Where(area => factory.RankOf(area) > 0).ToList())
        {
            // A lost record reads as one slot, and the tables have no price for the others of the first ones.
            bool isLost = factory.MachineDatas[area].slots.Count == 1 && AreaRows.Base(area)?.InitialCapacityLevel > 1;
            Furnish(factory, area, isLost);

            var levels = factory.MachineDatas[area];
            int income = LastKnown(area, levels.incomeLevel), speed = LastKnown(area, levels.speedLevel);
            if ((income, speed) != (levels.incomeLevel, levels.speedLevel))
                factory.MachineDatas[area] = levels with { incomeLevel = income, speedLevel = speed };
        }
    }

    private static int LastKnown(int areaId, int level)
    {
        while (level > 1 && AreaRows.Level(areaId, level) == null)
            level--;
        return level;
    }
}
