/*
 * Waits for cue 0, then frees the caster and delivers the hits without him. Cast chooses a target,
 * plays the animation, chooses again if the target died meanwhile, and calls Launch, which either
 * strikes at once or awaits the flight and then PlayTimeline. The hits read target, faceRight and
 * landing, so ChooseTarget and Launch must have set them first.
 */
using Kelvory.Game.Battle.Fighters;
using static Kelvory.Game.Battle.Skills.BattleSkillScriptObject;

namespace Kelvory.Game.Battle.Skills.Casting;

/// <summary>
/// A skill that is sent to a target at the animation's first hit cue. From then on it no longer needs its caster: its
/// hits land along a timeline, where the target stood at the launch.
/// </summary>
public sealed class RangedCast(Fighter_control caster, BattleSkillScriptObject skill) : SkillCast(caster, skill)
{
    private const float BurstSeconds = 2;

    private Fighter_data target = null!;
    private Vector2 landing;
    private bool faceRight;

    protected override async Task Cast()
    {
        if (!ChooseTarget())
        {
            Log.Info($"远程没有找到技能目标  优先经理{Skill.优先经理}     目标优先级{Skill.目标优先级}");
            return;
        }

        // Read before ReleaseCaster gives up the lock, because the flight still needs the answer
        // afterwards.
        bool isShootTime = Rules.CheckSelfShowShootTime(Caster);
        BeginAnimation();
        if (!await ReachHit(0))
            return;
        if (target.isDead && !ChooseTarget())
        {
            Log.Info("二次寻找目标失败，停止施法");
            return;
        }

        ReleaseCaster();
        if (Caster.RequireFirePoint() is { } firePoint)
            await Launch(firePoint, isShootTime);
    }

    private bool ChooseTarget()
    {
        if (Rules.GetSkillTarget(Data, Skill) is not { } found)
            return false;
        // The field outlives Data.attackTarget, which ReleaseCaster sets to null before the
        // launch.
        Data.attackTarget = target = found;
        if (target != Data)
            Caster.FaceToTarget();
        faceRight = Caster.Look.FacesRight;
        return true;
    }

    private async Task Launch(Vector2 firePoint, bool isShootTime)
    {
        landing = target.fighter.Position;
        var effect = SpawnEffect(faceRight);
        // This list needs its own branch: PlayTimeline would read it as one hit of factor 0 and
        // skip it, so the buff would never be raised.
        if (Skill.远程伤害序列 == SkillHit.Instant)
        {
            effect.SetData(0, landing);
            _skillRunEffect(0);
        }
        else
        {
            await effect.FlyToTarget(firePoint, landing, isShootTime);
            effect.SetData(0, landing);
            await PlayTimeline();
        }

        effect.SetBackPoolTime(Skill.子弹落地爆炸效果 ? BurstSeconds : 0);
    }

    private async Task PlayTimeline()
    {
        float last = 0;
        foreach (var hit in SkillHit.OfRangedSkill(Skill.远程伤害序列))
        {
            if (hit.Moment < last)
            {
                Log.Error($"时间异常{hit.Moment}    {last}");
                return;
            }

            // With an animation time of 2, moments .25 and .75, rate 1 and fight speed 2, the wait
            // is 2 * .5 / 1 / 2 = .5 seconds. Equal moments give 0 and strike without a wait.
            float seconds = Skill.远程动画时间 * (hit.Moment - last) / Skill.动作速率 / BattleModel.s_fight_speed;
            if (seconds > 0)
                await Wait.Seconds(seconds, life: Battle);
            last = hit.Moment;
            if (hit.Factor != 0)
                _skillRunEffect(hit.Factor);
        }
    }

    private void _skillRunEffect(float factor)
    {
        // Checks the battle only, not CanGoOn, so a hit still lands after its caster has died or
        // fainted.
        if (!BattleRuns)
            return;
        var hit = new BattleView.Event_battle_skill_long_hit
        {
            hitData = target,
            needTurn = Skill.效果带方向 && !faceRight,
            limit = Limit(hitOne: Skill.BUFF == E_buff.加速 || Skill.命中效果 == E_hit_effect.Orlunde),
        };
        Strike(hit, factor, landing, faceRight);
    }
}
