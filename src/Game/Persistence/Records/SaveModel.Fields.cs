using System.ComponentModel.DataAnnotations;
using Kelvory.Engine.Storage;
using Kelvory.Game.Activities.RandomBonus;
using Kelvory.Game.Areas;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Rewards.Mail;

namespace Kelvory.Game.Persistence.Records;

// The stored record. The names of the fields are its keys; times are seconds of the game clock.
public sealed partial class SaveModel
{
    /// <summary>Unix time of the first start.</summary>
    public int createRoleTimestamp;

    /// <summary>Day of the month of the first start.</summary>
    public int registeDay = -1;

    /// <summary>The first start; 0 in older saves.</summary>
    public long registeTime;

    /// <summary>When the game was saved; offline time counts from here. 0 if there is none to report.</summary>
    public long leavelTime;

    /// <summary>Seconds away before that moment whose income the player has not collected.</summary>
    public long unpaidOfflineTime;

    /// <summary>The latest second that has been played or counted as away.</summary>
    public long accountedUntil;

    /// <summary>By how many seconds the game clock was ahead of the device's, which had gone back.</summary>
    public long clockLead;

    /// <summary>The last second played before the latest absence of more than 14 days; 0 if there was none.</summary>
    public long longAbsenceBegunAt;

    // When the current day and week were first seen. The two numbers below repeat, so they cannot identify a day or
    // week.
    public long dayBegunAt;
    public long weekBegunAt;

    /// <summary>Day of the month at the last check for a new day.</summary>
    public int lastLoginDay = -1;

    /// <summary>Week of the year at the last check for a new week.</summary>
    public int lastLoginWeek = -1;

    /// <summary>The campaign stage to fight next.</summary>
    [Bounds(1, 9999)] public int battle_map_index = 1;

    /// <summary>
    /// The last stage that was won with a choice of rewards. It is unpaid while it is the next stage.
    /// </summary>
    public int battle_won_stage;

    /// <summary>When the idle battle income began to gather.</summary>
    public long battle_idle_startTime;

    /// <summary>Up to when it has been credited; moves in whole minutes.</summary>
    public long battle_idle_incomeTime;

    /// <summary>Hero coins that wait to be collected.</summary>
    [Bounds(0)] public long battle_idle_income;
    public long battle_idle_income_rank;

    /// <summary>Strongholds owned on the world map.</summary>
    public HashSet<int> battle_own_case_id = [];

    /// <summary>The attack formation: a hero's id for each slot, or -1.</summary>
    [Length(5, 5)] public List<int> battle_drag_pos = [-1, -1, -1, -1, -1];
    [Length(5, 5)] public List<int> battle_drag_pos_defence = [-1, -1, -1, -1, -1];

    /// <summary>Two-hour claims used today.</summary>
    public int battle_idle_2hour_times;
    public int battle_enter_map_index;
    public int battle_speed_select = 1;
    public bool battle_skill_auto;

    /// <summary>The step that the tutorial has reached.</summary>
    [Bounds(0, 9999)] public int guide_index;
    public int guide_receiveOrderNum;
    public bool guide_ad2income_used;

    public HashSet<int> task_finishId = [];
    public HashSet<int> task_getAwardId = [];
    public Dictionary<int, double> task_progress = [];

    /// <summary>Four main tasks are listed in place of one.</summary>
    public bool task_show4;
    public int task_boxOpenIndex = 1;
    public HashSet<int> taskDaily_finishId = [];
    public HashSet<int> task7Day_finishId = [];
    public int taskDailyProgressNum;
    public HashSet<int> taskDaily_getBox = [];
    public int taskWeeklyProgressNum;
    public HashSet<int> taskWeekly_getBox = [];
    public HashSet<int> task7Day_getBox = [];
    public HashSet<int> task7Day_loginDays = [];
    public HashSet<int> task7Day_buyedGiftIds = [];
    public int task_history_orderFinishNum;
    public int task_history_arenaNum;
    public int task_history_loginNum;
    public int task_history_openGoldBoxNum;
    public List<TaskSystem.TaskCount> taskCounts = [];

    /// <summary>The running season of the battle pass; 0 for none.</summary>
    public int passport_run_id;

    /// <summary>Claimed rewards by level, as bits: 1 the free one, 2 the gold one.</summary>
    public Dictionary<int, int> passport_get_award_dic = [];
    public bool passport_buy_gold;
    public int passport_box_getNum;

    /// <summary>Today's reminder: 0 not opened, 1 opened from the home screen, 2 reminded on leaving.</summary>
    public int passport_alter_index;

    /// <summary>Gift bags that have been redeemed, each with the value 1.</summary>
    public Dictionary<int, int> giftbag_get_award_dic = [];

    /// <summary>Reward text of the gift bag that is being redeemed.</summary>
    public string? giftbag_reward_run_id;

    public bool finishAnyOrder;
    public HashSet<E_unlock> unlock_hash = [];

    /// <summary>End of the double income that adverts pay for.</summary>
    public long ADIncomex2EndTime;
    public int ADIncomex2_seeAdtimes;
    public bool ADIncomex2_getBox;

    /// <summary>Newest first.</summary>
    public List<MailView.class_mail> mails = [];

    public RandomBuff.E_randombuff randomBuff_type;
    public long randomBuffEndTime;
    public int randomBuff_addMoneyTimes;

    // Offers that have been shown today: after a chest, after the statue, after a lost battle.
    public bool PopChainePackage1;
    public bool PopChainePackage2;
    public bool PopLevelGiftAfterBattleFail;

    /// <summary>A mail has come at least once.</summary>
    public bool ReceiveMail;

    /// <summary>The minimum date while the seven-day event has not started.</summary>
    public DateTime Task7DayStartTime;

    public int tower_today_level = 1;
    public int tower_history_max_level = 1;
    public Dictionary<int, float> towerLifeDictionary_self = [];
    public Dictionary<int, float> towerLifeDictionary_enemy = [];
    [Length(5, 5)] public List<int> tower_battle_drag_pos = [-1, -1, -1, -1, -1];

    // Warriors, shooters and shield bearers in the barracks.
    [Bounds(0, 9999)] public int barrack_zs = 1;
    [Bounds(0, 9999)] public int barrack_ss;
    [Bounds(0, 9999)] public int barrack_ds;

    /// <summary>The soldiers who have left the barracks for the ship and are not on board yet.</summary>
    public List<SoldierType> barrack_underWay = [];
}
