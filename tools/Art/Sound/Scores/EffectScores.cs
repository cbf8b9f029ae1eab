using Kelvory.Art.Sound.Noises;
using static Kelvory.Art.Sound.Instrument;

namespace Kelvory.Art.Sound.Scores;

/// <summary>All effects. Those with a pitch use c d e g a, which fit every song they can meet.</summary>
public static class EffectScores
{
    /// <summary>Soft and woody: heard hundreds of times an hour.</summary>
    public static IEnumerable<Sfx> Interface() =>
    [
        new Sfx("ui_popup_common_click", SfxKind.Interface, 3)
            .Strike(Material.Wood, "e5")
            .Strike(Material.Wood, "e6", 0, .3),
        new Sfx("ui_popup_common_click_failed", SfxKind.Interface, 2).Louder(1)
            .Strike(Material.Wood, "d4 c4", step: .09)
            .Tone(0, .07, 170, 110, .5)
            .Tone(.09, .09, 150, 95, .5),
        new Sfx("ui_popup_common_open", SfxKind.Interface, 2).Louder(1)
            .Noise(0, .18, 500, 2400, .12, attack: .07)
            .Strike(Material.Bar, "g4 c5 | a4 d5", .02, .6, .06),
        new Sfx("ui_popup_common_close", SfxKind.Interface, 2)
            .Noise(0, .14, 1800, 450, .12, attack: .02)
            .Strike(Material.Bar, "c5 g4 | d5 a4", 0, .5, .06),
        new Sfx("ui_tab", SfxKind.Interface, 2)
            .Strike(Material.Wood, "a5", 0, .7)
            .Strike(Material.Wood, "a4", .012, .5),
        new Sfx("ui_wheel_tick", SfxKind.Interface, 3).Louder(-2).Hit(Material.Wood, 1050),
    ];

