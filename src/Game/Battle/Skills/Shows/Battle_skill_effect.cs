using Kelvory.Engine.Animation;
using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Battle.Hud;
using Kelvory.Game.Home.Pools;
using Kelvory.Game.Shell;
using static Kelvory.Game.Battle.Skills.BattleSkillScriptObject;

namespace Kelvory.Game.Battle.Skills.Shows;

/// <summary>
/// What a skill looks like on the field: a figure with the motions "Fly", "Hit0", "Hit1" ... and "boom". It plays on
/// during its own skill's time stop.
/// </summary>
public sealed class Battle_skill_effect : Component, IPooled
{
    private const float ShortestFlight = .2f;
    private const float HeldAlpha = .3f;
    private const float FadeSeconds = .2f;
    private const string Fly = "Fly", Boom = "boom";

    [Node] private Figure figure = null!;

    private BattleSkillScriptObject _skill = null!;
    private bool _faceRight, _isEnemyFire;

    /// <summary>The caster whose death cuts the effect short.</summary>
    private Fighter_data? _bindLivePerson;

    /// <summary>The scaled time from which it may go back to its pool.</summary>
    private double backPoolTime;

    private static FightSystem Rules => GameApp.GetSystem<FightSystem>();

    /// <summary>Chooses the skill's figure, which stays unseen until it flies or hits.</summary>
    public void SetAnimation(BattleSkillScriptObject skill, bool faceRight, bool isEnemy)
    {
        (_skill, _faceRight, _isEnemyFire) = (skill, faceRight, isEnemy);
        figure.Skeleton = skill.动画预制件;
        Object.LocalScale = new(faceRight ? 1 : -1, 1);
    }

    /// <summary>Shows a hit, or the burst of a projectile, at this position.</summary>
    public void SetData(int hitIndex, Vector2 position)
    {
        (Object.Position, Object.LocalRotation) = (position, 0);
        string motion = _skill.子弹落地爆炸效果 ? Boom : $"{FighterMotions.SkillHit}{hitIndex}";
        if (!Show(motion, loop: false))
            Log.Error((motion == Boom ? "子弹落地爆炸，但是没有boom节点" : "技能动画不存在") + _skill.动画预制件);
    }

    /// <summary>Flies in a straight line, on real time if its caster has stopped the time.</summary>
    public async Task FlyToTarget(Vector2 start, Vector2 end, bool isShootTime)
    {
        if (_skill.飞行速度 == 0)
            Log.Error("远程技能需要飞行时间，speed不能为0");
        if (_skill.飞行速度 == 0 || _skill.特效出现点 == E_fireStater.隐藏自身飞向目标)
            return;
        var way = _faceRight ? end - start : start - end;
        float speed = _skill.飞行速度 * BattleModel.s_pix_per_m * BattleModel.s_fight_speed;
        float seconds = Math.Max(ShortestFlight, way.Length() / speed);
        Object.LocalRotation = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
        Show(Fly, loop: true);
        for (float flown = 0; flown < seconds; flown += Clocks.FrameTimeOf(ClockFor(isShootTime)))
        {
            Object.Position = Vector2.Lerp(start, end, flown / seconds);
            await Wait.Frame(Use);
        }
    }

    /// <summary>Goes back to the pool after so many seconds, but not before the hit that it shows has played.</summary>
    public void SetBackPoolTime(float time) => backPoolTime = Clocks.Now + time;

    public void BindPersonLive(Fighter_data liveData) => _bindLivePerson = liveData;

    /// <summary>Cuts a skill of the player's short, and tells the hero's head. An enemy's effect plays on.</summary>
    public void BeInterrupt()
    {
        if (_isEnemyFire)
            return;
        EventManager.instance.Raise(new instructor_head.Event_skillBeInterupt { skillId = _skill.skillId });
        Despawn();
    }

    public void OnSpawned()
    {
        (backPoolTime, _bindLivePerson) = (double.PositiveInfinity, null);
        EventManager.instance.AddListener<Event_battle_spawnAll>(_ => Despawn(), Use);
    }

    public void OnDespawned() =>
        (figure.Object.Active, figure.Alpha, Object.LocalRotation, Object.Layer) = (false, 1, 0, 0);

    protected override void OnUpdate()
    {
        bool isShootTime = !_isEnemyFire && Rules.CurrentShootTime_SkillId == _skill.skillId;
        figure.Clock = ClockFor(isShootTime);
        Fade(isHeld: GameSpeed.Frozen && !isShootTime);
        figure.Object.Active &= figure.IsPlaying;
        if (!_isEnemyFire && _bindLivePerson is { isDead: true })
            BeInterrupt();
        else if (Clocks.Now >= backPoolTime && !figure.Object.Active)
            Despawn();
    }

    /// <summary>An effect that another hero's time stop holds must not hide the fighters behind it.</summary>
    private void Fade(bool isHeld)
    {
        float step = Clocks.RealFrameTime / FadeSeconds;
        figure.Alpha = isHeld ? Math.Max(HeldAlpha, figure.Alpha - step) : Math.Min(1, figure.Alpha + step);
    }

    private static Clock ClockFor(bool isShootTime) => isShootTime && !GameSpeed.Paused ? Clock.Real : Clock.Scaled;

    private bool Show(string motion, bool loop)
    {
        figure.Speed = _skill.动作速率 * BattleModel.s_fight_speed;
        figure.Object.Active = figure.HasAnimation(motion);
        return figure.Object.Active && figure.Play(motion, loop);
    }

    private void Despawn() => GameApp.GetUtility<PoolUtility>().Despawner(this);
}
