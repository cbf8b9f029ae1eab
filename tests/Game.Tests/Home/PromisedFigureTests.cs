/*
 * Boots a new game or a rich saved one and runs a table of comparisons in that single session.
 * Each comparison returns a figure taken from the screen and the value that the game then really
 * produced, and the test collects every pair that differs too much. Because the comparisons share
 * boosts, coins and windows, the screen is cleared before each, and those that depend on a boost
 * set or reset it themselves. FiguresIn turns label text into numbers, and Look opens a window and
 * waits until it can be read.
 */
using System.Text.RegularExpressions;
using Kelvory.Engine.Text;
using Kelvory.Game.Activities.DoubleIncome;
using Kelvory.Game.Activities.RandomBonus;
using Kelvory.Game.Areas.Panels;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Battle;
using Kelvory.Game.Battle.Commands;
using Kelvory.Game.BattleModes.Campaign;
using Kelvory.Game.Config;
using Kelvory.Game.Core;
using Kelvory.Game.Home;
using Kelvory.Game.Home.Levels;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Effects;
using Kelvory.Game.Rewards.Online;
using Kelvory.Game.Shell;
using Kelvory.Game.Tests.BattleModes;
using Kelvory.Game.Tests.Persistence;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Panels;
using static Kelvory.Game.Persistence.Cells.SaveDataBase;

namespace Kelvory.Game.Tests.Home;

/// <summary>Reads figures from the screen, lets what they promise happen, and compares.</summary>
public partial class PromisedFigureTests : BattleModeTest
{
    private const int PackWithCoins = 1204;
    /// <summary>
    /// Has to agree with the contents of the pack above, as the expected sum is this many minutes
    /// of income.
    /// </summary>
    private const int MinutesInPack = 240;

    /// <summary>
    /// Takes a number with its suffix, such as 1.20K, but no sign: both +300 and -100 are read as
    /// positive.
    /// </summary>
    [GeneratedRegex(@"\d[\d.]*[A-Z]{0,2}")]
    private static partial Regex Figure { get; }

    private static RewardSystem Rewards => GameApp.GetSystem<RewardSystem>();

    private static EffectSystem Boosts => GameApp.GetSystem<EffectSystem>();

    private static StatusBar_dynamic Bar => UI.statusBar.Object.Get<StatusBar_dynamic>()!;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_the_screen_promises_is_what_happens(bool isRich)
    {
        if (isRich)
        {
            // The clock and the save file must be in place before Boot reads them.
            Wall.SetUtcNow(new DateTimeOffset(2027, 1, 6, 12, 0, 0, TimeSpan.Zero));
            Folder.Write(SaveHandler.FileName, File.ReadAllBytes(ReleasedSaveTests.Newest));
        }

        Boot();
        (int HomeLevel, string Figure, Func<(double Promised, double Happened)> Compare)[] figures =
        [
            (1, "the factor of the double income", DoubleIncome),
            (1, "the factor of the extra income beside the double income", ExtraIncome),
            (7, "the income while training is faster", FasterTraining),
            (1, "the gain of an income level", () => LevelGain(isRich ? 131 : 21)),
            (1, "the coins in a mailed pack", MailedCoins),
            (1, "the hero coins that have landed", FlyingCoins),
            (1, "the sum in a gift that was taken", TakenGift),
            (1, "the home level of the next unlock", NextUnlock),
            (1, "the battle power", BattlePower),
        ];
        // Gathers all differences, so one wrong figure does not hide the others.
        List<string> broken = [];
        // The filter is lazy, so the home level is read anew before each row.
        foreach (var (_, figure, compare) in figures.Where(row => row.HomeLevel <= Base.FactoryLevel.Value))
        {
            ClearScreen();
            var (promised, happened) = compare();
            // Allows 1 or one percent, whichever is more. Factors are therefore returned times
            // 100: unscaled, x2 and x3 would count as equal, while 200 and 300 do not.
            if (Math.Abs(promised - happened) > Math.Max(1, happened / 100))
                broken.Add($"{figure}: {promised} is shown, but it is {happened}");
        }

        Assert.True(broken is [], string.Join("; ", broken));
    }

    /// <summary>
    /// Tags are removed first, since their sizes and colours contain digits that would be read as
    /// figures.
    /// </summary>
    private static double[] FiguresIn(Label label) =>
        [.. Figure.Matches(RichText.Strip(label.Text)).Select(match => NumberSuffix.Parse(match.Value))];

    private T Look<T>()
        where T : UIPanelModule
    {
        var window = UI.Open<T>()!;
        Settle();
        return window;
    }

    private (double Promised, double Happened) DoubleIncome()
    {
        // Ends a running boost so that the income before is the plain one.
        Boosts.AD_DoubleIncome_end();
        double before = IncomeUtil.current_income;
        var window = Look<ADIncomex2>();
        GameApp.SendCommand(new Command_adIncome2x_time_start());
        return (100 * FiguresIn(window.time_txt_0)[0], 100 * IncomeUtil.current_income / before);
    }

