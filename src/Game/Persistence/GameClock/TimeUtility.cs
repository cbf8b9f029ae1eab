using System.Globalization;
using System.Text.RegularExpressions;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Persistence.Requests;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Persistence.GameClock;

/// <summary>
/// The game clock: local wall time in whole seconds since the year 1, corrected by the server's time where there is
/// one. It seldom follows the device's clock back, see <see cref="TimeMark"/>. Every stored time of the game is a
/// value of it.
/// </summary>
public sealed partial class TimeUtility
{
    private static readonly TimeSpan ResyncAfter = TimeSpan.FromHours(3);

    private bool started;
    private long enterGameTime;
    private long localOffsetTime;
    private DateTime? pausedAt;
    private DateTime? timestamp;

    /// <summary>A synchronisation has begun, so that a loading bar can be shown. Its task never fails.</summary>
    public event Action<Task>? Resyncing;

    /// <summary>0 until the clock is started.</summary>
    public long currentTime { get; private set; }

    /// <summary>How far the device's clock is ahead of the server's.</summary>
    public TimeSpan timeOffset { get; private set; }

    private static DateTime DeviceNow => Clocks.Wall.GetLocalNow().DateTime;

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    /// <summary>Starts the clock from the device's time. Starting it again only sets the time.</summary>
    public Task<bool> syncInternetTime() => Start(TimeSpan.Zero);

    /// <summary>Starts the clock from the server's time; from the device's if that text cannot be read.</summary>
    public Task<bool> syncInternetTime(string timeStr) => Start(OffsetFrom(timeStr) ?? TimeSpan.Zero);

    public long GetNow() => currentTime;

    public DateTime GetRealTimeDate() => DeviceNow - timeOffset + TimeSpan.FromSeconds(Save.clockLead);

    /// <summary>How many midnights lie between the date and now.</summary>
    public int GetPassDays(DateTime date) => Math.Max(0, (GetRealTimeDate().Date - date.Date).Days);

    /// <param name="stamp">Seconds since the year 1 in UTC.</param>
    public long GetLeftTimeByStamp(long stamp) => Math.Max(0, stamp + localOffsetTime - currentTime);

    /// <summary>Whether now lies between two UTC stamps, both included.</summary>
    public bool CheckNowInStampRange(double minStamp, double maxStamp) =>
        minStamp <= currentTime - localOffsetTime && currentTime - localOffsetTime <= maxStamp;

    /// <summary>Whether more than this many seconds have passed since the clock was started.</summary>
    public bool EnterGameTimeReach(long seconds) => currentTime - enterGameTime > seconds;

    /// <summary>Returns the single stored date, whatever the key. It lasts for this run only.</summary>
    public DateTime ReadTimestamp(string key, DateTime defaultValue) => timestamp ?? defaultValue;

    /// <inheritdoc cref="ReadTimestamp"/>
    public void WriteTimestamp(string key, DateTime time) => timestamp = time;

    /// <summary>Records when the loaded game was left. The clock runs already, and goes on from there.</summary>
    public void SetLeaveGameTime(long time)
    {
        long before = currentTime;
        currentTime = Math.Max(time, Save.accountedUntil);
        Advance();
        enterGameTime += currentTime - before;
        CountAwaySince(time);
    }

    /// <summary>The seconds away that have not been paid yet. They stay in the save until they are settled.</summary>
    public long GetOfflineRealTime() => Save.unpaidOfflineTime;

    /// <summary>Subtracts seconds away that have been paid, or were too few to count.</summary>
    public void SettleOfflineTime(long seconds) => Save.unpaidOfflineTime = Math.Max(0, GetOfflineRealTime() - seconds);

    /// <summary>The game runs on while it is minimised, so none of that time counts as away.</summary>
    public void OnApplicationPause(bool paused)
    {
        if (!paused && DeviceNow - pausedAt is { } away)
            ComeBackAfter(away);
        pausedAt = paused ? DeviceNow : null;
    }

    /// <summary>The machine has slept: that time counts as away, like that of a closed game.</summary>
    public void OnApplicationSlept(TimeSpan length)
    {
        if (!started)
            return;
        Advance();
        CountAwaySince(currentTime - (long)length.TotalSeconds);
        Save.leavelTime = currentTime;
        ComeBackAfter(length);
    }

