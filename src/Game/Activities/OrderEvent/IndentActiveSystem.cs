using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Rewards.Mail;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;
using RewardData = Kelvory.Game.Rewards.RewardSystem.RewardData;

namespace Kelvory.Game.Activities.OrderEvent;

/// <summary>
/// The order event: while it runs, orders pay score, which reaches milestones and ranks the player among 49 rivals.
/// The rank is paid by mail. Events follow each other at a fixed period from the first one on.
/// </summary>
public sealed partial class IndentActiveSystem : GameSystem
{
    public const int ScoreItemID = 91;

    private const int ScheduleId = 1;
    private const int RankMailId = 510;
    private const int Rivals = 49;
    private const int SecondsPerGrowth = 600;
    private const int MilestoneRewardKind = 41;
    private const int RankRewardKind = 42;
    private const int PackageRewardKind = 43;

    private readonly SaveDataAny<Data?> saveData = new("Modules/IndentScoreActive", null);

    public bool IsOpen => GetData() is { } data && data.start_time <= Time.Ticks && Time.Ticks < data.end_time;

    /// <summary>Seconds until the event ends; 0 while none runs.</summary>
    public long SecondsLeft => IsOpen ? GetData()!.end_time - Time.Ticks : 0;

    private static Table Tables => TableManager.It.table;

    private static ActiveOpen openCfg => Tables.ActiveOpenByID[ScheduleId];

    /// <summary>The band of ranks that holds a rank; null if the table is empty.</summary>
    public static IndentActive_RankReward? BandOf(int rank) =>
        Tables.IndentActive_RankReward.FindLast(band => band.Sort <= rank)
        ?? Tables.IndentActive_RankReward.FirstOrDefault();

    /// <summary>The present or the last event; null before the first.</summary>
    public Data? GetData() => saveData.Value;

    public int GetMyScore() => GetData()?.MyScore() ?? 0;

    public void AddMyScore(int score)
    {
        if (GetData() is { } data)
            data.AddMyScore(score);
        else
            Log.Warning($"No order event has begun: {score} points are dropped.");
        saveData.Save();
    }

    public bool IsClaimed(IndentActive_ScoreReward milestone) =>
        GetData()?.rewarded_task_ids.Contains(milestone.Index) == true;

    /// <summary>Grants a milestone that is reached and not yet claimed.</summary>
    /// <returns>What was granted; null when it cannot be claimed.</returns>
    public List<RewardData>? Claim(IndentActive_ScoreReward milestone)
    {
        if (!TaskHasRedpoint(milestone, GetMyScore()))
            return null;
        var rewards = RewardSystem.ParseArray(milestone.Rewards);
        Reward(milestone);
        return GameApp.GetSystem<RewardSystem>().AddReward(rewards);
    }

    /// <summary>Records a milestone as claimed. It grants nothing.</summary>
    public void Reward(IndentActive_ScoreReward cfg)
    {
        var data = GetData()!;
        data.rewarded_task_ids.Add(cfg.Index);
        data.rewarded_score_step_index = Tables.IndentActive_ScoreReward.TakeWhile(IsClaimed).Count();
        saveData.Save();
        SDKManager.LogRewardGet(MilestoneRewardKind, cfg.Index);
    }

    public int GetPackageBuyCount(int packageID) => Tables.IndentActive_PackageByID[packageID].DailyResetUseCount
        ? (int)SaveMgr.It.dailyStats.Get(DailyKey(packageID))
        : GetData()?.package_buy_counts.GetValueOrDefault(packageID) ?? 0;

    /// <summary>How often a package can still be bought.</summary>
    public int PurchasesLeft(IndentActive_Package package) => package.LimitUseCount - GetPackageBuyCount(package.ID);

    /// <summary>Counts a purchase. It grants nothing.</summary>
    public void BuyPackage(int packageID)
    {
        if (Tables.IndentActive_PackageByID[packageID].DailyResetUseCount)
            SaveMgr.It.dailyStats.Add(DailyKey(packageID));
        else
            GetData()?.package_buy_counts[packageID] = GetPackageBuyCount(packageID) + 1;
        saveData.Save();
        SDKManager.LogRewardGet(PackageRewardKind, packageID);
    }

