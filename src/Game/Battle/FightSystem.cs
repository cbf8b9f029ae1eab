using Kelvory.Game.Areas;
using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Battle.Formation;
using Kelvory.Game.Battle.Rules;
using Kelvory.Game.Battle.Skills;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;
using static Kelvory.Game.Battle.Battle_map_data;

namespace Kelvory.Game.Battle;

/// <summary>
/// The rule book of every battle. It keeps the heroes' fight records and the units of the present battle; the rules
/// themselves are the classes of <c>Battle.Rules</c>.
/// </summary>
public sealed class FightSystem : GameSystem
{
    /// <summary>Marks a slot of a formation in which nobody stands.</summary>
    public const int EmptySlot = -1;

    /// <summary>From this id on, a hundred skills share one definition.</summary>
    private const int FirstSharedSkill = 2000;

    private readonly SkillQueue skillQueue = new();
    private readonly CriticalHits criticalHits = new();
    private Dictionary<int, BattleSkillScriptObject> skillDictionary = [];

    /// <summary>The speed factor for each saved speed choice.</summary>
    public IReadOnlyDictionary<int, float> SpeedRealDic { get; } =
        new Dictionary<int, float> { [1] = 1, [2] = 1.5f, [4] = 2.5f };

    /// <summary>Every unit of the running fight, the fallen ones too.</summary>
    public List<Fighter_data> fighters { get; } = [];

    /// <summary>The units of the boat show on the home map.</summary>
    public List<Fighter_data> fighters_forIdlePlay { get; } = [];

    /// <summary>The fight records of the owned heroes, as of the last <see cref="FlushManager"/>.</summary>
    public Dictionary<int, Fight_instructor> FightInstructors { get; } = [];

    /// <summary>The player's formation in the present battle. It is the saved list itself.</summary>
    public List<int> _currentBuzhenList { get; private set; } = [];

    /// <summary>How many slots of the formation are open.</summary>
    public int Online_maxNum { get; set; }

    /// <summary>Whether the player's skills stop time in this battle.</summary>
    public bool _shootTimeRun { get; private set; }

    /// <summary>The player's unit whose skill is being cast; null if there is none.</summary>
    public Fighter_control? CurrentShootTimeFighter => skillQueue.Holder;

    public int CurrentShootTime_SkillId => skillQueue.Holder?.data?.skillId ?? 0;

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    /// <summary>Builds the fight records anew from the saved heroes.</summary>
    public void FlushManager()
    {
        FightInstructors.Clear();
        foreach (var row in TableManager.It.table.InstructorBaseData)
        {
            var (rank, level) = SaveMgr.It.mainFactory.ManagerDatas[row.ID];
            if (level > 0)
                FightInstructors[row.ID] = FightRecords.Create(row, rank, level);
        }
    }

    /// <summary>Null for a hero who is not owned.</summary>
    public Fight_instructor? GetInstructorByMonsterID(int id) => FightInstructors.GetValueOrDefault(id);

    /// <summary>A hero's power at a rank and level; 0 at level 0.</summary>
    public int GetPowerByInstructorID(int id, int rank, int level) =>
        level > 0 && TableManager.It.table.InstructorBaseDataByID.TryGetValue(id, out var row)
            ? FightRecords.Stats(row, rank, level).power
            : 0;

    /// <summary>A hero's power at his saved rank and level.</summary>
    public int GetPowerByInstructorID(int id)
    {
        var (rank, level) = SaveMgr.It.mainFactory.ManagerDatas[id];
        return GetPowerByInstructorID(id, rank, level);
    }

    /// <summary>The power of the main formation.</summary>
    public int GetAllOnlinePower() => PowerOf(Save.battle_drag_pos);

    /// <summary>The power of the arena's defence formation.</summary>
    public int GetOnlinePower_area_defence() => PowerOf(Save.battle_drag_pos_defence);

    /// <summary>The life of the main formation, with its soldiers.</summary>
    public int GetAllOnlineLife() => Sum(Save.battle_drag_pos, static record => record.withSoldierAllLife);

