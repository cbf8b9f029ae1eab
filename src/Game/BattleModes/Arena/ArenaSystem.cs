using Kelvory.Game.Battle.Commands;
using Kelvory.Game.BattleModes.Arena.Rules;
using Kelvory.Game.BattleModes.Arena.Windows;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;

namespace Kelvory.Game.BattleModes.Arena;

/// <summary>
/// The arena, a weekly league of the player and 99 generated rivals. This class owns the saved league, opens and ends
/// it, and starts the player's challenges.
/// </summary>
public sealed partial class ArenaSystem : GameSystem
{
    /// <summary>The item id of the arena ticket.</summary>
    public const int ChallengeID = 81;

    /// <summary>The item id of the arena coin.</summary>
    public const int ArenaID = 82;

    private const string FreeRedrawsKey = "arena_challage_free_refresh";
    private const int ChallengeReport = 44;
    private const int FinalMail = 500;
    private const int FinalReport = 46;

    private readonly SaveDataAny<Data?> saveData = new("Modules/Arena", null);

    /// <summary>The challenger and the defender of the fight under way.</summary>
    private (ItemData _fightItem1, ItemData _fightItem2)? fight;

    /// <summary>Whether a league was created in this run and its welcome screen has not been closed yet.</summary>
    public bool IsOpenNew { get; set; }

    /// <summary>How many tickets a day adverts can bring.</summary>
    public int DailyAdCount => Const.GetIntFromParamater("竞技场每日广告挑战最大次数", 2);

    /// <summary>False until the arena is unlocked. Nothing else may be asked of the league before that.</summary>
    public bool HasLeague { get; private set; }

    public int Tickets => SaveMgr.It.InventoryCtrl.GetCountByID(ChallengeID);

    public int AdvertsLeft => DailyAdCount - GetData().today_ad_use_count;

    public bool HasFreeRedraw => SaveMgr.It.dailyStats.Get(FreeRedrawsKey) == 0;

    public Data GetData() => saveData.Value ?? throw new InvalidOperationException("The arena is not open yet.");

    public void Save() => saveData.Save();

    public ItemData GetMyData() => GetData().Me;

    /// <summary>The player's position in the ranking, from 0.</summary>
    public int MySort() => GetData().MyPosition;

    public ItemData GetEnemyData(int id) => GetData().items.Find(entry => entry.id == id)!;

    public int GetPower(int id) => ArenaPower.Of(GetEnemyData(id));

    /// <summary>The text key of the league's name.</summary>
    public string GetGroupNameKey() => GetData().group switch { 2 => "石器组", 3 => "中世纪组", 4 => "现代组", _ => "" };

    public bool HasRedpoint() => HasLeague && (Tickets > 0 || GetData().record_red_point);

    /// <summary>Hides the button until the arena is unlocked, and lets it open the arena's window.</summary>
    public void SetEnterButton(Button? button)
    {
        if (button == null)
            return;
        button.Clicked += () =>
        {
            if (HasLeague)
                UIManager.It.Open<ArenaContent>();
        };
        GameApp.GetUtility<UnlockUtility>().ToggleShow(E_unlock.竞技场, button.Object);
    }

    /// <summary>Pays the ticket for a watched advert.</summary>
    public void UseAd_AddCostItem()
    {
        GetData().today_ad_use_count++;
        SaveMgr.It.InventoryCtrl.AppendByID(ChallengeID, 1);
        Save();
    }

    /// <summary>Replaces the heroes that the ranking shows for the player.</summary>
    public void SetMyDefense(IEnumerable<int> instructorIds)
    {
        GetMyData().managers = [.. instructorIds.Select(id => new ManagerData { id = id })];
        Save();
    }

    public void MarkRecordsSeen()
    {
        GetData().record_red_point = false;
        Save();
    }

    /// <summary>The ids of the five rivals on offer. They stay until a challenge or a redraw.</summary>
    public List<int> GetChallengeTargets()
    {
        var league = GetData();
        if (league.last_challege_teams.Count == 0)
        {
            league.last_challege_teams.AddRange(LeagueDraw.Targets(league));
            Save();
        }

        return league.last_challege_teams;
    }

    /// <summary>Draws five new rivals. The first redraw of a day uses up the free one.</summary>
    public List<int> RefreshChallegeTargets()
    {
        if (HasFreeRedraw)
            SaveMgr.It.dailyStats.Add(FreeRedrawsKey);
        GetData().last_challege_teams.Clear();
        return GetChallengeTargets();
    }

