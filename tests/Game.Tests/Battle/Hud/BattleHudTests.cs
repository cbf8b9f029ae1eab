using System.Numerics;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Input;
using Kelvory.Engine.Time;
using Kelvory.Game.Battle;
using Kelvory.Game.Battle.Displays;
using Kelvory.Game.Battle.Hits;
using Kelvory.Game.Battle.Hud;
using Kelvory.Game.Battle.Skills;
using Kelvory.Game.Battle.Skills.Shows;
using Kelvory.Game.Core.Scheduling;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Tests.Battle.Hud;

public class BattleHudTests : BattleScreenTest
{
    [Theory]
    [InlineData(1234, false, false, "-1.23K", "#ffffff")]
    [InlineData(2500, true, false, "-2.50K", "#ec566e")]
    [InlineData(80, true, true, "-80", "#fad344")]
    [InlineData(-300, false, true, "+300", "#c8ff51")]
    public void A_number_tells_the_kind_of_hit(int damage, bool critical, bool skill, string text, string color)
    {
        var shown = Battle_dam_txt.Describe(
            new Event_battle_show_hit_dam { dam = damage, isCir = critical, isSkill = skill });
        Assert.Equal((text, color), (shown.Text, shown.Color.ToString()));
    }

    [Theory]
    [InlineData(false, true, true)]
    [InlineData(true, false, false)]
    [InlineData(true, true, false)]
    public void The_side_without_life_loses_and_a_draw_is_a_loss(bool ownFall, bool enemiesFall, bool won)
    {
        Own(homeLevel: 1, 1);
        Enter();
        StartEndlessFight();
        List<bool> results = [];
        GameApp.RegisterEvent<BattleView.Event_battleEnd>(e => results.Add(e.isWin), View.Life);
        foreach (var fighter in Rules.fighters.Where(one => one.isEnemy ? enemiesFall : ownFall))
            fighter.BeHitPlainly(int.MaxValue);
        Frames(30);
        Assert.Equal([won], results);
        Assert.StartsWith("0/", (won ? View.battle_Info_Ui.enemy : View.battle_Info_Ui.self).blood_txt.Text);
    }

    [Fact]
    public void The_bars_start_full_with_the_life_of_all_who_stand_there_and_a_boss_has_his_own()
    {
        Own(homeLevel: 1, 9, 12);
        Enter("23137,22137,4|20014");
        var hud = View.battle_Info_Ui;
        Click(Editor.startBtn);
        Until(() => Model.battle_run);
        Assert.Equal(Rules.fighters.Where(one => !one.isEnemy).Sum(one => one.life), hud.self.MaxLife);
        Assert.Equal(Rules.fighters.Where(one => one.isEnemy).Sum(one => one.life), hud.enemy.MaxLife);

        var boss = Model.Bind_boss!.data!;
        boss.BeHitPlainly(boss.life / 2);
        Frames(2);
        Assert.EndsWith("(50.0%)", hud.boss_node.boss_life_txt.Text);
    }

    [Fact]
    public void A_repeated_buff_has_one_mark_and_marks_and_bars_go_with_the_buff_or_the_fighter()
    {
        Own(homeLevel: 1, 1);
        Enter();
        StartEndlessFight();
        var wolf = Rules.fighters.First(one => one.isEnemy);
        Stun();
        Stun();
        Frames(1);
        var bar = Shown<BattleSoldierLifeBar>(UI).Single(one => one.Fill.FillAmount < .6f);
        Assert.True(Shown<Battle_buff>(wolf.Control).Single().faint.Active);
        Assert.Single(bar.buffs.Object.Children, icon => icon.Active);

        Play(1.1);
        Assert.Empty(Shown<Battle_buff>(UI));
        Assert.DoesNotContain(bar.buffs.Object.Children, icon => icon.Active);

        Stun();
        wolf.BeHitPlainly(int.MaxValue);
        Frames(1);
        Assert.Empty(Shown<Battle_buff>(UI));
        Assert.False(bar.IsRunning);

        void Stun() => wolf.BeHit(BattleSkillScriptObject.E_buff.眩晕, buffTime: 1, false, wolf.maxLife / 4, false, true,
            BattleSkillScriptObject.E_hit_effect.普通, false);
    }

    [Fact]
    public void Numbers_on_one_spot_make_way_for_each_other_and_those_without_room_are_left_out()
    {
        Own(homeLevel: 1, 1);
        Enter();
        StartEndlessFight();
        for (int hit = 0; hit < 10; hit++)
            Hero(1).BeHitPlainly(1000, byHero: true);

        Assert.Equal(3, Shown<Battle_dam_txt>(UI).DistinctBy(number => number.Object.Position).Count());
        Assert.Equal(3, Shown<Battle_dam_txt>(UI).Count);
        Frames(1);
        Assert.Equal("990K", Shown<BattleSoldierLifeBar>(UI).Single().hpT.Text);
    }

