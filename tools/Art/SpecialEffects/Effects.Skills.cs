using Kelvory.Art.Drawing;
using static Kelvory.Art.SpecialEffects.Effect;

namespace Kelvory.Art.SpecialEffects;

/// <summary>
/// The skills, named "skill_" and the skill's number, drawn for the hit box that their record gives them. Facing right;
/// 0,0 is the ground under the caster for close skills and under the target for far ones. "Fly" is the flight to the
/// target.
/// </summary>
public static partial class Effects
{
    private static IEnumerable<Effect> Skills() =>
        new[] { CloseSkills(), FarSkills(), MonsterSkills() }.SelectMany(s => s)
            .Select(s => s with { Below = Effect.UnitAboveGround });

    private static IEnumerable<Effect> CloseSkills() =>
    [
        new("skill_101", [("streak", Streaks("#6fb4ff")), ("star", Flash("#6fb4ff", 56, 8, .4)),
            .. Copies("spark", 8, _ => Spark("#6fb4ff"))],
            $"""
            Hit0 .3
            {Thrust(.8)}
            Hit1 .3
            {Thrust(1)}
            Hit2 .5
            {Thrust(1.25)}
              star move 0:196,-60
              star size 0:.2,.2 .12:1.3,1.3/out .4:.3,.3/in
              star turn 0:0 .4:50
            {Burst("spark", 8, 90, .45, .04, x: 200, y: -60)}
            """),
        new("skill_103",
            [("fist", BigFist()), ("pow", Flash(Sun, 70, 10, .58)), .. Copies("spark", 7, _ => Spark(Fire))],
            $"""
            Hit0 .3
              pow move 0:110,-60
              pow size 0:.2,.2 .08:.9,.9/out .28:.2,.2/in
            Hit1 .3
              pow move 0:150,-72
              pow size 0:.2,.2 .08:1,1/out .28:.2,.2/in
            Hit2 .6
              fist move 0:110,30 .22:130,-110/out .5:132,-120
              fist size 0:.5,.5 .14:1.2,1.2/over .5:1,1
              fist fade .36:1 .56:0
              pow move 0:132,-110
              pow size 0:0,0 .12:.4,.4/jump .24:1.5,1.5/out .48:.4,.4/in
            {Burst("spark", 7, 120, .5, .14, x: 130, y: -110)}
            """),
        new("skill_105", [("cut", Crescent("#ff8aa0", 86)),
            .. Copies("petal", 8, i => Feather(i % 2 == 0 ? Palette.White : "#ff9ab0"))],
            $"""
            Hit0 .55
              cut move 0:40,-66 .4:240,-66/out
              cut turn 0:-24 .3:8/out
              cut size 0:.4,.5 .1:1,1/out .24:1.1,1.05 .44:.5,.9/in
              cut fade .28:1 .44:0
            {Burst("petal", 8, 70, .5, .05, 230, 240, .8, 30, 160, 50, -60, 200)}
            Hit1 .55
              cut move 0:40,-66 .4:270,-66/out
              cut turn 0:26 .3:-8/out
              cut size 0:.5,.6 .1:1.2,1.2/out .24:1.3,1.25 .44:.6,1/in
              cut fade .28:1 .44:0
            {Burst("petal", 8, 80, .5, .05, 230, 240, .8, 30, -160, 60, -60, 230)}
            """),
        new("skill_106", [("wave", Wave(Palette.Blue, 96)), ("wave2", Wave(Ice, 70)), ("ghost", GhostShield()),
            .. Copies("dust", 6, _ => Puff(Dust, 16))],
            $"""
            Hit0 .8
              ghost move 0:70,-60 .16:150,-66/out .6:160,-66
              ghost size 0:.7,.7 .16:1.2,1.2/over .6:1.1,1.1
              ghost fade .34:.95 .7:0
              wave move 0:90,-60 .5:210,-60/out
              wave size 0:.3,.5 .5:1.1,1.1/out
              wave fade .2:1 .5:0
              wave2 move .1:80,-60 .6:180,-60/out
              wave2 size 0:0,0 .1:.3,.5/jump .6:1,1/out
              wave2 fade .3:1 .6:0
            {Burst("dust", 6, 110, .7, .05, -20, 40, .4, x: 60)}
            """),
        new("skill_108", [("cracks", Cracks("#7a5a4a", 170)), ("ring", Ring(Sun, 120, 16, .5)),
            .. Copies("rock", 9, i => Rock(i % 2 == 0 ? Palette.Stone : "#9a8aa0", 12 + i % 3 * 4)),
                .. Copies("dust", 8, _ => Puff(Dust, 20))],
            $"""
            Hit0 1.1
              cracks size 0:.2,.2 .1:1,1/out
              cracks fade .6:1 1.05:0
              ring size 0:.2,.2 .36:1.5,1.5/out
              ring fade .16:1 .4:0
            {Burst("rock", 9, 160, .75, 0, 180, 180, .9, 110, 200)}
            {Burst("dust", 8, 175, .8, .02, 0, 360, .42)}
            """),
        new("skill_109", [("lance", Streaks(Ember)), ("tip", Flash(Ember, 60, 4, .3)),
            .. Copies("feather", 10, _ => Feather(Palette.White))],
            $"""
            Hit0 .8
              lance move 0:10,-66 .16:40,-66/out
              lance size 0:.2,1.4 .14:2.8,1.9/out .4:2.9,.05/in
              lance fade .26:1 .44:0
              tip move 0:60,-66 .16:560,-66/out .3:590,-66
              tip size 0:.6,.6 .16:1.4,1.4/out .36:.2,.2/in
            {Burst("feather", 10, 60, .7, .06, 200, 300, 1, 46, 200, 60, -66, 480)}
            """),
        new("skill_110", [.. Copies("roar", 3, _ => Ring(Palette.Gold, 150, 14, .64)), ("lion", LionHead()),
            .. Copies("spark", 8, _ => Spark(Sun))],
            $"""
            Hit0 1.1
              lion move 0:0,-170 .2:0,-236/out .8:0,-244
              lion size 0:.3,.3 .18:1.25,1.25/over .5:1.12,1.12 .56:1.2,1.2 .62:1.12,1.12
              lion fade .7:.96 1:0
            {Roar(3, 1.65)}
            {Burst("spark", 8, 240, .8, .1, flat: .62, y: -40)}
            """),
        new("skill_112",
            [("whirl", Whirl(Ice, 150)), .. Copies("spark", 8, i => i % 2 == 0 ? Spark(Ice) : Cog(Palette.Steel, 11))],
            string.Join('\n', Enumerable.Range(0, 4).Select(i => $"""
            Hit{i} .34
              whirl move 0:0,-34
              whirl turn 0:0 .34:0
              whirl size 0:{1 - i % 2 * 2},.9 .17:{1 - i % 2 * 2},1 .34:{1 - i % 2 * 2},.94
              whirl fade 0:.9 .2:.9 .34:.5
            {Burst("spark", 8, 150, .32, 0, i * 40, 360, .6, 0, 90, 0, -34)}
            """))),
        new("skill_113", [("cut", Crescent("#ff5a3c", 90)), ("flash", Flash(Fire, 60, 9)),
            .. Copies("ember", 8, _ => Dot(Fire, 6))],
            $"""
            Hit0 .4
              cut move 0:50,-56
              cut turn 0:-60 .24:40/out
              cut size 0:.5,.7 .1:1,1/out .34:1.1,1.1
              cut fade .2:1 .36:0
            Hit1 .4
              cut move 0:-50,-56
              cut turn 0:240 .24:140/out
              cut size 0:.5,.7 .1:1,1/out .34:1.1,1.1
              cut fade .2:1 .36:0
            Hit2 .6
              cut move 0:56,-46
              cut turn 0:-80 .18:50/out
              cut size 0:.6,.8 .12:1.4,1.4/out .44:1.5,1.5
              cut fade .24:1 .44:0
              flash move 0:90,-20
              flash size 0:.2,.2 .14:1.5,1.5/out .4:.2,.2/in
            {Burst("ember", 8, 120, .55, .05, fall: 40, x: 90, y: -20)}
            """),
        new("skill_114", [.. Copies("bolt", 3, i => Lightning("#6fb4ff", 230 - i * 20)),
            ("ring", Ring(Ice, 130, 16, .5)), .. Copies("spark", 9, _ => Spark(Ice, 15))],
            $"""
            Hit0 .5
            {Strikes("bolt", (-120, .0), (110, .08), (10, .16))}
            Hit1 .8
            {Strikes("bolt", (20, .0), (-90, .1), (130, .14))}
              ring size 0:.2,.2 .4:1.55,1.55/out
              ring fade .2:1 .46:0
            {Burst("spark", 9, 190, .6, .02, 0, 360, .6)}
            """),
        new("skill_117", [.. Copies("smoke", 6, _ => Puff("#8a86a8", 24)), ("dash", Streaks("#b8a8ff")),
            ("cut1", Cut(Night, 170, 40)), ("cut2", Cut(Night, 170, 40))],
            $"""
            Hit0 .5
              dash move 0:0,-54 .14:60,-54/out
              dash size 0:.2,.6 .12:1.9,.7/out .3:2,.05/in
              dash fade .22:1 .3:0
              cut1 move 0:330,-60
              cut1 turn 0:-50 .2:-30
              cut1 size 0:.1,.6 .1:1.1,1.2/out .34:1.2,.1/in
            {Burst("smoke", 6, 56, .5, y: -40)}
            Hit1 .5
              cut1 move 0:330,-60
              cut1 turn 0:-50 .2:-30
              cut1 size 0:.1,.6 .1:1.2,1.2/out .34:1.3,.1/in
              cut2 move 0:330,-60
              cut2 turn 0:230 .2:210
              cut2 size 0:.1,.6 .1:1.2,1.2/out .34:1.3,.1/in
            {Burst("smoke", 6, 56, .5, y: -40)}
            """),
        new("skill_118",
            [("dome", Dome()), .. Copies("plus", 10, _ => Plus("#9be05a")), ("sun", Flash(Ember, 80, 14, .66))],
            $"""
            Hit0 1.2
              dome size 0:.4,.4 .3:2.08,2.08/out .9:2,2
              dome fade 0:.3 .3:.95 .7:.8 1.15:0
              sun move 0:0,-250 1.2:0,-250
              sun size 0:.2,.2 .3:.7,.7/over .9:.7,.7
              sun turn 0:0 1.2:50/line
              sun fade .8:.95 1.1:0
            {Rise("plus", 10, 250, 120, .8)}
            """),
    ];

