using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;

namespace Kelvory.Game.Tests.Areas.Rules;

/// <summary>Base of the tests of the rules: one camp has rows with round numbers, whatever the balance says.</summary>
public abstract class CampTest : AreaTest
{
    protected const int Camp = 22;

    protected CampTest()
    {
        var tables = TableManager.It.table = TableManager.Read();
        tables.BuildingBaseDataByID[Camp] = Base;
        tables.BuildingRank.RemoveAll(row => row.ID == Camp);
        tables.BuildingRank.AddRange(FirstRank, Rank(2, 10, 10, 5), Rank(3, 10, 10, 5));
        tables.BuildingLevel.RemoveAll(row => row.ID == Camp);
        tables.BuildingLevel.AddRange(Enumerable.Range(1, 10).Select(level => new BuildingLevel
        {
            ID = Camp,
            Level = level,
            Income = $"{12 * level}",
            Speed = 6f / level,
            IncomeUpgradeSpend = $"{10 * level}",
            SpeedUpgradeSpend = $"{20 * level}",
            SlotUpgradeSpend = $"{30 * level}",
        }));
    }

    protected BuildingBaseData Base { get; } =
        new() { ID = Camp, NeedSpendCoin = "500", NeedSpendTime = 30, QueueCapacity = 4, InitialCapacityLevel = 3 };

    protected BuildingRank FirstRank { get; } = Rank(1, 5, 5, 3);

    private static BuildingRank Rank(int rank, int income, int speed, int slots) => new()
    {
        ID = Camp,
        Rank = rank,
        IncomeLevelMax = income,
        SpeedLevelMax = speed,
        SlotLevelMax = slots,
        NeedSpendCoin = "1000",
        NeedRankCoin = 10,
        NeedSpendTime = 601,
        ProgressReward1 = $"({Const.JewelID},{rank})",
        ProgressReward2 = $"({Const.TimeCardID},{rank})",
    };
}