    /// <summary>Bright: pearls on top of the same wood.</summary>
    public static IEnumerable<Sfx> Rewards() =>
    [
        new Sfx("ui_coin", SfxKind.Reward, 3).Louder(-5)
            .Strike(Material.Coin, "e6 a6 | a6 e7 | g6 d7", 0, .5, .055),
        new Sfx("ui_jewel", SfxKind.Reward, 3).Louder(-5)
            .Strike(Material.Bell, "a6 e7 | g6 d7 | e6 a6", 0, .4, .06),
        new Sfx("ui_buy", SfxKind.Reward, 2).Louder(-2)
            .Hit(Material.Wood, 380)
            .Strike(Material.Coin, "a6 e7", .07, .4, .06)
            .Play(Marimba, "c5 e5 g5", .07, .2, 90, .05),
        new Sfx("ui_common_reward", SfxKind.Reward, 2).Louder(-1)
            .Play(Harp, "c5 e5 g5 c6 | g4 c5 e5 a5", 0, .5, 90, .065)
            .Play(Glockenspiel, "e6 g6 a6 c7 | d6 e6 g6 a6", .03, .4, 66, .065),
        new Sfx("ui_task_done", SfxKind.Reward, 2).Louder(-3)
            .Play(Marimba, "g5 c6 | e5 a5", 0, .2, 100, .09)
            .Play(Glockenspiel, "g6 c7 | e6 a6", 0, .3, 62, .09),
        new Sfx("ui_box_open", SfxKind.Reward)
            .Hit(Material.Wood, 240, 0, .6)
            .Hit(Material.Wood, 330, .06, .4)
            .Noise(.08, .5, 400, 3600, .08, attack: .35)
            .Play(Harp, "c4 g4 c5 d5 e5 g5 a5 c6", .14, .6, 88, .055)
            .Play(Glockenspiel, "e6 g6 c7", .5, .5, 80, .08),
        new Sfx("ui_box_common", SfxKind.Reward, 3).Louder(-2)
            .Noise(0, .1, 900, 2600, .5, attack: .01)
            .Play(Marimba, "g4 c5 e5 | a4 d5 g5 | c5 e5 g5", .02, .2, 100, .055)
            .Play(Glockenspiel, "c6 | d6 | e6", .13, .4, 64),
        new Sfx("ui_box_rare", SfxKind.Reward, 2).Louder(2)
            .Noise(0, .3, 500, 4200, .1, attack: .2)
            .Play(Harp, "c4 e4 g4 a4 c5 e5 g5 a5 c6", 0, .7, 92, .04)
            .Play(Trombone, "c4 e4 g4 | a3 c4 e4", .38, .3, 70)
            .Play(Brass, "c4 g4 c5 e5", .7, .8, 76)
            .Play(Glockenspiel, "e6 g6 a6 c7 e7", .7, .5, 88, .07)
            .Drum(Drum.Cymbal, 1, .7, 60),
        new Sfx("ui_card_upgrade", SfxKind.Reward, 3).Louder(-3)
            .Play(Marimba, "c5 d5 e5 g5 | d5 e5 g5 a5 | e5 g5 a5 c6", 0, .15, 98, .05)
            .Play(Glockenspiel, "c6 | d6 | e6", .17, .4, 64),
        new Sfx("ui_card_upgrade_star", SfxKind.Reward).Louder(1)
            .Play(Marimba, "c5 d5 e5 g5 a5 c6", 0, .15, 98, .05)
            .Play(Trombone, "e4 g4 c5", .32, .7, 70)
            .Play(Brass, "c4 g4", .32, .7, 66)
            .Play(Glockenspiel, "e6 g6 c7", .32, .5, 92, .08)
            .Drum(Drum.Cymbal, 1, .32, 50),
        new Sfx("ui_get_star", SfxKind.Reward).Louder(1)
            .Play(Harp, "g4 c5 e5 g5 c6", 0, .5, 90, .05)
            .Play(Trumpet, "g4 c5", .2, .12, 92, .15)
            .Play(Trumpet, "e5", .5, .8, 98)
            .Play(Trombone, "c4 g4 c5", .5, .8, 66)
            .Play(Glockenspiel, "e6 g6 a6 c7", .5, .5, 90, .08)
            .Play(Timpani, "c3", .5, .4, 84),
        new Sfx("ui_evolution_complete", SfxKind.Reward).Louder(3)
            .Play(Timpani, "c3 c3 c3 c3 c3 c3", 0, .1, 112, .08)
            .Tune(Trumpet, "e5/.5 g5/1 e5/.5 d5/1 c5/1 g5/3", .5, 150, 112)
            .Tune(Flute, "e5/.5 g5/1 e5/.5 d5/1 c5/1 g5/3", .5, 150, 114)
            .Tune(Choir, "g3+c4+e4/2 g3+d4/2 g3+c4+e4/3", .5, 150, 60)
            .Tune(Trombone, "c3/2 g3/1 a3/1 c3/3", .5, 150, 58)
            .Play(Timpani, "c3 g2 c3", .5, .5, 96, .8)
            .Play(TubularBells, "c5", 2.1, .9, 80)
            .Drum(Drum.Cymbal, 1, 2.1, 80),
        new Sfx("Levelup_升级音效", SfxKind.Reward) { FileName = "level_up" }
            .Play(Harp, "c4 e4 g4 c5 e5 g5 c6", 0, .6, 92, .05)
            .Play(Trombone, "c4 e4 g4", .35, .7, 66)
            .Play(Glockenspiel, "g6 c7", .35, .5, 88, .1),
        new Sfx("ui_unlock", SfxKind.Reward)
            .Hit(Material.Wood, 420, 0, .4)
            .Hit(Material.Wood, 520, .09, .3)
            .Noise(.1, .4, 500, 3000, .07, attack: .25)
            .Play(Harp, "d5 g5 a5 d6", .2, .7, 88, .08)
            .Play(Glockenspiel, "a6 d7", .52, .6, 84, .1)
            .Play(Choir, "d4 g4 a4", .2, .9, 60),
    ];