    private static IEnumerable<Effect> FarSkills() =>
    [
        new("skill_102", [("arrow", BulletDrawing("night", 0)
            .Turned(90)), ("glow", Flash(Night, 44, 8, .4)), ("moon", Moon()), .. Copies("spark", 8, _ =>
                Spark(Night))],
            $"""
            Fly .3
              arrow move 0:0,-88
              arrow size 0:1.9,1.9
              glow move 0:56,-88
              glow size 0:.8,.8 .15:1.1,1.1 .3:.8,.8
              glow turn 0:0 .3:45/line
            Hit0 .7
              glow move 0:0,-50
              glow size 0:.3,.3 .12:1.9,1.9/out .4:.2,.2/in
              moon move 0:0,-50
              moon size 0:.3,.3 .16:1.5,1.5/out .6:1.2,1.2
              moon turn 0:-60 .6:30/out
              moon fade .4:1 .66:0
            {Burst("spark", 8, 96, .6, .04, y: -50)}
            """),
        new("skill_104", [.. Copies("hole", 5, _ => Flash(Sun, 30, 7)), .. Copies("dust", 5, _ => Puff(Dust, 16)),
            .. Copies("shot", 5, _ => Streaks(Ember))],
            "Hit0 1.2\n" + string.Join('\n', Enumerable.Range(0, 5).Select(i => Volley(i, i * .24)))),
        new("skill_107", [.. Copies("bolt", 10, _ => BulletDrawing("bolt", 0)
            .Turned(172)), .. Copies("dust", 10, _ => Puff(Dust, 13))],
            "Hit0 2\n" + string.Join('\n', Enumerable.Range(0, 10).Select(i => Rain(i, i * .17)))),
        new("skill_111", [("clock", Clock()), ("hand", ClockHand()), .. Copies("arrow", 4, _ => UpArrow(Ice)),
            ("ring", Ring(Ice, 60, 10, .4))],
            $"""
            Hit0 1.2
              ring move 0:0,0
              ring size 0:.3,.3 .3:1.2,1.2/out .9:1.1,1.1
              ring fade .7:1 1.1:0
              clock move 0:0,-232
              clock size 0:.2,.2 .24:1,1/over
              clock fade .9:1 1.15:0
              hand move 0:0,-232
              hand size 0:.2,.2 .24:1,1/over
              hand turn 0:0 1:1440/in
              hand fade .9:1 1.15:0
            {Rise("arrow", 4, 54, 90, .8)}
            """),
        new("skill_115", [("spear", BulletDrawing("javelin", 0)
            .Turned(90)), ("trail", Streaks(Leaf)), .. Copies("leaf", 10, _ =>
                Leaflet(Leaf)), ("flash", Flash("#c8f06a", 60, 8, .4))],
            $"""
            Fly .3
              spear move 0:0,-88
              spear size 0:1.8,1.8
              trail move 0:-190,-88
              trail size 0:.8,.5 .15:.9,.6 .3:.8,.5
            Hit0 .7
              trail move 0:10,-50 .2:40,-50/out
              trail size 0:.4,1.2 .16:2.2,1.5/out .44:2.3,.05/in
              trail fade .32:1 .44:0
              flash move 0:0,-50 .16:430,-50/out
              flash size 0:1,1 .16:1.3,1.3 .4:.2,.2/in
              flash fade .32:1 .42:0
            {Burst("leaf", 10, 60, .65, .04, 200, 300, 1, 40, 240, 40, -50, 400)}
            """),
        new("skill_116", [.. Copies("bolt", 3, i => Lightning(Sun, 300 - i * 20)),
            .. Copies("ring", 3, _ => Ring(Sun, 76, 12, .5)), .. Copies("spark", 9, _ => Spark(Sun, 15))],
            $"""
            Hit0 1.4
            {Strikes("bolt", (0, 0), (-84, .42), (70, .84))}
            {Rings((0, 0), (-84, .42), (70, .84))}
            {Burst("spark", 9, 130, .5, .86, 0, 360, .6)}
            """),
    ];
}