    public bool HasRedpoint() => GetData() != null && (TaskHasRedpoint() || ShopHasRedpoint());

    /// <summary>Whether any milestone can be claimed.</summary>
    public bool TaskHasRedpoint()
    {
        int score = GetMyScore();
        foreach (var milestone in Tables.IndentActive_ScoreReward)
        {
            if (TaskHasRedpoint(milestone, score))
                return true;
        }

        return false;
    }

    public bool TaskHasRedpoint(IndentActive_ScoreReward taskCfg, int currentScore) =>
        GetData() != null && currentScore >= taskCfg.NeedScore && !IsClaimed(taskCfg);

    /// <summary>Whether a free package waits.</summary>
    public bool ShopHasRedpoint()
    {
        foreach (var package in Tables.IndentActive_Package)
        {
            if (ShopHasRedpoint(Tables.ShopDataByID[package.ShopID]) && PurchasesLeft(package) > 0)
                return true;
        }

        return false;
    }

    public bool ShopHasRedpoint(ShopData shopCfg) => shopCfg.PayType.Contains(PayType.Free);

    /// <summary>Begins an event. Nothing of the last one stays.</summary>
    public void StartNew(long startTime, int duration)
    {
        var data = Create();
        (data.start_time, data.last_refresh_time, data.end_time) = (startTime, startTime, startTime + duration);
        saveData.Value = data;
    }

    /// <summary>A record with newly drawn rivals, and the player last.</summary>
    public Data Create()
    {
        var rivals = RandomUtil.RandomCount(Tables.RobotBaseData, Rivals)
            .Select((robot, i) => new ItemData { robotId = robot.ID, group = GroupOf(i) });
        return new Data { items = [.. rivals, new ItemData { is_self = true }] };
    }

    /// <summary>Sends the mail for the player's rank, once.</summary>
    public void End()
    {
        if (GetData() is not { is_mail: false } data)
            return;
        data.is_mail = true;
        saveData.Save();
        int rank = data.MyIndex() + 1;
        if (BandOf(rank) is not { } band)
            return;
        GameApp.SendCommand(new Command_mail_send { mailId = RankMailId, awardStr = band.Rewards, param0 = $"{rank}" });
        SDKManager.LogRewardGet(RankRewardKind, band.Sort);
    }

    protected override void OnInit() => GameApp.GetSystem<RewardSystem>().SpecialAddRewardFunc += TakeScore;

    protected override void OnDeinit()
    {
        if (GetData() == null)
            GameApp.GetUtility<UnlockUtility>().Registor(E_unlock.限时活动_订单积分, StartFirst);
        Updater.It.ExcuteLoop_Ticks(_ => Grow(), SecondsPerGrowth, Updater.UpdateType.PerSecond);
        Updater.It.Excute(_ => FollowSchedule(), Updater.UpdateType.PerSecond);
    }

    private static int GroupOf(int draw) => draw switch { < 10 => 1, < 30 => 2, _ => 3 };

    private static string DailyKey(int packageID) => $"buy_indent_active_package_{packageID}";

    private void StartFirst() => StartNew(Time.Ticks, openCfg.Duration);

    private void Grow()
    {
        if (GetData() is not { is_mail: false } data)
            return;
        Log.Info("自动增长机器人订单积分数据");
        data.AutoAddRobotScore();
        saveData.Save();
    }

    /// <summary>Ends the event and begins the next when it is time. Missed periods are skipped.</summary>
    private void FollowSchedule()
    {
        long now = Time.Ticks;
        if (GetData() is not { } data)
            return;
        if (now < data.start_time)
        {
            // It was begun while the computer's clock was ahead. It runs now instead, with all that was reached.
            (data.start_time, data.last_refresh_time, data.end_time) = (now, now, now + openCfg.Duration);
            data.is_mail = false;
            saveData.Save();
        }

        if (now < data.end_time)
            return;
        Grow();
        End();
        if (now >= data.end_time + openCfg.Cooltime)
            StartNew(now - (now - data.start_time) % (openCfg.Duration + openCfg.Cooltime), openCfg.Duration);
    }

    private void TakeScore(int id, int count, List<RewardData> granted)
    {
        if (id != ScoreItemID)
            return;
        AddMyScore(count);
        granted.Add(new RewardData(id, count));
    }
}
