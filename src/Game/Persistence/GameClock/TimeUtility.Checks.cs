using System.Globalization;
using Kelvory.Game.Activities.DoubleIncome;
using Kelvory.Game.Activities.RandomBonus;
using Kelvory.Game.Areas;
using Kelvory.Game.Home.Popups;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Rewards.Effects;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Rewards.Mail;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Ads;
using Kelvory.Game.Shop.Vip;
using static Kelvory.Game.Activities.RandomBonus.RandomBuff;

namespace Kelvory.Game.Persistence.GameClock;

// What happens as time passes. Each check stores what it has acted on, so running it again does nothing.
public sealed partial class TimeUtility
{
    /// <summary>What the window on top was drawn for.</summary>
    private readonly Shown<(long Day, int Season, float DoubleIncome, E_randombuff Bonus, bool IsVip, bool IsExplorer)>
        shownTurn = new();

    /// <summary>Raised once for each new day, after the counters of the day and the week are reset.</summary>
    public event Action? DayPassed;

    /// <summary>An advert that was begun before midnight pays what was due then, so the day turns after it.</summary>
    internal static bool IsDayHeld => GameApp.InitOver && (SDK_Ads.It.IsShowing || SDK_Ads.It.IsPaying);

    private static TaskSystem Tasks => GameApp.GetSystem<TaskSystem>();

    /// <summary>Subscribes to <see cref="DayPassed"/> until the life ends.</summary>
    public void ListenToDayPassed(Action act, Life life) =>
        life.Listen(one => DayPassed += one, one => DayPassed -= one, act);

    /// <summary>Checks the season of the pass against the clock.</summary>
    public void CheckAnyCanRunByTimeReach() => Tasks.CheckAnyCanRun();

    // The year 1 begins on a Monday.
    private static bool IsSameWeekFromMonday(long one, long other) => Time.Day(one) / 7 == Time.Day(other) / 7;

    private void StartLoops()
    {
        Repeat(.2, CheckWeek, CheckDay, () => IdleIncome.Accrue(Save, currentTime), EndDoubleIncome, EndRandomBonus,
            ShowTurn).Forget();
        Repeat(5, static () => GameApp.GetUtility<UnlockUtility>().CheckEvery5Seconds(), CheckSeason).Forget();
    }

    /// <summary>A check that fails is logged once; the clock and the other checks go on.</summary>
    private async Task Repeat(double seconds, params Action[] checks)
    {
        var failed = new HashSet<Action>();
        while (true)
        {
            Advance();
            for (int i = 0; i < checks.Length && !CloudSave.IsDownloading; i++)
            {
                try
                {
                    checks[i]();
                }
                catch (Exception failure)
                {
                    if (failed.Add(checks[i]))
                        Failures.Report(failure, nameof(TimeUtility));
                }
            }

            await Wait.Seconds(seconds);
        }
    }

    private void CheckDay()
    {
        if (IsDayHeld)
            return;
        var save = Save;
        bool isFirst = save.lastLoginDay == -1;
        bool isNew = TimeMark.TryTurn(ref save.dayBegunAt, currentTime, Time.IsCommonDay);
        save.lastLoginDay = Time.TickToDateTime(currentTime).Day;
        if (isFirst)
            save.task_history_loginNum = 1;
        else if (isNew)
            PassDay();
    }

    private void PassDay()
    {
        var save = Save;
        Failures.Catch(SaveMgr.It.dailyStats.Check);
        Failures.Catch(SaveMgr.It.weeklyStats.Check);
        save.battle_idle_2hour_times = 0;
        save.ADIncomex2_seeAdtimes = 0;
        save.ADIncomex2_getBox = false;
        save.PopChainePackage1 = save.PopChainePackage2 = save.PopLevelGiftAfterBattleFail = false;
        save.task_history_loginNum++;
        // The day turns only once, so a step that throws must not prevent the later ones.
        Failures.Catch(static () => Tasks.ResetTaskByKind(TaskSystem.E_taskKind.daily));
        Failures.Catch(save.ResetDailyTask);
        Failures.Catch(Tasks.CheckNeedResetTask7Day);
        Failures.Catch(CheckAnyCanRunByTimeReach);
        Failures.Catch(static () => GameApp.SendCommand(new Command_mail_check_timePass()));
        save.passport_alter_index = 0;
        save.randomBuff_addMoneyTimes = 0;
        Failures.Raise(DayPassed);
    }

    private void CheckWeek()
    {
        var save = Save;
        bool isFirst = save.lastLoginWeek == -1;
        bool isNew = TimeMark.TryTurn(ref save.weekBegunAt, currentTime, IsSameWeekFromMonday);
        // The ISO number stays the same through the week of New Year; the calendar's own changes in the middle of it.
        save.lastLoginWeek = ISOWeek.GetWeekOfYear(Time.TickToDateTime(currentTime));
        if (isNew && !isFirst)
            save.ResetWeeklyTask();
    }

    /// <summary>Seasons turn at midnight in UTC, at any hour of the player's day.</summary>
    private void CheckSeason()
    {
        if (GameApp.InitOver)
            CheckAnyCanRunByTimeReach();
    }

    // A boost from the time when the computer's clock was ahead is cut to the longest that it can be.
    private void EndDoubleIncome()
    {
        if (FactoryBoost.It.ADIncomeRate.Value == 0)
            return;
        Save.ADIncomex2EndTime = Math.Min(Save.ADIncomex2EndTime, currentTime + DoubleIncomeRules.Rule.MaxTime);
        if (currentTime < Save.ADIncomex2EndTime)
            return;
        GameApp.SendCommand(new Command_adIncome2x_time_end());
        GameApp.SendCommand(new Command_appendToast_afterAd2TimeEnd());
    }

    private void EndRandomBonus()
    {
        var save = Save;
        if (save.randomBuff_type == E_randombuff.none)
            return;
        save.randomBuffEndTime = Math.Min(save.randomBuffEndTime, currentTime + RandomOffers.LongestBonus);
        if (currentTime < save.randomBuffEndTime)
            return;
        save.randomBuff_type = E_randombuff.none;
        Log.Info("时间到了，清除BUFF");
        GameApp.GetSystem<EffectSystem>().ResetRandomReward();
    }

    /// <summary>
    /// Draws the window on top again when the day, a season, a boost or a membership has turned. It may offer or
    /// promise what no longer holds. Those below are drawn when they come to the top.
    /// </summary>
    private void ShowTurn()
    {
        if (!GameApp.InitOver)
            return;
        var save = Save;
        bool isVip = GameApp.GetSystem<VIPSystem>().IsInIncome;
        bool isExplorer = GameApp.GetSystem<ExplorationVIPSystem>().IsVip();
        if (shownTurn.Changes((save.dayBegunAt, save.passport_run_id, FactoryBoost.It.ADIncomeRate.Value,
            save.randomBuff_type, isVip, isExplorer)))
        {
            UIPanelStack.It.RefreshStackTopPanel();
        }
    }
}