    [Fact]
    public void The_numbers_of_plain_hits_give_way_to_that_of_a_skill()
    {
        Own(homeLevel: 1, 1);
        Enter();
        StartEndlessFight();
        for (int hit = 0; hit < 10; hit++)
            Hero(1).BeHitPlainly(1000, byHero: true);
        Hero(1).BeHit(BattleSkillScriptObject.E_buff.none, 0, false, 5000, false, beSkillHit: true,
            BattleSkillScriptObject.E_hit_effect.普通, false);

        var numbers = Shown<Battle_dam_txt>(UI).OrderBy(number => number.Object.Position.Y);
        Assert.Equal(["-5.00K", "-1.00K", "-1.00K"], numbers.Select(number => number.dam_txt.Text));
    }

    [Fact]
    public void Numbers_of_hits_in_a_row_do_not_cover_each_other_while_they_rise()
    {
        Own(homeLevel: 1, 1);
        Enter();
        StartEndlessFight();
        int most = 0;
        for (int frame = 0; frame < 60; frame++)
        {
            // At ever longer intervals, of one to five frames.
            if (frame is 0 or 1 or 3 or 6 or 10 or 15 or 30 or 32 or 36 or 41)
                Hero(1).BeHitPlainly(1000, byHero: true);
            Frames(1, FrameSeconds);
            var areas = Shown<Battle_dam_txt>(UI).Where(number => number.Object.LocalScale.X > .8f)
                .Select(number => Rect.Around(number.Object.Position, new Vector2(60, 16) * number.Object.LocalScale))
                .ToList();
            most = Math.Max(most, areas.Count);
            Assert.DoesNotContain(areas, one => areas.Exists(other => other != one && other.Overlaps(one)));
        }

        Assert.True(most > 1, "Most numbers were left out.");
    }

    [Fact]
    public void The_number_over_a_soldier_rises_past_a_hero()
    {
        Own(homeLevel: 1, 1);
        Enter("43230|46230,41230,4");
        StartEndlessFight();
        var (hero, soldier) = (Hero(1).Control, Rules.fighters.First(one => !one.isHero));
        soldier.fighter.Position = hero.Object.Position - new Vector2(0, 90);
        soldier.BeHit(BattleSkillScriptObject.E_buff.none, 0, false, 5000, false, beSkillHit: true,
            BattleSkillScriptObject.E_hit_effect.普通, false);
        Play(.3);
        Assert.True(Shown<Battle_dam_txt>(UI).Single().Object.Position.Y > hero.Look.Top.Y);
    }

    [Fact]
    public void Soldiers_and_skill_effects_are_drawn_behind_a_hero()
    {
        Own(homeLevel: 1, 1);
        Enter("43230|46230,41230,4");
        StartEndlessFight();
        foreach (var enemy in Rules.fighters.Where(one => one.isEnemy))
            enemy.skillTotalTime = 0;
        Until(() => Shown<Battle_skill_effect>(UI).Count > 0);
        Frames(1);

        var hero = Hero(1).Control.Object;
        var soldier = Rules.fighters.First(one => !one.isHero).Control.Object;
        soldier.Position = hero.Position - new Vector2(0, 20);
        Frames(1);
        Assert.True(soldier.SiblingIndex < hero.SiblingIndex);
        Assert.NotNull(hero.Parent!.Children[0].Get<Battle_skill_effect>());
    }

    [Fact]
    public void The_speed_steps_once_it_is_unlocked_and_x4_is_only_shown_to_others_than_vips()
    {
        Own(homeLevel: 1, 1);
        Save.battle_speed_select = 4;
        Enter();
        StartEndlessFight();
        Click(Controls.speed_btn);
        Assert.Equal(1, BattleModel.s_fight_speed);

        GameApp.GetUtility<UnlockUtility>().SetForceUnlock(E_unlock.战斗_双倍速);
        Click(Controls.speed_btn);
        Click(Controls.speed_btn);
        Assert.Equal("x4", Shown<SpeedButton>(Controls).Single().speed_btn_speed_txt.Text);
        Assert.Equal(1.5f, BattleModel.s_fight_speed);
        Play(1.1);
        Assert.Equal((1, 1f), (Save.battle_speed_select, BattleModel.s_fight_speed));
    }

    [Fact]
    public void A_tap_fires_only_a_charged_skill_and_a_pause_does_not_thaw_its_time_stop()
    {
        Own(homeLevel: 1, 1);
        Enter();
        StartEndlessFight();
        var (hero, head) = (Hero(1), Shown<instructor_head>(Controls).Single());
        Click(head);
        Assert.False(hero.hand_use_skill);

        hero.skillTime = hero.skillTotalTime;
        Play(1);
        Assert.True(head.CardGlow.Active);
        Assert.Same(head.button, Controls.heads.GuideTargets.Single().Control);
        Click(head);
        Until(() => Clocks.Scale < 1);

        Press(Key.Escape);
        Assert.Equal(0, Clocks.Scale);
        Play(3, framesPerSecond: 10);
        Click(Controls.pause_panel_continue);
        Assert.Equal(GameSpeed.FrozenScale, Clocks.Scale);
        Play(3);
        Assert.Equal(1, Clocks.Scale);
        Assert.False(head.CardGlow.Active);
        Assert.InRange(hero.skillTime, 1, 3);
    }
}
