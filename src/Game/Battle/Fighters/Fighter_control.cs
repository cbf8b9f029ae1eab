using Kelvory.Engine.Animation;
using Kelvory.Engine.Behaviour;
using Kelvory.Game.Battle.Hits;
using Kelvory.Game.Battle.Tower;
using Kelvory.Game.Config;
using Kelvory.Game.Home.Pools;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;
using static Kelvory.Game.Battle.Skills.BattleSkillScriptObject;

namespace Kelvory.Game.Battle.Fighters;

/// <summary>
/// One unit on a battlefield or in the boat show. It owns the unit's state and plays its animations. Its behaviour
/// tree decides what it does; its look, body and buffs are classes of their own. Every unit comes from a pool.
/// </summary>
public sealed class Fighter_control : Component, IPooled
{
    private const float UsualSpeed = 180;
    private const float DyingSeconds = 1;
    private const float FadeShare = .35f;

    /// <summary>Figures idle at half speed until the fight starts.</summary>
    private const float WaitingPlaySpeed = .5f;

    /// <summary>The boat show lies on the map, whose units are a hundred times as large.</summary>
    private const float ShowSpeedFactor = .01f;

    public Figure skeleton = null!;
    [Node(".")] private BehaviourTree tree = null!;
    [Node(".")] private FighterBody body = null!;
    [Node(".")] private FighterLook look = null!;

    private readonly FighterBuffs buffs;
    private int _tower_record_instructorId = -1;
    private int _tower_record_index = -1;
    private bool _attackHappen;

    public Fighter_control() => buffs = new FighterBuffs(this);

    /// <summary>Null while the unit is in its pool.</summary>
    public Fighter_data? data { get; private set; }

    /// <summary>The number of the last hit cue of the skill animation; -1 before the first.</summary>
    public int SkillHitIndex { get; private set; } = -1;

    /// <summary>True from the start of a normal attack to its blow. A skill waits for that.</summary>
    public bool IsSwinging { get; internal set; }

    /// <summary>Whether the attack begun by <see cref="PlayAttack"/> has reached its blow, or its end.</summary>
    public bool HasStruck => _attackHappen || skeleton.Loops;

    public Dictionary<E_buff, class_buff> BuffTimeDic => buffs.Running;

    public BehaviourTree Tree => tree;

    public FighterLook Look => look;

    public FighterBody Body => body;

    private static FightSystem Rules => GameApp.GetSystem<FightSystem>();

    private static PoolUtility Pools => GameApp.GetUtility<PoolUtility>();

    /// <summary>Takes a unit of that model from its pool, ready for <see cref="init"/>.</summary>
    public static Fighter_control Spawn(Real_MonsterData stats, SceneObject parent, Vector2 localPosition)
    {
        string figure = TableManager.It.table.BattleModelDataByID[stats.Model].Model;
        var unit = Pools.Spawner(Enum.Parse<E_Pool>(figure), parent).Get<Fighter_control>()!;
        unit.Object.LocalPosition = localPosition;
        return unit;
    }

    /// <summary>Sets the unit up. It stands still, and pushes nobody, until <see cref="EnterFight"/>.</summary>
    public void init(Real_MonsterData monsterData, bool isEnemy, SceneObject fighter, bool isIdlePlay)
    {
        var model = TableManager.It.table.BattleModelDataByID[monsterData.Model];
        look.Dress(model, isEnemy);
        float interval = AttackInterval(monsterData);
        float speed = monsterData.SpecialSpeed != 0
            ? BattleModel.s_pix_per_m * (int)monsterData.SpecialSpeed
            : UsualSpeed;
        float size = monsterData.SpecialSize != 0 ? monsterData.SpecialSize : model.Size;
        data = new Fighter_data { isIdle = isIdlePlay, size = size };
        data.init(monsterData.ID, monsterData.IsBoss, monsterData.cur_HP, monsterData.HP, monsterData.ATK, interval,
            isIdlePlay ? speed * ShowSpeedFactor : speed, isEnemy, fighter, model.AttackType, size * model.BigOffset);

        look.Fit(data);
        Object.Layer = isEnemy ? BattleView.s_enemy_layer : BattleView.s_self_layer;
        Play(FighterMotions.Idle, loop: true);
        SetPlaySpeed(WaitingPlaySpeed);
    }

