using Kelvory.Game.Battle.Commands;
using Kelvory.Game.BattleModes.Campaign;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;
using Kelvory.Game.Shop.Vip;

namespace Kelvory.Game.BattleModes.Challenges;

/// <summary>
/// The two challenge dungeons: ladders of battles, each with its own ticket. A ticket is spent on a victory or a
/// sweep, never on a start or a defeat.
/// </summary>
public sealed class ChallegeSystem : GameSystem
{
    private static readonly ChallegeType[] Types = Enum.GetValues<ChallegeType>();

    private readonly SaveDataAny<Data> type1SaveData = new("Module/ChallegeType1", new Data());
    private readonly SaveDataAny<Data> type2SaveData = new("Module/ChallegeType2", new Data());

    public enum ChallegeType
    {
        Type1 = 1,
        Type2 = 2,
    }

    /// <summary>The tickets that one advert brings.</summary>
    public int PlayadAddCostCount => Const.GetIntFromParamater("看广告获得挑战卷数量", 1);

    public int DailyAdCount => Const.GetIntFromParamater("每日看广告获得挑战卷次数", 2);

    /// <summary>Up to how many tickets each new day fills up.</summary>
    public int DailyFreeMaxCount =>
        Const.GetIntFromParamater("每日免费挑战书数量", 2) + (GameApp.GetSystem<VIPSystem>().IsVip() ? 1 : 0);

    /// <summary>Up to how many tickets a dungeon fills up when it opens.</summary>
    public int MaxCostCount => Const.GetIntFromParamater("挑战卷初始数量", 5);

    private static InventoryCtrl Inventory => SaveMgr.It.InventoryCtrl;

    private static UnlockUtility Unlocks => GameApp.GetUtility<UnlockUtility>();

    public Data GetData(ChallegeType type) => (type == ChallegeType.Type1 ? type1SaveData : type2SaveData).Value;

    /// <summary>The item id of the dungeon's ticket.</summary>
    public int GetCostID(ChallegeType type) =>
        type switch { ChallegeType.Type1 => 96, ChallegeType.Type2 => 97, _ => 0 };

    /// <summary>The row of a level; null beyond the last one.</summary>
    public Active_ChallegeLevel? GetCfg(ChallegeType type, int Lv) =>
        TableManager.It.table.Active_ChallegeLevel.Find(row => row.Lv == Lv && row.Type == (int)type);

    /// <summary>How many levels are won.</summary>
    public int Cleared(ChallegeType type) => Math.Max(0, GetData(type).CurrentLv - 1);

    public int Tickets(ChallegeType type) => Inventory.GetCountByID(GetCostID(type));

    public int AdvertsLeft(ChallegeType type) => DailyAdCount - GetData(type).today_ad_use_count;

    public bool MeetsHomeLevel(Active_ChallegeLevel level) =>
        SaveMgr.It.mainFactory.FactoryLevel.Value >= level.NeedFactoryLevel;

    /// <summary>Whether the dungeon is open, and if not, what the player has to do for it.</summary>
    public bool IsUnlocked(ChallegeType type, out string lockedTips)
    {
        bool isOpen = IsUnlocked(type);
        lockedTips = isOpen ? "" : LockedTips(FeatureOf(type));
        return isOpen;
    }

    public bool HasRedPoint(ChallegeType type) => Tickets(type) > 0 && IsUnlocked(type);

    /// <summary>Adds tickets.</summary>
    public void AddCostItem(ChallegeType type, int count) => Inventory.AppendByID(GetCostID(type), count);

    /// <summary>Pays the tickets for a watched advert.</summary>
    public void UseAd_AddCostItem(ChallegeType type)
    {
        GetData(type).today_ad_use_count++;
        AddCostItem(type, PlayadAddCostCount);
        Save();
    }

    /// <summary>Starts the battle of a level. False without a ticket, unless an advert or the tutorial pays.</summary>
    public bool Challege(ChallegeType type, bool useAd, Active_ChallegeLevel cfg)
    {
        if (useAd)
        {
            GetData(type).today_ad_use_count++;
            Save();
        }
        else if (Tickets(type) == 0 && !GameApp.GetSystem<GuideSystem>()._guideShow)
        {
            return false;
        }

        GameApp.SendCommand(new Command_Challege_enterBattle { map = cfg, challegeType = (int)type });
        CountForTasks(type);
        return true;
    }

