using Kelvory.Art.Drawing;
using static System.FormattableString;
using static Kelvory.Art.SpecialEffects.Effect;

namespace Kelvory.Art.SpecialEffects;

/// <summary>Skills of monsters: one look for each hundred of their numbers.</summary>
public static partial class Effects
{
    private static IEnumerable<Effect> MonsterSkills() =>
    [
        new("skill_2000", [("cracks", Cracks("#7a5a4a", 190)),
            .. Copies("rock", 9, i => Rock("#a08a80", 11 + i % 3 * 5)), .. Copies("dust", 10, _ => Puff(Dust, 26))],
            $"""
            Hit0 1.1
              cracks size 0:.2,.2 .1:1,1/out
              cracks fade .5:1 1:0
            {Burst("rock", 9, 170, .7, 0, 180, 180, .8, 100, 160)}
            {Burst("dust", 10, 195, .9, 0, 0, 360, .5)}
            """),
        new("skill_2200", [("orb", BulletDrawing("dark", 0)),
            .. Copies("smoke", 8, i => Puff(i % 2 == 0 ? "#6a4a8a" : "#8a5aa8", 28)),
            ("flash", Flash("#ff6ad8", 80, 9)), .. Copies("spark", 7, _ => Spark("#ff6ad8"))],
            $"""
            Fly .4
              orb move 0:0,-88
              orb size 0:1.6,1.6 .2:1.8,1.8 .4:1.6,1.6
              orb turn 0:0 .4:120/line
            boom .9
              flash move 0:0,-40
              flash size 0:.2,.2 .14:1.4,1.4/out .4:.2,.2/in
            {Burst("smoke", 8, 92, .85, .05, y: -40)}
            {Burst("spark", 7, 120, .6, .02, y: -40)}
            """),
        new("skill_2300", [.. Copies("roar", 3, _ => Ring("#b04aff", 150, 14, .64)),
            .. Copies("bone", 8, _ => LooseBone()), .. Copies("smoke", 6, _ => Puff("#6a5a8a", 28))],
            $"""
            Hit0 1.1
            {Roar(3, 1.65)}
            {Burst("bone", 8, 230, .9, .05, 180, 180, .8, 90, 400)}
            {Burst("smoke", 6, 150, .9, 0, 0, 360, .5)}
            """),
        new("skill_2400", [("ball", BulletDrawing("fire", 0)
            .Turned(90)), .. Copies("flame", 9, i =>
                Flame(20 + i % 3 * 7)), ("flash", Flash(Fire, 84, 10)), .. Copies("smoke", 5, _ =>
                Puff("#7a6a70", 22))],
            $"""
            Fly .3
              ball move 0:0,-88
              ball size 0:1.7,1.7 .15:1.9,1.8 .3:1.7,1.7
            boom 1.4
              flash move 0:0,-30
              flash size 0:.2,.2 .12:1.4,1.4/out .36:.2,.2/in
            {Blaze(9, 140, 70)}
            {Burst("smoke", 5, 110, .8, .3, 200, 140, .9)}
            """),
        new("skill_2500", [("cracks", Cracks("#8a3a2a", 240, Ember)),
            .. Copies("flame", 12, i => Flame(26 + i % 3 * 10)), .. Copies("rock", 9, _ => Rock("#6a4f60", 15)),
            ("ring", Ring(Fire, 150, 18, .5))],
            $"""
            Hit0 1.5
              cracks size 0:.2,.2 .14:1,1/out
              cracks fade .9:1 1.4:0
              ring size 0:.2,.2 .4:1.6,1.6/out
              ring fade .2:1 .44:0
            {Blaze(12, 230, 100)}
            {Burst("rock", 9, 220, .9, .02, 180, 180, 1, 150, 200)}
            """),
    ];

    /// <summary>Flames come up all over an oval, burn and go out.</summary>
    private static string Blaze(int count, double width, double height) =>
        string.Join('\n', Enumerable.Range(0, count).Select(i =>
        {
            double angle = i * 2.4, far = Math.Sqrt((i + .5) / count), start = .04 + far * .16;
            double x = Math.Cos(angle) * far * width, y = Math.Sin(angle) * far * height;
            return Invariant($"""
                  flame{i} move 0:{x:0},{y:0}
                  flame{i} size 0:0,0 {start:0.##}:.2,.2/jump {start + .14:0.##}:1.1,1.3/out {start + .34:0.##}:1,.9
                    {start + .54:0.##}:1,1.2 {start + .74:0.##}:1,.9 {start + 1:0.##}:.2,.1/in
                  flame{i} fade 0:0 {start:0.##}:1/jump {start + .9:0.##}:1 {start + 1:0.##}:0
                """);
        }));

    private static Ink LooseBone() => new Ink { Line = 4 }
        .Shape("""
            M-18,-8C-26,-12 -28,-2 -22,0C-28,4 -22,12 -16,7L12,4C18,10 26,4 22,-1C26,-6 20,-12 14,-7Z
            """, Palette.Bone, rim: .4);
}