    /// <summary>Names the record that keeps this unit's life between tower battles.</summary>
    public void SetRecord(int instructorId, int index) =>
        (_tower_record_instructorId, _tower_record_index) = (instructorId, index);

    /// <summary>Makes the unit solid and gives it its behaviour. The tree is started later.</summary>
    public void EnterFight(BehaviourPlan? plan)
    {
        SetPlaySpeed(1);
        body.Enter(data!);
        if (data!.isHero)
            look.OutlineHero(data.isEnemy);
        tree.Plan = plan;
    }

    /// <summary>The unit's step in each frame of a running fight.</summary>
    public void Update_run()
    {
        if (BattleModel.s_fight_pause || data is not { isDead: false })
            return;
        // The start banner lasts equally long at every speed, and must not give a faster battle more charge.
        float seconds = Clocks.FrameTime * (tree.IsBusy ? BattleModel.s_fight_speed : 1);
        data.AddSkillTime(seconds);
        if (data.IsSkillCharged && (data.isEnemy || GameApp.GetModel<SaveModel>().battle_skill_auto))
            Rules.SetSkillIdToShootTimeWait(this);
        // The caster of a time stop makes up for the time that the scaled clock withholds.
        if (Rules.CheckSelfShowShootTime(this))
            skeleton.Advance(Math.Max(0, Clocks.RealFrameTime - Clocks.FrameTime));
        body.Settle(seconds);
        buffs.Advance(seconds);
    }

    /// <summary>Plays an animation at the battle's speed. A loop that plays already goes on.</summary>
    public void Play(string key, bool loop)
    {
        string name = key == FighterMotions.Attack ? FighterMotions.AttackOf(skeleton) : key;
        if (skeleton.HasAnimation(name))
            skeleton.Play(name, loop);
        else
            Log.Error($"{data?.monsterId}动作{key}缺失");
        SetPlaySpeed(BattleModel.s_fight_speed);
    }

    /// <summary>Begins a hero's normal attack, which <see cref="HasStruck"/> follows.</summary>
    public void PlayAttack()
    {
        _attackHappen = false;
        Play(FighterMotions.Attack, loop: false);
        SetPlaySpeed(BattleModel.s_fight_speed * (1 + data!.buff_add_speed));
    }

    /// <summary>Begins a skill animation, which <see cref="SkillHitIndex"/> follows.</summary>
    public void PlaySkill(string key, float timeScale)
    {
        SkillHitIndex = -1;
        BattleSounds.Cast();
        Play(key, loop: false);
        SetPlaySpeed(BattleModel.s_fight_speed * timeScale);
    }

    public void SetPlaySpeed(float speed) => skeleton.Speed = speed;

    /// <summary>The fire point of a unit that is about to shoot; if it has none, that is logged.</summary>
    public Vector2? RequireFirePoint()
    {
        if (look.FirePoint == null)
            Log.Error($"远程{data?.attackId}未设置发射点");
        return look.FirePoint;
    }

    public void FaceToTarget()
    {
        if (data?.attackTarget is { } target)
            look.Face(right: target.GetPos().X > data.GetPos().X);
    }

    public void FaceToRight() => look.Face(right: true);

    public void EnemyFaceToLeft() => look.Face(right: false);

    public bool CheckAlive() => data is { isDead: false };

    public void ResetAttackTarget() => data?.attackTarget = null;

    /// <summary>With false, makes the unit as light as one that walks.</summary>
    public void ChangeMassStatus(bool isStatic)
    {
        if (!isStatic)
            body.Lighten(data!.isHero);
    }

    /// <summary>The nominal seconds from the start of a skill to its first hit. Casts follow the cues.</summary>
    public float GetSkillHitTime() => .2f;

