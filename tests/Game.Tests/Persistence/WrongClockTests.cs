using System.Globalization;
using Kelvory.Game.Activities.DoubleIncome;
using Kelvory.Game.Activities.OrderEvent;
using Kelvory.Game.Activities.RandomBonus;
using Kelvory.Game.Activities.SignIn;
using Kelvory.Game.BaseMap.Orders;
using Kelvory.Game.BattleModes.Arena;
using Kelvory.Game.Managers.Exploration;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Persistence.Soundness;
using Kelvory.Game.Platform;
using Kelvory.Game.Platform.Payments;
using Kelvory.Game.Progression.Pass;
using Kelvory.Game.Progression.SevenDays;
using Kelvory.Game.Rewards.Effects;
using Kelvory.Game.Rewards.Mail;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop.Goods;
using Kelvory.Game.Shop.Vip;
using static Kelvory.Game.Persistence.Cells.SaveDataBase;

namespace Kelvory.Game.Tests.Persistence;

/// <summary>The computer's clock is wrong for one start, in which the player uses everything that takes time.</summary>
public class WrongClockTests : PlayTest
{
    private const int MonthlyPack = 5;

    /// <summary>The release save was left on the second day of a season.</summary>
    private static readonly DateTimeOffset Right = new(2027, 1, 5, 23, 0, 0, TimeSpan.Zero);

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    private static ArenaSystem Arena => GameApp.GetSystem<ArenaSystem>();

    private static IndentActiveSystem OrderEvent => GameApp.GetSystem<IndentActiveSystem>();

    private static VIPSystem Vip => GameApp.GetSystem<VIPSystem>();

    [Theory]
    [InlineData("2027-01-05T22:00Z")] // An hour back.
    [InlineData("2027-01-02T23:00Z")] // Three days back, before the season began.
    [InlineData("2026-12-15T23:00Z")] // Three weeks back.
    [InlineData("2026-01-01T00:00Z")] // The battery is empty.
    [InlineData("2001-01-01T00:00Z")]
    [InlineData("2027-01-15T23:00Z")]
    [InlineData("2027-01-26T23:00Z")] // When this day really comes, nothing is locked again.
    [InlineData("2028-01-05T23:00Z")]
    public void One_start_with_a_wrong_clock_loses_nothing_and_locks_nothing(string wrong)
    {
        var shown = DateTimeOffset.Parse(wrong, CultureInfo.InvariantCulture);
        Folder.Write(SaveHandler.FileName, File.ReadAllBytes(ReleasedSaveTests.Newest));
        StartAt(Right);
        Earn();
        string earned = Held();

        StartAt(shown);
        if (shown < Right)
            Assert.Equal(earned, Held());
        else
            Earn(); // To the game this was an absence.
        UseWhatTakesTime();
        string held = Held();

        StartAt(Right.AddMinutes(20));
        Assert.Equal(held, Held());

        StartAt(Right.AddMinutes(35));
        Assert.Equal(IndentCore.IndentState.Finished, IndentCore.CurrentState());
        Assert.Equal(RandomBuff.E_randombuff.none, Save.randomBuff_type);
        Assert.Equal(0, FreeJewelGoods.Cooldown);

        StartAt(Right.AddDays(1));
        Assert.True(Daily7DayCtrl.CheckNeedShow());
        Assert.Equal(0, Save.taskDailyProgressNum);
        Assert.Equal(1, SevenDayEvent.TodayIndex);

        // Ten days ahead, of which the game clock gives up its lead only now.
        StartAt(Right.AddDays(30 + 10));
        Assert.False(IsSoldOut());
        Assert.InRange(Arena.GetData().end_time - Game.Core.Time.Ticks, 1, 7 * 86400);
    }

    [Fact]
    public void Energy_that_grows_again_after_a_correction_during_play_goes_on_after_a_restart()
    {
        Folder.Write(SaveHandler.FileName, File.ReadAllBytes(ReleasedSaveTests.Newest));
        StartAt(Right.AddDays(20));
        SaveHandler.Save();
        Wall.AdjustTime(Right);
        Play(1, framesPerSecond: 5);
        long next = GameApp.GetSystem<ExplorationSystem>().NextEnargyTime();

        StartAt(Right.AddMinutes(1));
        Assert.Equal(next, GameApp.GetSystem<ExplorationSystem>().NextEnargyTime());
    }