    /// <summary>Writes the current second into the model as the one at which the game was left.</summary>
    internal void NoteLeaveTime()
    {
        if (!started)
            return;
        Advance();
        Save.leavelTime = Save.accountedUntil = currentTime;
    }

    private static long SecondsOf(DateTime date) => date.Ticks / TimeSpan.TicksPerSecond;

    private static TimeSpan? OffsetFrom(string serverTime)
    {
        if (!DateTimeOffset.TryParseExact(
                Fraction().Replace(serverTime, "Z"), "yyyy-MM-dd'T'HH:mm:ss'Z'", CultureInfo.InvariantCulture,
                DateTimeStyles.AssumeUniversal, out var time) || time.Year is < 2000 or > 9000)
        {
            Log.Error("The server's time cannot be read.");
            return null;
        }

        var local = TimeZoneInfo.ConvertTime(time, Clocks.Wall.LocalTimeZone).DateTime;
        var offset = DeviceNow - local;
        Log.Info($"时区时间{local:yyyy-MM-dd HH:mm:ss}   偏差{offset}");
        return offset;
    }

    [GeneratedRegex(@"\.\d+Z$")]
    private static partial Regex Fraction();

    private Task<bool> Start(TimeSpan offset)
    {
        timeOffset = offset;
        Advance();
        if (!started)
        {
            started = true;
            enterGameTime = currentTime;
            localOffsetTime = (long)Clocks.Wall.LocalTimeZone.GetUtcOffset(GetRealTimeDate()).TotalSeconds;
            if (Save.registeDay == -1)
                (Save.registeDay, Save.registeTime) = (GetRealTimeDate().Day, currentTime);
            StartLoops();
        }

        return Task.FromResult(true);
    }

    private void Advance()
    {
        long before = currentTime;
        long device = SecondsOf(DeviceNow - timeOffset);
        if (device - currentTime > TimeMark.LongestSetBack)
            Save.longAbsenceBegunAt = currentTime;
        // A clock that goes far ahead looks like a long absence, and when it is right again, it shows a time after the
        // beginning of that. A game in its first day may have begun while the clock was ahead.
        bool canBeRight = Save.task_history_loginNum <= 1
            || (Save.longAbsenceBegunAt != 0 && device >= Save.longAbsenceBegunAt);
        long last = Math.Max(currentTime, TimeMark.Earliest);
        Save.clockLead = TimeMark.LeadOver(device, last, Save.clockLead, canBeRight);
        currentTime = device + Save.clockLead;
        // After a correction by months, the first seconds of this run would not end for as long.
        enterGameTime = Math.Min(enterGameTime, currentTime);
        if (Math.Abs(currentTime - before) > TimeMark.LongestSetBack)
            MoveMails(TimeSpan.FromSeconds(currentTime - before));
    }

    /// <summary>A clock that is wrong, or right again, must not make the mails expire: they keep their days.</summary>
    private static void MoveMails(TimeSpan leap)
    {
        // An end that a damaged or edited save holds can lie at the edge of the calendar.
        foreach (var mail in Save.mails)
        {
            long end = Math.Clamp(mail.deleteDay.Ticks + leap.Ticks, 0, DateTime.MaxValue.Ticks);
            mail.deleteDay = new DateTime(end, mail.deleteDay.Kind);
        }
    }

    private void CountAwaySince(long time)
    {
        long mark = Math.Min(Save.accountedUntil, currentTime);
        Save.unpaidOfflineTime += Math.Max(0, currentTime - Math.Max(time, mark));
        Save.accountedUntil = currentTime;
    }

    private void ComeBackAfter(TimeSpan away)
    {
        Log.Info($"最小化时间{away.TotalSeconds:0}");
        if (away >= ResyncAfter)
            Failures.Raise(Resyncing, Resync());
    }

    private async Task Resync()
    {
        if (await LoginService.Login() is { } login)
            timeOffset = OffsetFrom(login.ServerTime) ?? timeOffset;
    }
}