    /// <summary>The home base at work.</summary>
    public static IEnumerable<Sfx> Base() =>
    [
        new Sfx("amb_building_start", SfxKind.Base, 2).Louder(-2)
            .Hit(Material.Wood, 460)
            .Hit(Material.Wood, 430, .19)
            .Hit(Material.Wood, 500, .38)
            .Hit(Material.Skin, 150, 0, .5)
            .Hit(Material.Skin, 150, .19, .5)
            .Hit(Material.Skin, 160, .38, .6),
        new Sfx("amb_building_complete", SfxKind.Base, 2).Louder(1)
            .Hit(Material.Wood, 470, 0, .5)
            .Hit(Material.Wood, 540, .12, .5)
            .Hit(Material.Skin, 150, 0, .3)
            .Play(Marimba, "c5 e5 g5 | d5 g5 a5", .26, .2, 96, .06)
            .Play(Harp, "c5 g5 c6 | d5 a5 d6", .44, .7, 90)
            .Play(Glockenspiel, "c6 g6 | d6 a6", .44, .5, 68, .09),
        new Sfx("ship_bell", SfxKind.Base)
            .Strike(Material.Bell, "a5 a5", 0, .5, .34)
            .Noise(0, 1.6, 300, 500, .12, .7, .7),
    ];

    /// <summary>Dry and small: dozens fight at once.</summary>
    public static IEnumerable<Sfx> Battle() =>
    [
        new Sfx("battle_start", SfxKind.Battle).Louder(5)
            .Play(Taiko, "c3 c3 g2", 0, .3, 108, .2)
            .Play(Trombone, "c4 g4", .4, .8, 104)
            .Play(Brass, "c4 g4", .4, .7, 84),
        new Sfx("hit_club", SfxKind.Battle, 3)
            .Hit(Material.Skin, 125)
            .Hit(Material.Wood, 300, 0, .4)
            .Noise(0, .06, 1500, 600, .7, attack: .001),
        new Sfx("hit_sword", SfxKind.Battle, 3)
            .Hit(Material.Steel, 1500, 0, .3)
            .Noise(0, .05, 4200, 1800, .6, attack: .001)
            .Tone(0, .06, 190, 90, .5, .001),
        new Sfx("hit_spear", SfxKind.Battle, 3)
            .Hit(Material.Wood, 520, 0, .6)
            .Noise(0, .05, 2600, 1100, .6, attack: .001)
            .Tone(0, .07, 180, 90, .6, .001),
        new Sfx("hit_claw", SfxKind.Battle, 3)
            .Noise(0, .05, 3000, 1500, .7, 2, .004)
            .Noise(.04, .07, 3400, 1200, .8, 2, .004)
            .Tone(.04, .06, 170, 90, .4, .001),
        new Sfx("shield_block", SfxKind.Battle, 3)
            .Hit(Material.Plate, 430, 0, .5)
            .Tone(0, .09, 160, 80, .7, .001),
        new Sfx("throw", SfxKind.Battle, 3).Louder(-1).Noise(0, .2, 600, 1900, .6, 1.6, .08),
        new Sfx("arrow_shoot", SfxKind.Battle, 3).Louder(-2)
            .Tone(0, .08, 200, 150, .5, .001, 2, 1.4)
            .Noise(.005, .15, 1600, 3800, .35, 1.6, .03),
        new Sfx("arrow_hit", SfxKind.Battle, 3).Louder(-1)
            .Hit(Material.Wood, 430)
            .Noise(0, .03, 2800, 1400, .5, attack: .001),
        new Sfx("gun_shot", SfxKind.Battle, 3)
            .Noise(0, .05, 3600, 1100, 1.2, .8, .0005)
            .Noise(.004, .2, 1100, 240, .8, .8, .001)
            .Tone(0, .1, 180, 60, .8, .001),
        new Sfx("magic_shot", SfxKind.Battle, 3).Louder(-2)
            .Tone(0, .2, 440, 980, .3, .015, 1.5, .7)
            .Noise(0, .2, 900, 3200, .2, 2, .06),
        new Sfx("magic_hit", SfxKind.Battle, 3)
            .Strike(Material.Bell, "e5 | g5 | a5", 0, .25)
            .Noise(0, .16, 2800, 600, .6, attack: .002)
            .Tone(0, .1, 220, 110, .4, .001),
        new Sfx("thunder", SfxKind.Battle, 2).Louder(3)
            .Noise(0, .05, 5000, 2500, 1, .8, .0005)
            .Noise(.05, .05, 4200, 1800, .9, .8, .0005)
            .Noise(.08, .6, 900, 150, 1.3, .8, .002)
            .Tone(.02, .3, 110, 45, .8, .002),
        new Sfx("explosion", SfxKind.Battle, 2).Louder(3)
            .Noise(0, .6, 1100, 150, 1.5, .8, .002)
            .Noise(0, .2, 2600, 700, 1, .8, .001)
            .Tone(0, .3, 120, 45, 1, .002),
        new Sfx("skill_cast", SfxKind.Battle, 2).Louder(3)
            .Noise(0, .35, 500, 3600, .2, attack: .28)
            .Strike(Material.Bar, "a4 e5 a5 | g4 d5 g5", .05, .5, .07)
            .Strike(Material.Bell, "e6 | d6", .28, .3),
        new Sfx("heal", SfxKind.Battle, 2)
            .Strike(Material.Bell, "e5 a5 e6 | d5 g5 d6", 0, .4, .07)
            .Noise(0, .3, 1200, 3000, .06, attack: .15),
        new Sfx("stun", SfxKind.Battle, 2)
            .Tone(0, .3, 520, 230, .4, .005, .5, 1.2)
            .Hit(Material.Wood, 700, 0, .5),
        new Sfx("unit_fall", SfxKind.Battle, 3).Louder(-2)
            .Noise(0, .2, 900, 300, .7, .9, .01)
            .Tone(0, .15, 290, 120, .35, .004),
        new Sfx("boss_roar", SfxKind.Battle, 2).Louder(5)
            .Tone(0, .8, 105, 68, .8, .09, .5, 3.5)
            .Noise(0, .8, 520, 260, .8, 1.6, .1),
    ];

