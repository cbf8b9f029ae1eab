/*
 * Builds the offers that IndentCore stores and shows; nothing is saved here. Draw settles the
 * quality first, because it selects the table columns for troops and pay, then adds the
 * requirements and the rewards. ForLesson makes the simpler offers of the tutorial. Troops scale
 * with the room in the barracks and coins with the present income, so one row gives different
 * offers as the base grows.
 */
using Kelvory.Game.Activities.OrderEvent;
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using static Kelvory.Game.BaseMap.Orders.IndentCore;
using RewardData = Kelvory.Game.Rewards.RewardSystem.RewardData;
using SoldierType = Kelvory.Game.Areas.SoldierType;

namespace Kelvory.Game.BaseMap.Orders;

/// <summary>Makes offers from one row of the expedition table: what they ask for, and what they pay.</summary>
internal sealed class OfferMaker(FactoryData factory, ExpeditionData row)
{
    private const int TextVariants = 9;

    /// <summary>Of Easy, Normal and Diff. Only the chest offer is ever Diff.</summary>
    private static readonly int[] QualityWeights = [55, 30, 0];

    /// <summary>For each line, the parameters with the home levels from which tiers 2, 3 and 4 are asked for.</summary>
    private static readonly Dictionary<SoldierType, string[]> TierLevels = new()
    {
        [SoldierType.Warrior] = ["订单目标替换为中级战士所需家园等级", "订单目标替换为高级战士所需家园等级", "订单目标替换为终级战士所需家园等级"],
        [SoldierType.Shooter] = ["订单目标替换为中级射手所需家园等级", "订单目标替换为高级射手所需家园等级", "订单目标替换为终级射手所需家园等级"],
        [SoldierType.Knight] = ["订单目标替换为中级盾兵所需家园等级", "订单目标替换为高级盾兵所需家园等级", "订单目标替换为终极盾兵所需家园等级"],
    };

    /// <summary>
    /// The order matters twice: Draw matches these positions to those in TargetQuantityWeight, and
    /// ForLesson takes the first two.
    /// </summary>
    private static readonly SoldierType[] Lines = [SoldierType.Warrior, SoldierType.Shooter, SoldierType.Knight];

    private double IncomePerMinute => IncomeUtil.GetAllMachineIncome_PerMin(factory, calc_boost: true);

    /// <summary>
    /// FindLastIndex gives -1 while no level is reached, and -1 + 2 is tier 1. Reaching only the
    /// first level gives 0 + 2 = 2, reaching the third gives 4. A line without an entry stays at
    /// tier 1.
    /// </summary>
    public static int TierAt(int homeLevel, SoldierType line) => TierLevels.TryGetValue(line, out string[]? keys)
        ? Array.FindLastIndex(keys, key => homeLevel >= Const.GetIntFromParamater(key)) + 2
        : 1;

    /// <summary>Draws an offer. A chest offer is hard, pays golden keys and costs an advert.</summary>
    public Indent Draw(bool isChest)
    {
        // The drawn index is added to Easy, so 0 gives Easy and 1 gives Normal. QualityWeights
        // must therefore keep the order of the enum.
        var quality = isChest ? IndentQuality.Diff : IndentQuality.Easy + RandomUtil.RandomIndex(QualityWeights);
        var offer = NewOffer(quality);
        (offer.indentID, offer.useAd) = (row.FactoryLevel, isChest);
        // A weight only switches its line on or off here: 1 and 50 have the same effect. A missing
        // weight counts as 0 and leaves the line out.
        foreach (var line in Lines.Where((_, i) => row.TargetQuantityWeight.ElementAtOrDefault(i) > 0))
        {
            int tier = TierAt(factory.FactoryLevel.Value, line);
            // The percentage is drawn anew for each line, so the lines of one offer can differ.
            // The minimum of 1 matters because Soldiers rounds down, and a requirement of 0 would
            // count as delivered from the start.
            offer.requires.Add(Require(line, tier, Math.Max(1, Soldiers(line, TroopPercent(quality)))));
        }

        // A reward is dropped only when both amounts are 0; one that has its amount in either
        // field stays.
        offer.rewards.AddRange(Rewards(quality, isChest).Where(reward => reward is not { Count: 0, BigCount: 0 }));
        return offer;
    }

    /// <summary>An offer of the tutorial, for soldiers of the first tier and a minute's income.</summary>
    public Indent ForLesson(int lesson, IndentQuality quality)
    {
        var offer = NewOffer(quality);
        if (lesson == 1)
        {
            offer.requires.Add(Require(SoldierType.Warrior, 1, 1));
        }
        else
        {
            // Drawn once, so both lines get the same percentage, unlike in Draw.
            int percent = TroopPercent(quality);
            offer.requires.AddRange(Lines[..2].Select(line => Require(line, 1, Soldiers(line, percent))));
        }

        offer.rewards.Add(RewardSystem.Coins(IncomePerMinute));
        // The golden key depends on the jewels: a row without jewels gives neither.
        if (quality == IndentQuality.Diff && row.JewelCount > 0)
            offer.rewards.AddRange(new(Const.GoldenKey, 1), new(Const.JewelID, row.JewelCount));
        return offer;
    }