    private (double Promised, double Happened) ExtraIncome()
    {
        // The double income is already part of the income before, so the factor is what the extra
        // buff adds on top of it.
        Boosts.AD_DoubleIncome_start();
        double before = IncomeUtil.current_income;
        var offer = Look<RandomBuffPanel>();
        offer.SetData(RandomBuff.E_randombuff.add_income_percent, 0);
        GameApp.SendCommand(new Command_randomBuff_seeAd_end { buff = RandomBuff.E_randombuff.add_income_percent });
        double factor = IncomeUtil.current_income / before;
        // The factor is worked out before this reset, which keeps the buff from later comparisons.
        Boosts.ResetRandomReward();
        return (100 * FiguresIn(offer.list0.value_txt)[0], 100 * factor);
    }

    private (double Promised, double Happened) FasterTraining()
    {
        // Until people are everywhere.
        Play(60, framesPerSecond: 10);
        var offer = Look<RandomBuffPanel>();
        offer.SetData(RandomBuff.E_randombuff.add_speed, 0);
        double[] range = FiguresIn(offer.readme_txt);
        GameApp.SendCommand(new Command_randomBuff_seeAd_end { buff = RandomBuff.E_randombuff.add_speed });
        // The balance is read only after the buff has begun, and the play time is exactly what is
        // left of it, so the average covers boosted minutes alone.
        double before = Base.Coin.Value, minutes = RandomOffers.SecondsLeft / 60d;
        Play(60 * minutes, framesPerSecond: 10);
        double perMinute = (Base.Coin.Value - before) / minutes;
        // The offer promises a range. A result inside it is compared with itself, one outside with
        // the nearer end: 250 against 100 to 200 gives 200 and fails.
        return (Math.Clamp(perMinute, range[0], range[1]), perMinute);
    }

    private (double Promised, double Happened) LevelGain(int camp)
    {
        var panel = Look<MachineAreaContent>();
        panel.SetData(camp);
        // While the panel is open.
        Boosts.RandomRaward_doubleIncome_start(1);
        // Enough for any upgrade, so the click cannot fail for lack of coins.
        Base.Coin.Value = 1e15;
        // Read after the boost began and before the click, so a panel that did not follow the
        // boost would show too little.
        double promised = FiguresIn(panel.incomeContent.nextStageAddT)[0];
        double before = TrainingUtil.GetIncomeOnce(Base, camp, calc_boost: true);
        Click(panel.incomeContent.btnFuncUpgrade);
        return (promised, TrainingUtil.GetIncomeOnce(Base, camp, calc_boost: true) - before);
    }

    /// <summary>The income grows between the sending and the claim.</summary>
    private (double Promised, double Happened) MailedCoins()
    {
        // The pack is sent at the lower income and the boost starts afterwards, so a sum fixed at
        // sending would come out too small.
        Boosts.ResetRandomReward();
        GameApp.SendCommand(new Command_pay_buyItemById { goodId = PackWithCoins, isBuDan_buy = true });
        Boosts.RandomRaward_doubleIncome_start(1);
        Play(2);
        return (MinutesInPack * RewardSystem.perMinIncoming, Save.mails[0].Collect().Sum(reward => reward.BigCount));
    }

    private (double Promised, double Happened) FlyingCoins()
    {
        int before = Held(Const.ManagerCoinID);
        // The reward is larger than the whole holding by 500, so a counter that added it before
        // the coins land would be far outside the tolerance.
        UI.ShowRewards(Rewards.AddReward(Const.ManagerCoinID, before + 500));
        Play(1);
        UI.Close<RewardResultContent>();
        Play(1);
        return (Bar.GetItemUI(Const.ManagerCoinKey)!.number.Shown, before);
    }

    private (double Promised, double Happened) TakenGift()
    {
        SaveMgr.It.dailyStats.Add("online_time", 1000);
        double paid = GameApp.GetSystem<OnlineRewardSystem>().Claim(afterAdvert: false)![0].BigCount;
        // Doubled after the claim: the gift must go on showing what was paid and not what it would
        // be worth now.
        RewardSystem.perMinIncoming *= 2;
        var gift = Look<OnlineRewardContent>().itemUIs.Shown.First().item;
        // A taken gift that shows no figure promises nothing and passes.
        return (gift.Object.AllBelow<Label>(hidden: false).SelectMany(FiguresIn).FirstOrDefault(paid), paid);
    }

    private (double Promised, double Happened) NextUnlock()
    {
        var unlocks = Look<HomeLevelDetailContent>().unlockInfoClass;
        int next = Base.FactoryLevel.Value + 1;
        // When no unlock is announced there is nothing to compare, and the next level stands in
        // for it.
        double promised = unlocks.Object.Active ? FiguresIn(unlocks.titleT)[0] : next;
        // Any level from the next one upwards is right. A level long reached fails: with 8 as the
        // next, a shown 5 is compared with 8.
        return (promised, Math.Max(promised, next));
    }

    /// <summary>With more heroes than open slots.</summary>
    private (double Promised, double Happened) BattlePower()
    {
        for (int card = 1101; card <= 1105; card++)
            Rewards.AddReward(card, 1);
        // Removes the reward windows so that the counter belongs to the home screen again.
        ClearScreen();
        var counter = Bar.GetItemUI("BattleForce")!;
        GameApp.SendCommand(new Command_battle_enterBattle { map = Stages.Next! });
        // Read before the battle view is awaited, while the counter still shows the home screen's
        // figure.
        double promised = counter.number.Shown;
        Await<BattleView>();
        return (promised, GameApp.GetSystem<FightSystem>().GetAllOnlinePower());
    }
}
