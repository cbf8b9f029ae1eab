using Kelvory.Game.Battle.Field;
using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Battle.Skills.Shows;
using Kelvory.Game.Home.Pools;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Skills.Casting;

/// <summary>
/// One use of a skill, from the start of its animation to its last hit. However it ends, it releases the caster's
/// tree and the skill lock.
/// </summary>
public abstract class SkillCast(Fighter_control caster, BattleSkillScriptObject skill)
{
    private bool isCasterReleased;

    protected static FightSystem Rules => GameApp.GetSystem<FightSystem>();

    protected static bool BattleRuns => GameApp.GetModel<BattleModel>().battle_run;

    /// <summary>The life of all waits: a battle that stops cancels its casts.</summary>
    protected Life Battle { get; } = GameApp.GetModel<BattleModel>().Battle;

    protected Fighter_control Caster => caster;

    /// <summary>The caster's state. It stays dead when the unit goes back to its pool and is used again.</summary>
    protected Fighter_data Data { get; } = caster.data!;

    protected BattleSkillScriptObject Skill => skill;

    protected bool CanGoOn => BattleRuns && !Data.isDead && !Data.inFaint;

    private bool IsAnimating => caster.skeleton is { Animation: FighterMotions.Skill, IsPlaying: true };

    public async Task Run()
    {
        try
        {
            if (CanGoOn)
                await Cast();
        }
        finally
        {
            ReleaseCaster();
        }
    }

    protected abstract Task Cast();

    /// <summary>Starts the caster's animation and, if he holds the lock, the timer of his time stop.</summary>
    protected void BeginAnimation()
    {
        caster.PlaySkill(FighterMotions.Skill, skill.动作速率);
        if (Rules.CheckSelfShowShootTime(caster))
            Rules.SetShootTimeCheck(Data.skillId, caster);
    }

    /// <summary>Waits for a hit cue. False if the cast is broken off, or the cue never comes.</summary>
    protected async Task<bool> ReachHit(int index)
    {
        // Two cues can share a frame, so the index may be past this one already.
        if (caster.SkillHitIndex < index)
            await Wait.Until(() => !CanGoOn || caster.SkillHitIndex >= index || !IsAnimating, Battle);
        if (CanGoOn && caster.SkillHitIndex < index && caster.skeleton.Animation == FighterMotions.Skill)
            Log.Error($"The animation of skill {skill.skillId} has no cue {FighterMotions.SkillHit}{index}.");
        return CanGoOn && caster.SkillHitIndex >= index;
    }

    /// <summary>Lets the caster's tree go on, also while hits are on their way. Only the first call counts.</summary>
    protected void ReleaseCaster()
    {
        if (isCasterReleased)
            return;
        isCasterReleased = true;
        (Data.skillStatus, Data.attackTarget) = (Fighter_data.E_skillStatus.end, null);
        if (caster.data == Data)
            Rules.ReleaseShootTime(caster);
    }

    /// <summary>The effect lies among the units, so that <see cref="DepthOrder"/> can keep it behind them.</summary>
    protected Battle_skill_effect SpawnEffect(bool faceRight)
    {
        var layer = UIManager.It.GetBattleLayerRoot(UIManager.BattleLayer.person);
        var effect = GameApp.GetUtility<PoolUtility>().Spawner(E_Pool.battle_skill_effect, layer)
            .Get<Battle_skill_effect>()!;
        effect.SetAnimation(skill, faceRight, Data.isEnemy);
        return effect;
    }

    /// <summary>Fills in what all hits of this skill share, and raises the hit.</summary>
    protected void Strike(BattleView.SkillHitEvent hit, float factor, Vector2 position, bool faceRight)
    {
        hit.dam = (int)(Data.GetAtk() * (factor * Data.skillDamRadio));
        (hit.isEnemy, hit.targetIsEnemy) = (Data.isEnemy, Data.isEnemy == skill.友方目标);
        (hit.range, hit.start_pos) = (HitBox.Of(skill, position, faceRight), position);
        (hit.hitType, hit.hitBack) = (skill.命中效果, skill.击退 * BattleModel.s_pix_per_m);
        (hit.buff, hit.buffTime) = (skill.BUFF, skill.BUFF_时间);
        EventManager.instance.Raise(hit);
    }

    /// <summary>The most fighters that one hit strikes.</summary>
    protected static int Limit(bool hitOne) => hitOne ? 1 : 99;
}
