using System.Globalization;
using Kelvory.Engine.Time;
using Kelvory.Game.Activities.RandomBonus;
using Kelvory.Game.Areas;
using Kelvory.Game.Config;
using Kelvory.Game.Core;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tasks.Windows;
using Kelvory.Game.Shell;
using static Kelvory.Game.Persistence.Cells.SaveDataBase;

namespace Kelvory.Game.Tests.Persistence;

public class GameClockTests : SavedGameTest
{
    private const int Hour = 3600;

    public GameClockTests() =>
        Wall.SetLocalTimeZone(TimeZoneInfo.CreateCustomTimeZone("East", TimeSpan.FromHours(8), "East", "East"));

    [Theory]
    [InlineData("2026-03-04")]
    [InlineData("2029-12-26")] // New Year falls on a Tuesday.
    public void In_a_week_of_play_every_reset_comes_once(string wednesday)
    {
        Wall.SetUtcNow(DateTimeOffset.Parse(wednesday + "T12:00Z", CultureInfo.InvariantCulture));
        StartPlaying();
        GameClock.syncInternetTime();
        var resets = new List<string>();
        for (int minute = 0; minute < 7 * 24 * 60; minute++)
        {
            Model.taskDailyProgressNum = Model.taskWeeklyProgressNum = 1;
            Model.randomBuff_addMoneyTimes = Model.battle_idle_2hour_times = Model.ADIncomex2_seeAdtimes = 1;
            Model.ADIncomex2_getBox = Model.PopLevelGiftAfterBattleFail = true;
            Model.PopChainePackage1 = Model.PopChainePackage2 = true;
            SaveMgr.It.dailyStats.Add("seen");
            SaveMgr.It.weeklyStats.Add("seen");
            Wall.Advance(TimeSpan.FromSeconds(54));
            Play(6, framesPerSecond: 4);
            Note("tasks", Model.taskDailyProgressNum);
            Note("adverts",
                Model.randomBuff_addMoneyTimes + Model.battle_idle_2hour_times + Model.ADIncomex2_seeAdtimes);
            bool[] offers = [Model.PopLevelGiftAfterBattleFail, Model.PopChainePackage1, Model.PopChainePackage2];
            Note("offers", offers.Append(Model.ADIncomex2_getBox).Count(isUsed => isUsed));
            Note("counters", SaveMgr.It.dailyStats.Get("seen"));
            Note("weekly tasks", Model.taskWeeklyProgressNum);
            Note("weekly counters", SaveMgr.It.weeklyStats.Get("seen"));
        }

        string[] days = ["Thu", "Fri", "Sat", "Sun", "Mon", "Tue", "Wed"];
        string[] daily = ["tasks", "adverts", "offers", "counters"];
        string[] expected =
        [
            .. days.SelectMany(day => daily.Select(what => $"{day} 00 {what}")),
            "Sun 00 weekly counters", "Mon 00 weekly tasks",
        ];
        Assert.Equal(expected.Order(), resets.Order());
        Assert.Equal(8, Model.task_history_loginNum);

        void Note(string what, long count)
        {
            if (count == 0)
                resets.Add($"{GameClock.GetRealTimeDate():ddd HH} {what}");
        }
    }