    [Theory]
    [InlineData(40)]
    [InlineData(400)]
    public void A_clock_that_is_months_ahead_for_one_start_leaves_each_mail_its_days(int daysAhead)
    {
        Folder.Write(SaveHandler.FileName, File.ReadAllBytes(ReleasedSaveTests.Newest));
        StartAt(Right);
        GameApp.SendCommand(new Command_mail_send { mailId = 102, awardStr = "(2,100)" });
        // Whoever edits a save may give a mail any end.
        Save.mails.Add(new MailView.class_mail { id = 510, deleteDay = DateTime.MaxValue });
        foreach (int days in new[] { daysAhead, 0, 1 })
        {
            StartAt(Right.AddDays(days).AddHours(1));
            Assert.Equal(days == 1 ? 29 : 30, Save.mails.Single(mail => mail.id == 102).DaysLeft());
        }
    }

    [Theory]
    [InlineData("1960-05-01T00:00Z")]
    [InlineData("2040-05-01T00:00Z")]
    public void A_game_that_was_begun_in_any_year_is_valid(string shown)
    {
        StartAt(DateTimeOffset.Parse(shown, CultureInfo.InvariantCulture));
        StartAt(Right);
        Assert.Equal(Recovery.None, SaveHandler.Recovery);
    }

    private static bool IsSoldOut() => Services.Payments.PriceOf(ShopGoods.Row(MonthlyPack)).IsSoldOut;

    private static void Earn()
    {
        SaveHandler.Save();
        GameApp.SendCommand(new Command_passport_buy());
        GameApp.SendCommand(new Command_passport_buyExp { exp = 500 });
        Save.taskDailyProgressNum = Save.taskWeeklyProgressNum = 60;
        Arena.GetData().AddMyScore(50_000);
        Arena.Save();
        OrderEvent.AddMyScore(700);
        for (int i = 0; i < 7; i++)
            GameApp.SendCommand(new Command_adIncome2x_time_start());
    }

    private static void UseWhatTakesTime()
    {
        Save.Task7DayStartTime = default;
        SevenDayEvent.Start();
        IndentCore.BattleStart();
        Daily7DayCtrl.Claim();
        GameApp.SendCommand(new Command_adIncome2x_time_start());
        GameApp.SendCommand(new Command_randomBuff_seeAd_end { buff = RandomBuff.E_randombuff.add_speed });
        GameApp.SendCommand(new Command_mail_send { mailId = 102, awardStr = "(2,100)" });
        Vip.Begin();
        ShopGoods.Take(FreeJewelGoods.ShopId);
        ShopGoods.Take(FreeJewelGoods.ShopId);
        Assert.NotEqual(0, FreeJewelGoods.Cooldown);
        SaveMgr.It.mainFactory.Coin.Value = 1e300;
        Services.Payments = new Cashier(asks: false);
        Services.Payments.Buy(ShopGoods.Row(MonthlyPack), static () => { });
        Assert.True(IsSoldOut());
    }

    /// <summary>What a wrong clock could take away.</summary>
    private static string Held() => string.Join('\n',
        $"pass {BattlePass.Season != null}, gold {Save.passport_buy_gold}, level {BattlePass.Info.Level}",
        $"points {Save.taskDailyProgressNum}, {Save.taskWeeklyProgressNum}",
        $"arena {Arena.GetMyData().score}, rank {Arena.MySort() + 1}",
        $"order event {OrderEvent.IsOpen}, {OrderEvent.GetMyScore()}",
        $"seven days {SevenDayEvent.TodayIndex}, {SevenDayEvent.SecondsLeft / 86400}",
        $"double income {DoubleIncomeRules.SecondsLeft > 3 * 3600}",
        $"membership {Vip.IsVip()}",
        $"mails {string.Join(' ', Save.mails.Select(mail => mail.id))}");

    private void StartAt(DateTimeOffset date)
    {
        if (Startup != null)
            Quit();
        Wall.AdjustTime(date);
        Boot();
        Play(6, framesPerSecond: 5);
    }
}
