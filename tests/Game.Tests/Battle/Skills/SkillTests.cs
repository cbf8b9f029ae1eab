using System.Numerics;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Time;
using Kelvory.Game.Battle;
using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Battle.Skills;
using Kelvory.Game.Battle.Skills.Shows;
using Kelvory.Game.Config;
using Kelvory.Game.Core;
using Kelvory.Game.Ui.Panels;
using static Kelvory.Game.Battle.Skills.BattleSkillScriptObject;

namespace Kelvory.Game.Tests.Battle.Skills;

public class SkillTests : BattleScreenTest
{
    private const int FirstMonsterSkill = 2000;

    public enum Mishap
    {
        Stunned,
        Killed,
        TargetKilled,
        NoEnemyLeft,
    }

    private enum Step
    {
        Waiting,
        WindUp,
        FirstCue,
        Released,
    }

    public static TheoryData<Mishap> Mishaps => [.. Enum.GetValues<Mishap>()];

    [Theory]
    [InlineData(E_rangeOffsetType.中轴, false, 0)]
    [InlineData(E_rangeOffsetType.左对齐, false, -100)]
    [InlineData(E_rangeOffsetType.左对齐范围单筛, true, 100)]
    public void A_hit_box_lies_around_or_in_front_of_the_caster(E_rangeOffsetType mode, bool right, float x)
    {
        var skill = skill_config.Parse($"# comment\n碰撞区域模式\t碰撞区域\t碰撞区域y偏移\t动作速率\n{mode}\t2;0.5\t0.4\t\n").Single();
        Assert.Equal(1, skill.动作速率);
        Assert.Equal(Rect.Around(new(x, 20), new(200, 50)), HitBox.Of(skill, Vector2.Zero, right));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2.5f)]
    public void Every_skill_lands_all_its_hits_on_the_side_that_it_aims_at(float speed)
    {
        foreach (var skill in skill_config.Load())
        {
            var caster = Stage(skill);
            BattleModel.s_fight_speed = speed;
            List<BattleView.SkillHitEvent> hits = [];
            EventManager.instance.AddListener<BattleView.Event_battle_skill_hit>(hits.Add, Model.Battle);
            EventManager.instance.AddListener<BattleView.Event_battle_skill_long_hit>(hits.Add, Model.Battle);
            Reach(Step.Released, caster);
            Play(4, framesPerSecond: 20);

            var listed = SkillHit.OfCloseSkill(skill.伤害序列).Concat(SkillHit.OfRangedSkill(skill.远程伤害序列));
            Assert.Equal(listed.Select(hit => (int)(caster.atk * (hit.Factor * caster.skillDamRadio))),
                hits.Select(hit => hit.dam));
            Assert.All(hits, hit => Assert.Equal(skill.友方目标, hit.targetIsEnemy == caster.isEnemy));
            Assert.True(hits[0].range.Grown(15).Contains(hits[0].start_pos));
            AssertAllFree(caster, $"skill {skill.skillId}");
            Leave();
        }
    }

    [Theory]
    [MemberData(nameof(Mishaps))]
    [Trait("Speed", "Slow")]
    public void No_skill_keeps_the_lock_or_the_time_whatever_befalls_its_caster(Mishap mishap)
    {
        foreach (var skill in skill_config.Load())
        {
            foreach (var step in Enum.GetValues<Step>())
            {
                var caster = Stage(skill);
                Reach(step, caster);
                Befall(mishap, caster);
                Play(7, framesPerSecond: 10);
                AssertAllFree(caster, $"skill {skill.skillId} at {step}");
                Leave();
            }
        }
    }

    [Fact]
    public void A_hero_who_is_walled_in_still_reaches_the_target_of_his_skill()
    {
        Own(homeLevel: 1, 1);
        Save.battle_skill_auto = true;
        Enter("23137,22137,6|23137,22137,6");
        StartEndlessFight();
        var hero = Hero(1);
        Rules.fighters.ForEach(unit => unit.Control.AddBuff(E_buff.眩晕, unit == hero ? 1 : 60));
        hero.attackTarget = null;
        Play(.5);

        // The enemy's soldiers change sides and stand in a ring around him; his targets are outside.
        foreach (var (index, unit) in Rules.fighters.Where(one => one.isEnemy && !one.isHero).Index())
        {
            var (sine, cosine) = MathF.SinCos(index * MathF.Tau / 12);
            (unit.isEnemy, unit.fighter.Position) = (false, hero.fighter.Position + 55 * new Vector2(cosine, sine));
        }

        foreach (var leader in Rules.fighters.Where(one => one.isEnemy))
            leader.fighter.Position = hero.fighter.Position + new Vector2(400, 0);
        hero.skillTime = hero.skillTotalTime;
        Until(() => hero.skillStatus != Fighter_data.E_skillStatus.notHappen, seconds: 5);
        var row = TableManager.It.table.InstructorSkillData.First(skill => skill.SkillID == hero.skillId);
        Assert.Equal(row.CD, hero.skillTotalTime);
    }

    private static void Befall(Mishap mishap, Fighter_data caster)
    {
        List<Fighter_data> victims = mishap switch
        {
            Mishap.Killed => [caster],
            Mishap.TargetKilled => [caster.attackTarget ?? Rules.GetAttackTarget(caster)!],
            Mishap.NoEnemyLeft => Rules.fighters.FindAll(one => one.isEnemy != caster.isEnemy),
            _ => [],
        };
        foreach (var victim in victims)
            victim.BeHitPlainly(int.MaxValue);
        if (mishap == Mishap.Stunned)
            caster.Control.AddBuff(E_buff.眩晕, .3f);
    }

    private static void AssertAllFree(Fighter_data caster, string trial)
    {
        Assert.False(Rules.GetShootTimeRun(), $"{trial}: the lock is held");
        Assert.True(Clocks.Scale == 1, $"{trial}: the time stands");
        Assert.True(caster.skillStatus != Fighter_data.E_skillStatus.running, $"{trial}: the cast runs");
        Assert.True(caster.attackTarget?.isEnemy != caster.isEnemy, $"{trial}: the caster aims at a friend");
        Assert.True(Shown<Battle_skill_effect>(UI).Count == 0, $"{trial}: the effect is out of its pool");
    }

    private static int MonsterWith(int skillId)
    {
        var tables = TableManager.It.table;
        return tables.MonsterData.First(row => tables.BattleModelDataByID[row.Model].Skill / 100 * 100 == skillId).ID;
    }

    /// <summary>Starts a fight of two against two, and returns the one who has this skill.</summary>
    private Fighter_data Stage(BattleSkillScriptObject skill)
    {
        bool isHero = skill.skillId < FirstMonsterSkill;
        int hero = isHero ? skill.skillId - 100 : 1;
        Own(homeLevel: 1, hero, hero == 6 ? 3 : 6);
        Save.battle_skill_auto = true;
        Enter(isHero ? Wolves : $"{MonsterWith(skill.skillId)}|22108");
        StartEndlessFight();
        var caster = isHero ? Hero(hero) : Rules.fighters.Single(one => one.isEnemy && one.skillId != 0);
        (caster.skillTime, caster.skillCdTime) = (caster.skillTotalTime, 90);
        return caster;
    }

    private void Reach(Step step, Fighter_data caster)
    {
        Until(() => caster.skillStatus != Fighter_data.E_skillStatus.notHappen
            || (step == Step.Waiting && Rules.IsWaitingForSkill(caster.Control)));
        if (step == Step.FirstCue)
            Until(() => caster.Control.SkillHitIndex >= 0);
        if (step == Step.Released)
            Until(() => caster.skillStatus == Fighter_data.E_skillStatus.end);
    }

    private void Leave()
    {
        if (Model.battle_run)
            _ = View.StopBattle();
        Until(() => !UI.IsOpen<BattleView>());
        UIPanelStack.It.ClosePopPanelExceptConstView();
    }
}
