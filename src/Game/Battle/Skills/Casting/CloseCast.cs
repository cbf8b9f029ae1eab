/*
 * Matches the entries of a damage list to the hit cues of the caster's animation, so entry n
 * strikes when ReachHit(n) succeeds. Cast settles target and facing once, before the animation
 * starts, and all hits share them; the position is read afresh for each hit. _skillRunEffect
 * builds the event, and Strike completes and raises it.
 */
using Kelvory.Game.Battle.Fighters;
using static Kelvory.Game.Battle.Skills.BattleSkillScriptObject;

namespace Kelvory.Game.Battle.Skills.Casting;

/// <summary>A skill that strikes around or in front of its caster, once for each hit cue of his animation.</summary>
public sealed class CloseCast(Fighter_control caster, BattleSkillScriptObject skill) : SkillCast(caster, skill)
{
    protected override async Task Cast()
    {
        // The target may have fallen while the caster waited for the lock.
        if (!Data.CheckTargetAlive())
            Data.attackTarget = Rules.GetAttackTarget(Data);
        Caster.FaceToTarget();
        bool faceRight = Caster.Look.FacesRight;
        var target = Skill.友方目标 ? Data : Data.attackTarget;

        BeginAnimation();
        var effect = SpawnEffect(faceRight);
        // Kept from the start because the pooled effect can go back before the last hit; once this
        // use is over, hits still strike but no longer touch it.
        var effectUse = effect.Use;
        effect.Object.Layer = Caster.Object.Layer;
        effect.SetBackPoolTime(Skill.动作总时间 / Skill.动作速率);
        effect.BindPersonLive(Data);
        foreach (var (index, hit) in SkillHit.OfCloseSkill(Skill.伤害序列).Index())
        {
            if (!await ReachHit(index))
            {
                // Only a faint is handled here, since the effect watches for the caster's death
                // itself through BindPersonLive.
                if (Data.inFaint && !effectUse.IsOver)
                    effect.BeInterrupt();
                return;
            }

            if (!effectUse.IsOver)
                effect.SetData(index, Caster.Object.Position);
            _skillRunEffect(index, hit.Factor, target, faceRight);
        }
    }

    private void _skillRunEffect(int hitIndex, float factor, Fighter_data? target, bool faceRight)
    {
        var hit = new BattleView.Event_battle_skill_hit
        {
            hitIndex = hitIndex,
            hitData = target,
            rangeType = Skill.碰撞区域模式,
            limit = Limit(hitOne: Skill.碰撞区域模式 == E_rangeOffsetType.左对齐范围单筛),
        };
        Strike(hit, factor, Caster.Object.Position, faceRight);
    }
}