    public void AddBuff(E_buff buff, float time)
    {
        if (CheckAlive())
            buffs.Add(buff, time);
    }

    /// <summary>Shows a blast on the unit, mirrored if it is to turn.</summary>
    public void ShowBeHitEffect(E_hit_effect type, bool needTurn, float time)
    {
        if (CheckAlive())
            look.ShowBlast(type, needTurn, time);
    }

    /// <summary>Pushes the unit away from a position. A boss stands firm.</summary>
    public void ShowBeHitBack(float hitBack, Vector2 pos)
    {
        if (data is { IsBoss: not 1 })
            body.Push(hitBack, pos);
    }

    /// <summary>The unit falls, fades and goes back to its pool.</summary>
    public void ShowBeKill()
    {
        if (!CheckAlive())
            return;
        LeaveFight();
        RecordTowerLife();
        BattleSounds.Fall(data!);
        Play(FighterMotions.Dead, loop: false);
        float seconds = DyingSeconds / BattleModel.s_fight_speed;
        Object.Sequence()
            .Interval(seconds * (1 - FadeShare))
            .Append(skeleton.FadeTo(0, seconds * FadeShare))
            .OnComplete(Despawn);
    }

    public void Despawn() => Pools.Despawner(this);

    public void OnSpawned()
    {
        skeleton.Cued += HandleSkeletonEvent;
        skeleton.Completed += IdleAfterAction;
        EventManager.instance.AddListener<Event_battle_spawnAll>(_ => Despawn(), Use);
        EventManager.instance.AddListener<BattleIdlePlay.Event_battle_end_all_die>(_ => FallInShow(), Use);
        GameApp.RegisterEvent<Event_tower_recordLife>(_ => RecordTowerLife(), Use);
    }

    public void OnDespawned()
    {
        LeaveFight();
        look.Clear();
        skeleton.Cued -= HandleSkeletonEvent;
        skeleton.Completed -= IdleAfterAction;
        SetRecord(-1, -1);
        data = null;
    }

    /// <summary>Whoever still holds the unit's data sees it as dead from now on.</summary>
    private void LeaveFight()
    {
        data?.isDead = true;
        tree.Stop();
        buffs.Clear();
        body.Leave();
        look.HideSide();
        Rules.ReleaseShootTime(this);
    }

    private float AttackInterval(Real_MonsterData stats)
    {
        float interval = TableManager.It.table.BattleAttackDataByID.GetValueOrDefault(stats.AttackType)?.AtkSpeed ?? 1;
        if (skeleton.FindMotion(FighterMotions.Attack) is not { Length: var length })
            Log.Error("未找到动画");
        else if (length > interval)
            Log.Error($"{stats.ID}模型攻击{stats.AttackType}间隔{interval}小于一次攻击动画播放时间{length}");
        return interval;
    }

    private void HandleSkeletonEvent(string cue)
    {
        if (cue == FighterMotions.Blow)
            _attackHappen = true;
        else if (cue == $"{FighterMotions.SkillHit}{SkillHitIndex + 1}")
            SkillHitIndex++;
    }

    private void IdleAfterAction(string animation)
    {
        if (!skeleton.Loops && CheckAlive())
            Play(FighterMotions.Idle, loop: true);
    }

    private void FallInShow()
    {
        if (data is { isIdle: true })
            data.BeHitPlainly(int.MaxValue);
    }

    private void RecordTowerLife()
    {
        if (data is not { isIdle: false })
            return;
        GameApp.SendCommand(new Command_tower_recordLife_oneByOne
        {
            instructorId = _tower_record_instructorId,
            index = _tower_record_index,
            lifeProgress = data.isDead ? 0 : data.LifeShare,
            isEnemy = data.isEnemy,
        });
    }

    /// <summary>A running buff, with its whole and its remaining seconds.</summary>
    public sealed class class_buff
    {
        public E_buff type;
        public float max_time;
        public float cur_time;
    }

    /// <summary>Asks every unit to store its life for the next tower battle.</summary>
    public sealed class Event_tower_recordLife;
}