    public int PowerOf(List<int> formation) => Sum(formation, static record => record.power);

    /// <summary>Puts a hero who was just obtained into the first free open slot of the main formation.</summary>
    public void AddNewInstructor(int instructorId)
    {
        var formation = Save.battle_drag_pos;
        int slot = formation.IndexOf(EmptySlot, 0, FormationSlots.OpenCount);
        if (slot < 0 || !FightInstructors.ContainsKey(instructorId) || formation.Contains(instructorId))
            return;
        formation[slot] = instructorId;
        Save.RequestSave();
    }

    /// <inheritdoc cref="UnitStats.SoldierOf"/>
    public int GetMonsterIdBySoliderType(SoldierType type) => UnitStats.SoldierOf(type);

    /// <summary>The stats of a monster. With both flags, a life or attack of 0 is logged and replaced by 1.</summary>
    public Real_MonsterData GetFullAttr(int monsterId, bool isEnemy, bool needCheck, int enemySkillLevel) =>
        UnitStats.OfMonster(monsterId, enemySkillLevel, mustFight: isEnemy && needCheck);

    /// <summary>The stats of one of the player's heroes.</summary>
    public Real_MonsterData GetInstructorAttr(int monsterId, Fight_instructor? instructor) =>
        UnitStats.OfManager(monsterId, instructor);

    /// <inheritdoc cref="EnemyFormation.Parse"/>
    public List<fight_buzhen>? translateBuzhen(string buzhen, int skillLevel) =>
        EnemyFormation.Parse(buzhen, skillLevel);

    /// <summary>Sets the rules up for the battle that the model has just been given.</summary>
    public void AfterSetBattleMapData()
    {
        var battle = GameApp.GetModel<BattleModel>().currentBattleMapData!;
        criticalHits.Prepare(battle);
        _currentBuzhenList = battle.type switch
        {
            E_battleMapType.tower => Save.tower_battle_drag_pos,
            E_battleMapType.arena_setDefenceZhenrong => Save.battle_drag_pos_defence,
            _ => Save.battle_drag_pos,
        };
        _shootTimeRun = battle.type == E_battleMapType.guanqia || battle.IsChallenge;
    }

    /// <inheritdoc cref="_currentBuzhenList"/>
    public List<int> GetBuzhenList() => _currentBuzhenList;

    public void AddFighter(Fighter_data data) => fighters.Add(data);

    public void AddIdlePlayFighter(Fighter_data data) => fighters_forIdlePlay.Add(data);

    public void ClearFighter()
    {
        fighters.Clear();
        fighters_forIdlePlay.Clear();
    }

    /// <summary>The nearest living opponent; null if there is none, or for a dead unit.</summary>
    public Fighter_data? GetAttackTarget(Fighter_data? data) =>
        data is { isDead: false } ? Targeting.NearestOpponent(data, fighters) : null;

    /// <summary>The unit that a skill aims at; null if there is none, or for a dead caster.</summary>
    public Fighter_data? GetSkillTarget(Fighter_data? data, BattleSkillScriptObject skill) =>
        data is { isDead: false } ? Targeting.ForSkill(data, skill, fighters) : null;

    /// <summary>The nearest living opponent in the boat show.</summary>
    public Fighter_data? GetAttackTarget_forIdlePlay(Fighter_data data) =>
        Targeting.NearestOpponent(data, fighters_forIdlePlay);

    /// <inheritdoc cref="CriticalHits.Roll"/>
    public (int Damage, bool IsCritical) CheckCirHappen(bool isEnemy, int dam) => criticalHits.Roll(isEnemy, dam);

    /// <summary>Queues a unit whose skill is charged.</summary>
    public void SetSkillIdToShootTimeWait(Fighter_control fighter) => skillQueue.Add(fighter);

    public bool IsWaitingForSkill(Fighter_control fighter) => skillQueue.Contains(fighter);