    [Theory]
    [InlineData(1, 0, false)]
    [InlineData(5, 1, false)]
    [InlineData(31 * 24, 1, true)] // The same day of the month.
    [InlineData(371 * 24, 1, true)] // The same week of the year.
    [InlineData(-3, 0, false)]
    public void Time_away_is_counted_and_turns_the_day_once(int hours, int newDays, bool newWeek)
    {
        StartPlaying();
        Model.taskWeeklyProgressNum = 9;
        SaveHandler.Save();
        Wall.AdjustTime(Wall.GetUtcNow().AddHours(hours));

        Start();
        Play(11);

        Assert.Equal(Math.Max(0, hours * Hour), GameClock.GetOfflineRealTime());
        Assert.Equal((1 + newDays, newWeek), (Model.task_history_loginNum, Model.taskWeeklyProgressNum == 0));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_clock_set_back_and_forth_gives_nothing_twice(bool whileClosed)
    {
        StartPlaying();
        Model.taskDailyProgressNum = Model.taskWeeklyProgressNum = 1;
        SaveMgr.It.dailyStats.Add("adverts");
        SaveMgr.It.weeklyStats.Add("packs");
        foreach (int days in new[] { -10, 10, -1, 1 })
            SetClock(TimeSpan.FromDays(days), whileClosed);

        Assert.Equal((1, 1, 1), (Model.taskDailyProgressNum, Model.taskWeeklyProgressNum, Model.task_history_loginNum));
        Assert.Equal((1, 1), (SaveMgr.It.dailyStats.Get("adverts"), SaveMgr.It.weeklyStats.Get("packs")));
        Assert.InRange(GameClock.GetOfflineRealTime(), 0, 30);
    }

    [Fact]
    public void A_clock_that_was_years_ahead_locks_nobody_out()
    {
        StartPlaying();
        SetClock(TimeSpan.FromDays(3650), whileClosed: true);
        GameClock.SettleOfflineTime(GameClock.GetOfflineRealTime());
        Model.taskDailyProgressNum = 1;
        SaveMgr.It.dailyStats.Add("adverts");

        SetClock(TimeSpan.FromDays(-3650), whileClosed: true);
        Assert.Equal((1, 1, 0), Look());
        SetClock(TimeSpan.FromDays(1), whileClosed: true);
        Assert.Equal((0, 0, 24 * Hour), Look());

        static (int, long, long) Look() =>
            (Model.taskDailyProgressNum, SaveMgr.It.dailyStats.Get("adverts"), GameClock.GetOfflineRealTime());
    }

    /// <summary>The lead is that of the game clock over a device's clock, all in hours.</summary>
    [Theory]
    [InlineData(-2, 0, 2)] // It went back, and the game clock goes on.
    [InlineData(-2, 5, 5)] // It has been behind for longer: three hours have passed.
    [InlineData(-9, 5, 9)] // It went back once more.
    [InlineData(3, 5, 0)] // It is right again.
    [InlineData(-400, 0, 0)] // It was ahead before.
    [InlineData(-200_000, 0, 200_000)] // No year of this game.
    [InlineData(-200_000, 200_001, 200_001)]
    [InlineData(-2, 200_000, 2)]
    public void The_game_clock_goes_on_while_the_computers_is_behind(int ahead, int leadBefore, int lead)
    {
        long last = new DateTime(2027, 3, 1).Ticks / TimeSpan.TicksPerSecond;
        Assert.Equal(lead * Hour, TimeMark.LeadOver(last + ahead * Hour, last, leadBefore * Hour, canBeRight: true));
        // Nearly right is right, or a second too few would move the game clock on by the whole lead.
        Assert.Equal(1, TimeMark.LeadOver(last - 1, last, leadBefore * Hour, canBeRight: true));
    }

    [Theory]
    [InlineData(-30)]
    [InlineData(-3600)]
    [InlineData(-365 * 24 * 3600)]
    public void A_clock_that_is_corrected_during_play_stops_nothing(int seconds)
    {
        Wall.AdjustTime(Wall.GetUtcNow().AddYears(2));
        StartPlaying();
        Play(8);
        Wall.AdjustTime(Wall.GetUtcNow().AddSeconds(seconds));
        Play(1);
        long before = GameClock.currentTime;
        Play(8);
        Assert.InRange(GameClock.currentTime - before, 7, 9);
        Assert.True(GameClock.EnterGameTimeReach(5));
    }

    [Fact]
    public void Sleep_counts_as_away_and_being_minimised_does_not()
    {
        StartPlaying();
        int resyncs = 0;
        GameClock.Resyncing += _ => resyncs++;

        GameClock.OnApplicationPause(true);
        Wall.Advance(TimeSpan.FromMinutes(179));
        GameClock.OnApplicationPause(false);
        Assert.Equal((0, 0), (GameClock.GetOfflineRealTime(), resyncs));

        Wall.Advance(TimeSpan.FromHours(3));
        GameClock.OnApplicationSlept(TimeSpan.FromHours(3));
        Assert.Equal((3 * Hour, 1), (GameClock.GetOfflineRealTime(), resyncs));
        Assert.NotEqual(0, Model.leavelTime);

        GameClock.SettleOfflineTime(3 * Hour);
        SaveHandler.Save();
        Start();
        Assert.Equal(0, GameClock.GetOfflineRealTime());
    }

    [Theory]
    [InlineData("2026-03-04T11:55:00Z", 5)]
    [InlineData("2026-03-04T11:55:00.789Z", 5)]
    [InlineData("teatime", 0)]
    public void The_server_corrects_the_clock(string serverTime, int minutesAhead)
    {
        GameClock.syncInternetTime(serverTime);

        long stamp = Wall.GetUtcNow().Ticks / TimeSpan.TicksPerSecond - minutesAhead * 60;
        Assert.Equal(stamp + 8 * Hour, GameClock.currentTime);
        Assert.True(GameClock.CheckNowInStampRange(stamp, stamp));
        Assert.Equal(7, GameClock.GetLeftTimeByStamp(stamp + 7));
        if (minutesAhead == 0)
            ExpectError("time cannot be read");
    }

    [Theory]
    [InlineData(0, 59, 0, 0)]
    [InlineData(0, 119, 1, 60)]
    [InlineData(0, 100 * Hour, 480, 8 * Hour)]
    [InlineData(9 * Hour, 100 * Hour, 0, 9 * Hour)] // Credited beyond a cap that has shrunk since.
    public void Idle_income_pays_whole_minutes_up_to_the_cap(long credited, long now, int minutes, long creditedAfter)
    {
        var save = new SaveModel { battle_map_index = 3, battle_idle_incomeTime = credited };
        IdleIncome.Accrue(save, now);
        int rate = TableManager.It.table.MapStageDataByID[2].IdleInstructorCoin;
        Assert.Equal((minutes * rate, creditedAfter), (save.battle_idle_income, save.battle_idle_incomeTime));

        // A clock that steps back takes nothing away, and the counting goes on from there.
        IdleIncome.Accrue(save, creditedAfter - Hour);
        Assert.Equal((minutes * rate, creditedAfter - Hour), (save.battle_idle_income, save.battle_idle_incomeTime));
        IdleIncome.Accrue(save, creditedAfter - Hour + 60);
        Assert.Equal((minutes + (creditedAfter < 8 * Hour ? 1 : 0)) * rate, save.battle_idle_income);
    }

    [Fact]
    public void The_running_clock_allocates_nothing()
    {
        StartPlaying();
        Model.battle_map_index = 3;
        Play(6);
        long before = GC.GetAllocatedBytesForCurrentThread();
        Play(20);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void Boosts_end_on_time_and_a_failing_listener_stops_neither_the_day_nor_the_clock()
    {
        StartPlaying();
        Model.ADIncomex2EndTime = Model.randomBuffEndTime = GameClock.currentTime + 5 * Hour;
        Model.randomBuff_type = RandomBuff.E_randombuff.add_speed;
        Model.passport_alter_index = 2;
        EndLoading();
        EventManager.instance.AddListener<TaskDailyPanel.Event_progress_change>(
            _ => throw new InvalidOperationException("deaf"), Life.Game);

        Wall.Advance(TimeSpan.FromHours(4));
        Play(1);
        Assert.Equal((0, 1), (Model.passport_alter_index, FactoryBoost.It.ADIncomeRate.Value));
        ExpectError("deaf");

        Wall.Advance(TimeSpan.FromHours(1));
        Play(1);
        Assert.Equal((RandomBuff.E_randombuff.none, 0), (Model.randomBuff_type, FactoryBoost.It.ADIncomeRate.Value));
    }

    private void SetClock(TimeSpan by, bool whileClosed)
    {
        GameApp.SendCommand(new Command_save());
        SaveHandler.Save();
        Wall.AdjustTime(Wall.GetUtcNow() + by);
        if (whileClosed)
            Start();
        else if (by > TimeSpan.Zero)
            GameClock.OnApplicationSlept(by); // To the window, a clock that jumps ahead is a machine that slept.
        Play(6, framesPerSecond: 4);
    }
}
