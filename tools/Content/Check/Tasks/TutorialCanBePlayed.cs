using Kelvory.ContentTool.Tables;

namespace Kelvory.ContentTool.Check.Tasks;

/// <summary>The other tables hold what the tutorial has the player buy, win and claim.</summary>
public sealed class TutorialCanBePlayed : IRule
{
    private const int Office = 1;
    private const int FirstCamp = 21;
    private const int FirstHeroCard = 1101;

    public void Check(ContentSources content, Faults faults)
    {
        var tables = content.Tables;
        double price = Price(tables, Office, "Speed", 1) + Price(tables, FirstCamp, "Income", 9)
                       + Price(tables, FirstCamp, "Speed", 4);
        faults.Require(tables.Parameter("地图1初始金钱") >= price, "ParameterData",
            $"地图1初始金钱: the tutorial's three purchases cost {price}");
        string chest = tables.Find("ParameterData", "引导开商城宝箱获得经理币固定")?["ParameterValue"] ?? "";
        faults.Require(RewardEntry.All(chest).Exists(entry => entry.Item == FirstHeroCard), "ParameterData",
            "引导开商城宝箱获得经理币固定: the first chest must hold the first hero");

        // Each of these would open or close a window under the tutorial's finger.
        var rank = tables.Where("BuildingRank", "ID", FirstCamp).First();
        faults.Require(rank.Int("IncomeLevelMax") >= 12 && rank.Int("SpeedLevelMax") >= 6, rank,
            "the tutorial would complete this rank");
        var task = tables["TaskMainData"].First();
        faults.Require(task.Int("ItemID") is 1 or 2 && task.Int("DoubleRewardCollection") == 0, task,
            "the first task pays plain coins or jewels");
        var stage = tables["MapStageData"].First();
        faults.Require(stage["Award_rate"] == "", stage, "the first stage ends in the plain victory window");
    }

    private static double Price(SourceTables tables, int area, string kind, int level) =>
        tables.Where("BuildingLevel", "ID", area).ElementAt(level - 1).Number($"{kind}UpgradeSpend");
}