    /// <summary>
    /// The upper bound of Chance.Range is exclusive, so the + 1 makes the keys end in 1 to 9. Title
    /// and description are drawn apart and need not share a number.
    /// </summary>
    private static Indent NewOffer(IndentQuality quality) => new()
    {
        diff = quality,
        indentNameKey = $"随机任务标题{Chance.Range(1, TextVariants + 1)}",
        indentDescKey = $"随机任务描述{Chance.Range(1, TextVariants + 1)}",
    };

    private static IndentRequire Require(SoldierType line, int tier, int count) =>
        new() { require_product_type = line, require_level = tier, require_num = count };

    private static bool IsOpen(E_unlock feature) => GameApp.GetUtility<UnlockUtility>().CheckForceOpen(feature);

    private static int Count(string description) => new ConfigUtil.IntDesc(description);

    /// <summary>Draws from the one of three columns that belongs to the quality.</summary>
    private static int Count(IndentQuality quality, params ReadOnlySpan<string> columns) =>
        Count(columns[quality - IndentQuality.Easy]);

    /// <summary>
    /// Selects TroopNumber1, 2 or 3 for Easy, Normal or Diff. The quality None would give the index
    /// -1 and throw.
    /// </summary>
    private int TroopPercent(IndentQuality quality) =>
        Count(quality, row.TroopNumber1, row.TroopNumber2, row.TroopNumber3);

    private int Soldiers(SoldierType line, int percent)
    {
        var barracks = AreaRows.Barracks(factory.FactoryLevel.Value);
        int room = line switch
        {
            SoldierType.Warrior => barracks.WarriorMax,
            SoldierType.Shooter => barracks.ShooterMax,
            _ => barracks.KnightMax,
        };
        // The cast cuts off the fraction: 25 percent of a room of 30 is 7.5 and gives 7 soldiers.
        return (int)(percent * .01f * room);
    }

    /// <summary>
    /// Runs lazily, while Draw adds the results, and the order of the yields is the order of the
    /// rewards in the offer. Going through it a second time would draw other amounts.
    /// </summary>
    private IEnumerable<RewardData> Rewards(IndentQuality quality, bool isChest)
    {
        yield return Coins(quality);
        if (SecondCurrency(quality) is { } second)
            yield return second;
        if (quality == IndentQuality.Normal && IsOpen(E_unlock.订单_刷出钥匙) && Chance.Range(0, 100) <= row.Key1Radio)
            yield return new(Const.SilverKey, Count(row.Key1Count));
        if (isChest)
            yield return new(Const.GoldenKey, Count(row.Key2Count));
        if (quality == IndentQuality.Diff && row.JewelCount > 0)
            yield return new(Const.JewelID, row.JewelCount);
        if (GameApp.GetSystem<IndentActiveSystem>().IsOpen)
        {
            int score = Count(
                quality, row.ActiveScoreCoefficient1, row.ActiveScoreCoefficient2, row.ActiveScoreCoefficient3);
            yield return new(IndentActiveSystem.ScoreItemID, score);
        }
    }

    private RewardData Coins(IndentQuality quality)
    {
        double income = IncomePerMinute;
        // This check and the next one only log; the offer is still made, with a coin amount of 0.
        if (income == 0)
            Log.Error("工厂收益为0 错误!!!");
        int percent = Count(quality, row.MoneyCoefficient1, row.MoneyCoefficient2, row.MoneyCoefficient3);
        if (percent == 0)
            Log.Error("订单金币奖励配置为0 错误!!!");
        // A percentage of 100 stands for one minute's income. With 200 a minute, 150 percent and a
        // boost of 0.2, the order pays 200 * 1.5 * 1.2 = 360.
        return RewardSystem.Coins(income * (percent * .01) * (1 + FactoryBoost.It.IndentIncomeIncrease));
    }

    /// <summary>Ore or hero rank coins, whichever the player can use; null while he can use neither.</summary>
    private RewardData? SecondCurrency(IndentQuality quality)
    {
        bool ore = IsOpen(E_unlock.时代地标), rankCoins = IsOpen(E_unlock.订单_产升星币);
        // With both features open an even draw decides; with only ore open no draw is made. Past
        // this line, rank coins are either the choice or still locked.
        if (ore && (!rankCoins || Chance.Range(0, 2) == 1))
            return new(Const.MineID, Count(quality, row.MineCoefficient1, row.MineCoefficient2, row.MineCoefficient3));
        if (!rankCoins)
            return null;
        int count = Count(
            quality, row.ManagerialCurrencyCoefficient1, row.ManagerialCurrencyCoefficient2,
            row.ManagerialCurrencyCoefficient3);
        float factor = 1 + FactoryBoost.It.IndentInstructorRankCoinIncrease;
        // Rounds up, so a fraction from the boost counts as a whole coin: 5 coins at a factor of
        // 1.25 are 6.25 and give 7.
        return new(Const.ManagerRankCoinID, (int)MathF.Ceiling(factor * count));
    }
}