    /// <summary>Takes a ticket and starts the fight against a rival.</summary>
    /// <returns>The text key of the reason for a refusal; null if the fight starts.</returns>
    public string? Challenge(ItemData other)
    {
        if (fight != null)
            return "竞技场_战斗中";
        if (ArenaPower.GetMyBestPower(out _) == 0)
            return "起码上阵一个";
        if (!SaveMgr.It.InventoryCtrl.TryReduceByID(ChallengeID, 1))
            return "挑战书不足";

        var league = GetData();
        fight = (league.Me, other);
        league.today_challenged.Add(other.id);
        league.last_challege_teams.Clear();
        league.challege_team_id = other.id;
        SDKManager.LogRewardGet(ChallengeReport, 0);
        GameApp.SendCommand(new Command_task_addValue { type = Command_task_addValue.E_countType.arena, value = 1 });

        // Written at once, or ending the game in a losing fight would bring the ticket back.
        SaveNow();
        GameApp.SendCommand(new Command_Arena_enterBattle { areaItem = other });
        return null;
    }

    /// <summary>Settles the challenge that has ended or was left, pays its coins and shows the result.</summary>
    public void Fight_back(bool isWin)
    {
        if (fight is not var (challenger, defender))
            return;
        fight = null;
        Log.Info($"竞技场战斗返回  {isWin}");
        var result = ChallegeResulet(challenger, defender, isWin);
        GameApp.GetSystem<RewardSystem>().AddReward(result.Reward);

        // Midnight may have passed during the fight.
        Open();
        SaveNow();
        UIManager.It.OpenWhenFree<ArenaResultContent>(UILayer.middle, (window, _) => window.SetData(result));
    }

    /// <summary>Settles a fight of two entries; <paramref name="isWin"/> says whether the challenger won.</summary>
    public ArenaResultContent.ArenaResultContentData ChallegeResulet(ItemData item1, ItemData item2, bool isWin)
    {
        var result = LeagueFights.Settle(GetData(), item1, item2, isWin);
        Save();
        return result;
    }

    /// <summary>
    /// Loads or creates the league and brings it up to date: an interrupted fight is lost, missed days are played, and
    /// a league whose week is over gives way to a new one.
    /// </summary>
    public void Open()
    {
        if (saveData.Value is { } league)
            CatchUp(league);
        if (saveData.Value == null)
        {
            saveData.Value = LeagueDraw.Create();
            saveData.Value.AutoRefresh(isFirst: true);
            IsOpenNew = true;
        }

        HasLeague = true;
        Save();
        GameApp.SendEvent<Event_leagueUpdated>();
    }

    /// <summary>Ends the league: mails the final reward and drops the record.</summary>
    public void OnEnd()
    {
        RankRewards.Mail(GetData(), FinalMail, FinalReport, static row => row.FinalRewards);
        Log.Info("竞技场结算");
        saveData.Value = null;
    }

    public void debug_clearArenaData()
    {
        if (!HasLeague || fight != null)
            return;
        OnEnd();
        saveData.Value = LeagueDraw.Create();
        GameApp.SendEvent<Event_leagueUpdated>();
    }

    protected override void OnInit() => _checkOpenAterStartupInit().Forget();

    private async Task _checkOpenAterStartupInit()
    {
        await Wait.Until(static () => Startup.Inited);
        GameApp.GetUtility<TimeUtility>().DayPassed += () =>
        {
            if (HasLeague && fight == null)
                Open();
        };
        GameApp.GetUtility<UnlockUtility>().Registor(E_unlock.竞技场, () => OpenSoon().Forget());

        async Task OpenSoon()
        {
            await Wait.Frames(2);
            Open();
        }
    }

    private void CatchUp(Data league)
    {
        if (!LeagueRepair.TryRepair(league))
        {
            saveData.Value = null;
            return;
        }

        if (league.challege_team_id > 0)
        {
            ChallegeResulet(league.Me, GetEnemyData(league.challege_team_id), isWin: false);
            league.record_red_point = true;
        }

        if (RankRewards.GetRewardCfgs(league.group).Count == 0)
            league.group = SaveMgr.It.mainFactory.EvolutionLv.Value;
        // Drawn while the computer's clock was ahead, it would not end for as long. It becomes this week's league.
        long weekEnd = Time.Ticks + Time.GetSecondsToNextWeek();
        if (league.end_time > weekEnd)
            (league.end_time, league.last_refresh_time) = (weekEnd, Time.Ticks);
        league.AutoRefresh(isFirst: false);
        if (Time.Ticks >= league.end_time)
            OnEnd();
    }

    private void SaveNow()
    {
        Save();
        CloudSave.SaveAndUpload().Forget();
    }

    /// <summary>Days have passed in the league, or a new league has begun.</summary>
    public sealed class Event_leagueUpdated;
}
