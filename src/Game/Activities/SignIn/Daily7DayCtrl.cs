using Kelvory.Engine.Storage;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;

namespace Kelvory.Game.Activities.SignIn;

/// <summary>
/// The week of sign-in gifts: one card for each day on which the player comes, and after the seventh the first again.
/// </summary>
public static class Daily7DayCtrl
{
    public const int Days = 7;

    private const int RewardKind = 19;

    /// <summary>The card to claim next, counted from 0.</summary>
    public static int CurrentIndex => Cell.Value.current_index;

    public static bool FirstWeek => !Cell.Value.not_is_first_week;

    public static bool TodayRewarded => !CheckNeedShow();

    private static SaveDataAny<Data> Cell => Saved.It.Cell;

    private static long Now => GameApp.GetUtility<TimeUtility>().currentTime;

    /// <summary>Whether today's card waits.</summary>
    public static bool CheckNeedShow() => GameApp.GetUtility<UnlockUtility>().CheckForceOpen(E_unlock.签到)
        && !Time.IsCommonDay(Cell.Value.last_time, Now);

    /// <summary>What a card, counted from 1, pays this week.</summary>
    public static List<RewardSystem.RewardData> RewardsOf(int day)
    {
        var row = TableManager.It.table.SignInDataByIndex[day];
        return RewardSystem.ParseArray(FirstWeek ? row.Reward : row.DefaultReward);
    }

    /// <summary>Pays today's card if it waits, and answers with what was granted.</summary>
    public static List<RewardSystem.RewardData> Claim()
    {
        if (TodayRewarded)
            return [];
        var granted = GameApp.GetSystem<RewardSystem>().AddReward(RewardsOf(CurrentIndex + 1));
        Reward();
        foreach (var reward in granted)
            SDKManager.LogCurrencyChange(reward.ID, reward.Count, "SigninGet");
        SDKManager.LogSignin(CurrentIndex, FirstWeek);
        return granted;
    }

    /// <summary>Moves on to the next card.</summary>
    private static void Reward()
    {
        var data = Cell.Value;
        data.last_time = Now;
        data.not_is_first_week |= data.current_index + 1 >= Days;
        data.current_index = (data.current_index + 1) % Days;
        Cell.Save();
        SDKManager.LogRewardGet(RewardKind, data.current_index + 1);
    }

    public sealed class Data
    {
        public bool not_is_first_week;
        [Bounds(0, Days - 1)] public int current_index;
        public long last_time;
    }

    private sealed class Saved : SingleTon<Saved>
    {
        public SaveDataAny<Data> Cell { get; } = new("Common/Daily7DayData", new Data());
    }
}
