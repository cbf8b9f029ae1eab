using Kelvory.Game.Battle;
using Kelvory.Game.Battle.Behaviours;
using Kelvory.Game.Battle.Field;
using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Battle.Hits;
using Kelvory.Game.Home;
using Kelvory.Game.Home.Pools;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Shell;

namespace Kelvory.Game.BaseMap.Orders.Voyage;

/// <summary>
/// The boat show's fight on the far shore, played by the battle's own units, which are its children. Outside the
/// tutorial the soldiers do no harm and fall at the first blow.
/// </summary>
public sealed class ShoreFight : Component
{
    private const int MostUnitsBeforeAWave = 4;
    private const int FramesBetweenSorts = 10;
    private const int FullLife = 100;
    private const float ArrowScale = .5f;

    /// <summary>Map units between two soldiers of a wave.</summary>
    private static readonly Vector2 Rank = new(0, .7f);

    private static FightSystem Rules => GameApp.GetSystem<FightSystem>();

    /// <summary>Puts a boss at a position on the map, unless one is alive.</summary>
    public void SpawnBoss(int monsterId, Vector2 place)
    {
        if (!Rules.fighters_forIdlePlay.Exists(static unit => unit is { isEnemy: true, isDead: false }))
            _createPerson(monsterId, place, isEnemy: true).EnemyFaceToLeft();
    }

    /// <summary>Lands a warrior, a shooter and perhaps a shield bearer, unless the shore is crowded.</summary>
    public void SpawnWave(Vector2 place, bool withKnight)
    {
        if (Object.AllBelow<Fighter_control>().Count > MostUnitsBeforeAWave)
            return;
        var soldiers = GameApp.GetUtility<UIUtility>();
        _createPerson(soldiers.GetSoldierID(0).MonsterId, place, isEnemy: false);
        _createPerson(soldiers.GetSoldierID(1).MonsterId, place + Rank, isEnemy: false);
        if (withKnight)
            _createPerson(soldiers.GetSoldierID(2).MonsterId, place - Rank, isEnemy: false);
    }

    protected override void OnCreate()
    {
        EventManager.instance.AddListener<BattleView.Event_battle_target_hit>(Strike, Life);
        EventManager.instance.AddListener<Event_battle_show_long_attack_idleplay>(Shoot, Life);
    }

    protected override void OnUpdate()
    {
        if (Clocks.Frame % FramesBetweenSorts == 0)
            DepthOrder.Sort(Object);
    }

    private void Strike(BattleView.Event_battle_target_hit e)
    {
        if (e is { is_idle_model: true, limit: <= 1, hitData: { isDead: false } target })
            target.BeHitPlainly(e.dam);
    }

    private void Shoot(Event_battle_show_long_attack_idleplay e)
    {
        var arrow = GameApp.GetUtility<PoolUtility>().Spawner(E_Pool.battle_arrow, Object);
        arrow.LocalScale = new Vector2(ArrowScale);
        arrow.Get<Battle_arrow>()!.SetData(e);
    }

    private Fighter_control _createPerson(int monsterId, Vector2 feet, bool isEnemy)
    {
        var stats = Rules.GetFullAttr(monsterId, isEnemy, needCheck: false, enemySkillLevel: 1);
        bool isLesson = GameApp.GetSystem<GuideSystem>()._guideShow;
        (stats.HP, stats.ATK) = isEnemy ? (FullLife, 1) : isLesson ? (FullLife, stats.ATK) : (1, 0);
        stats.cur_HP = stats.HP;
        // A boss's own blow strikes an area, which only the battle window resolves.
        if (isEnemy)
            stats.AttackType = FighterPlans.PlainMelee;

        var unit = Fighter_control.Spawn(stats, Object, default);
        unit.init(stats, isEnemy, unit.Object, isIdlePlay: true);
        unit.data!.attackId = stats.AttackType;
        unit.Object.Position += feet - unit.Look.Feet;
        GameApp.SendCommand(new Command_battle_add_fighter_forIdlePlay { data = unit.data });
        unit.Tree.Plan = FighterPlans.For(unit.data);
        unit.Tree.Start();
        return unit;
    }
}