    /// <inheritdoc cref="SkillQueue.CallWaiting"/>
    public void SendSkillFire() => skillQueue.CallWaiting();

    /// <summary>Gives a waiting unit of the player the skill lock, if nobody holds it.</summary>
    public bool CheckSkillHappen(Fighter_control fighter) => skillQueue.TryLock(fighter);

    /// <summary>Takes a waiting enemy out of the queue. Enemies need no lock.</summary>
    public bool CheckSkillHappenWithoutLock(Fighter_control fighter) => skillQueue.Remove(fighter);

    /// <summary>Starts the timer that frees the caster's lock after the skill's time stop.</summary>
    public void SetShootTimeCheck(int skillId, Fighter_control fighter)
    {
        if (GetSkillById(skillId) is { } skill)
            skillQueue.StartTimer(fighter, skill);
        else
            skillQueue.Release(fighter);
    }

    /// <inheritdoc cref="SkillQueue.Release"/>
    public void ReleaseShootTime(Fighter_control fighter) => skillQueue.Release(fighter);

    /// <summary>Whether a skill holds the lock.</summary>
    public bool GetShootTimeRun() => skillQueue.Holder != null;

    /// <summary>Whether this unit is alive and holds the lock.</summary>
    public bool CheckSelfShowShootTime(Fighter_control? fighter) =>
        fighter?.data is { isDead: false, isEnemy: false } && fighter == skillQueue.Holder;

    public void ClearShootTimeList() => skillQueue.Clear();

    public void SetConfig(IEnumerable<BattleSkillScriptObject> skills) =>
        skillDictionary = skills.ToDictionary(skill => skill.skillId);

    /// <summary>The definition of a skill; a missing one is logged and gives null.</summary>
    public BattleSkillScriptObject? GetSkillById(int id)
    {
        if (!skillDictionary.TryGetValue(id < FirstSharedSkill ? id : id / 100 * 100, out var skill))
            Log.Error($"技能不存在  {id}");
        return skill;
    }

    /// <inheritdoc cref="CampaignProgress.Title"/>
    public string translateLevelDes(int levelId) => CampaignProgress.Title(levelId);

    /// <inheritdoc cref="CampaignProgress.Next"/>
    public (int Chapter, int StageId, bool AllCleared) GetCharpterAndLevel() => CampaignProgress.Next();

    /// <summary>Moves the campaign on after a won stage. The victory panel grants the rewards.</summary>
    public void GetCurrentBattleAward()
    {
        if (GameApp.GetModel<BattleModel>().currentBattleMapData?.type == E_battleMapType.guanqia)
            CampaignProgress.Advance();
    }

    protected override void OnInit() => SetConfig(skill_config.Load());

    protected override void OnDeinit()
    {
        FlushManager();
        // New heroes used to be put on locked slots too.
        FormationSlots.Clean(Save.battle_drag_pos, FormationSlots.OpenCount, FightInstructors.ContainsKey);
        CampaignProgress.StayInTable();
        CampaignProgress.PublishIdleRate();
    }

    private int Sum(List<int> formation, Func<Fight_instructor, int> value)
    {
        long sum = 0;
        foreach (int id in formation)
        {
            if (FightInstructors.TryGetValue(id, out var record))
                sum += value(record);
        }

        return int.CreateSaturating(sum);
    }

    /// <summary>One slot of an enemy formation.</summary>
    public record struct fight_buzhen
    {
        public E_buzhenType type;

        /// <summary>The slot's number from 0, for a single enemy; else 0.</summary>
        public int posIndex;

        /// <summary>The hero, or the single enemy.</summary>
        public Real_MonsterData instructor;

        public int level;

        /// <summary>How many soldiers the hero leads.</summary>
        public int takeNum;

        /// <summary>Each of the soldiers.</summary>
        public Real_MonsterData soldier;

        public enum E_buzhenType
        {
            empty = 0,
            instructorTakeSoldier = 1,
            oneEnemy = 2,
        }
    }
}