    /// <summary>Settles a level: a victory takes a ticket, pays the rewards and may open the next level.</summary>
    /// <returns>What was granted.</returns>
    public List<RewardSystem.RewardData> ChallegeResult(ChallegeType type, int Lv, bool isWin)
    {
        if (!isWin)
            return [];
        var rewards = RewardSystem.ParseArray(GetCfg(type, Lv)!.Rewards);
        var data = GetData(type);
        Inventory.TryReduceByID(GetCostID(type), 1);
        if (Lv == data.CurrentLv)
            data.CurrentLv++;
        Save();
        SDKManager.LogRewardGet(type == ChallegeType.Type1 ? 31 : 32, Lv);
        return GameApp.GetSystem<RewardSystem>().AddReward(rewards);
    }

    /// <summary>Pays the highest cleared level again for a ticket, without a battle.</summary>
    /// <returns>What was granted; empty without a ticket or a cleared level.</returns>
    public List<RewardSystem.RewardData> Sweep(ChallegeType type)
    {
        int best = Cleared(type);
        if (best < 1 || Tickets(type) == 0)
            return [];
        CountForTasks(type);
        return ChallegeResult(type, best, isWin: true);
    }

    /// <summary>Gives a dungeon its first tickets when it opens, and the free ones of each new day.</summary>
    public void InitSaveData(ChallegeType type)
    {
        var data = GetData(type);
        if (data.last_time == 0)
        {
            data.last_time = Time.Ticks;
            Inventory.TopUp(GetCostID(type), MaxCostCount);
        }
        else if (TimeMark.TryTurn(ref data.last_time, Time.Ticks, Time.IsCommonDay))
        {
            data.today_ad_use_count = 0;
            Inventory.TopUp(GetCostID(type), DailyFreeMaxCount);
        }

        Save();
    }

    public void Save()
    {
        type1SaveData.Save();
        type2SaveData.Save();
    }

    protected override void OnInit() => EventManager.instance.AddListener<ChallegeContent.Event_challege_battle_back>(
        new ChallengeOutcome(this).OnBattleEnd, Life.Game);

    protected override void OnDeinit()
    {
        foreach (var type in Types)
        {
            // The ladder may have lost levels since the game was saved.
            int levels = TableManager.It.table.Active_ChallegeLevel.Count(row => row.Type == (int)type);
            GetData(type).CurrentLv = Math.Min(GetData(type).CurrentLv, levels + 1);
            Unlocks.Registor(FeatureOf(type), () => InitSaveData(type));
        }

        GameApp.GetUtility<TimeUtility>().DayPassed += () =>
        {
            foreach (var type in Types.Where(type => GetData(type).last_time != 0))
                InitSaveData(type);
        };
    }

    private static E_unlock FeatureOf(ChallegeType type) => type == ChallegeType.Type1 ? E_unlock.挑战1 : E_unlock.挑战2;

    private static bool IsUnlocked(ChallegeType type) =>
        !Enum.IsDefined(type) || Unlocks.CheckForceOpen(FeatureOf(type));

    /// <summary>The row of the unlock table names a home level first, and then the stages to clear.</summary>
    private static string LockedTips(E_unlock feature)
    {
        var row = TableManager.It.table.UnlockDataByKey[$"{feature}"];
        return !Unlocks.CanOpen(feature) ? LanguageConfig.Get("功能未解锁")
            : SaveMgr.It.mainFactory.FactoryLevel.Value < row.param1 ? LanguageConfig.Format("需要家园达到", row.param1)
            : LanguageConfig.Format("据点解锁条件", Stages.NameOf(row.param2));
    }

    private static void CountForTasks(ChallegeType type) => GameApp.SendCommand(new Command_task_addValue
    {
        type = type == ChallegeType.Type1
            ? Command_task_addValue.E_countType.challege_1
            : Command_task_addValue.E_countType.challege_2,
        value = 1,
    });

    /// <summary>The saved progress in one dungeon.</summary>
    public sealed class Data
    {
        /// <summary>The lowest level that is not won yet.</summary>
        public int CurrentLv = 1;

        public int today_ad_use_count;

        /// <summary>When the tickets were last filled up; 0 until the dungeon opens.</summary>
        public long last_time;
    }
}