    /// <summary>The music stops for them: the hook once as a fanfare, once with hanging head.</summary>
    public static IEnumerable<Sfx> Stings() =>
    [
        new Sfx("战斗胜利", SfxKind.Sting) { FileName = "battle_won" }
            .Tune(Trumpet, "g4/.33 c5/.33 d5/.34 e5/.5 g5/1 e5/.5 f5/.5 a5/1 f5/.5 g5/.5 b5/.5 d6/.5 c6/3", 0, 132, 112)
            .Tune(Flute, "r/1 e5/.5 g5/1 e5/.5 f5/.5 a5/1 f5/.5 g5/.5 b5/.5 d6/.5 c6/3", 0, 132, 114)
            .Tune(Brass, "r/1 g3+c4+e4/2 a3+c4+f4/2 g3+b3+d4/1.5 g3+c4+e4/3", 0, 132, 54)
            .Tune(Trombone, "r/1 c3/2 f3/2 g3/1.5 c3/3", 0, 132, 58)
            .Tune(Timpani, "r/1 c3/2 f2/2 g2/1.5 c3/.25 c3/.25 c3/1", 0, 132)
            .Tune(Glockenspiel, "r/6.5 c6/.25 e6/.25 g6/.25 c7/2", 0, 132)
            .Drum(Drum.Snare, 6, 2.5, 70, .075)
            .Drum(Drum.Cymbal, 1, .455, 80)
            .Drum(Drum.Cymbal, 1, 2.95, 100),
        new Sfx("战斗失败", SfxKind.Sting) { FileName = "battle_lost" }.Louder(-3)
            .Tune(Clarinet, "c5/.75 e5/1.25 c5/.5 b4/.75 g4/2.75", 0, 84)
            .Tune(Strings, "a3+c4+e4/2 f3+a3+c4/.5 g3+b3+d4/.75 c3+g3+e4/2.75", 0, 84, 60)
            .Tune(Harp, "r/3.25 c4/.25 e4/.25 g4/.25 c5/1", 0, 84)
            .Tune(Timpani, "a2/2 r/1.25 c3/1", 0, 84),
    ];
}
