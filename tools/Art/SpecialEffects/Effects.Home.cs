using Kelvory.Art.Drawing;
using static System.FormattableString;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.SpecialEffects.Effect;

namespace Kelvory.Art.SpecialEffects;

/// <summary>Marks over heads, the tutorial's finger, and what celebrates on the home map.</summary>
public static partial class Effects
{
    public static IEnumerable<Effect> All() => [.. Hits(), .. Skills(), .. Marks(), .. Heads(), .. Home()];

    private static IEnumerable<Effect> Marks() =>
    [
        // Faster: small arrows run up beside the figure for as long as it lasts.
        new("jiasu", [.. Copies("arrow", 3, _ => UpArrow(Ice)), ("ring", Ring(Ice, 44, 7, .34))],
            """
            Play .9
              ring size 0:.8,.8 .45:1.1,1.1 .9:.8,.8
              arrow0 move 0:-34,-20 .9:-34,-90/line
              arrow0 fade 0:0 .2:1 .6:1 .9:0
              arrow1 move 0:34,-60 .45:34,-90/line .45:34,-20/jump .9:34,-60/line
              arrow1 fade 0:1 .2:1 .44:0 .45:0 .65:1 .9:1
              arrow2 move 0:0,-100 .3:0,-126/line .3:0,-56/jump .9:0,-100/line
              arrow2 fade 0:1 .1:1 .29:0 .3:0 .5:1 .9:1
            """) { Below = Effect.UnitAboveGround },
        // Stunned: three stars go round the head, behind it and in front of it.
        new("faint", [.. Copies("star", 3, _ => StarBadge(Palette.Gold))],
            "Play 1.2\n" + string.Join('\n', Enumerable.Range(0, 3)
            .Select(Orbit))) { Below = -66 },
        new("guide_finger", [("ripple", Ring(Sun, 34, 8)), ("hand", Finger())],
            """
            Play 1
              hand move 0:0,0 .35:14,14 .5:0,0/in .62:3,3 1:0,0
              hand size .5:1,1 .54:.94,.94 .7:1,1
              ripple size 0:.2,.2 .5:.2,.2/jump .95:1.5,1.5/out
              ripple fade 0:0 .5:1/jump .75:.8 .95:0
            """),
    ];

    private static IEnumerable<Effect> Home() =>
    [
        new("特效_建筑升级_Rank", [("rays", Flash(Ember, 150, 16, .7)), .. Copies("puff", 8, _ => Puff("#fff3d8", 30)),
                .. Copies("bit", 14, i => Confetto(i)), .. Copies("arrow", 3, _ => UpArrow(Palette.Green))],
            $"""
            Play 2
              rays move 0:0,-60
              rays size 0:.2,.2 .3:1.1,1.1/over 1.6:1.2,1.2
              rays turn 0:0 2:60/line
              rays fade 0:.8 1.2:.7 1.7:0
            {Burst("puff", 8, 170, .8, 0, 0, 360, .5)}
            {Burst("bit", 14, 210, 1.7, .12, 195, 150, 1.1, 260, 700)}
            {Rise("arrow", 3, 90, 150, 1.3)}
            """),
        new("特效_建筑升级", [("ring", Ring(Palette.Gold, 110, 12, .5)), .. Copies("spark", 10, _ => Spark(Sun)),
            .. Copies("arrow", 3, _ => UpArrow(Palette.Green))],
            $"""
            Play 2
              ring size 0:.2,.2 .5:1.3,1.3/out
              ring fade .2:1 .6:0
            {Burst("spark", 10, 150, .9, .05, 180, 180, .8)}
            {Rise("arrow", 3, 70, 130, 1.2)}
            """),
        new("特效_训练位升级", [.. Copies("puff", 6, _ => Puff("#fff3d8", 20)), .. Copies("spark", 8, _ => Spark(Sun))],
            $"Play 2\n{Burst("puff", 6, 70, .7, 0, 0, 360, .5)}\n{Burst("spark", 8, 90, 1, .1, 180, 180)}"),
        new("训练加速特效", [("ring", Ring(Fire, 120, 9, .5)), .. Copies("arrow", 4, _ => UpArrow("#ff9a2e"))],
            $"""
            Play 1.2
              ring size 0:.9,.9 .6:1.05,1.05 1.2:.9,.9
              ring fade 0:.5 .6:1 1.2:.5
            {Rise("arrow", 4, 100, 90, .9)}
            """),
        new("攻击特效", [("flash", Flash(Sun, 40)), .. Copies("straw", 6, _ => Leaflet("#f2cf7a"))],
            $"Play 1\n{Pop}\n{Burst("straw", 6, 60, .7, .03, 190, 160, 1, 60, 300)}"),
        new("狂暴特效", [("rays", Flash(Fire, 70, 12, .66)), .. Copies("ember", 8, _ => Dot(Fire))],
            $"""
            Play 1.5
              rays move 0:0,-70
              rays size 0:.2,.2 .2:1.1,1.1/over .8:.95,.95 1.3:1.1,1.1
              rays turn 0:0 1.5:90/line
              rays fade 1.1:.85 1.4:0
            {Rise("ember", 8, 60, 130, 1)}
            """),
        new("击中特效_弩车", [("flash", Flash(Sun, 60, 9)), .. Copies("chip", 7, _ => Rock(Palette.Wood, 9))],
            $"Play 1\n{Pop}\n{Burst("chip", 7, 100, .8, .03, 190, 160, 1, 90, 400)}"),
        new("撞击", [("flash", Flash(Palette.White, 54, 8)), .. Copies("dust", 7, _ => Puff(Dust, 17))],
            $"Play 1\n{Pop}\n{Burst("dust", 7, 84, .8, .02, 0, 360, .6)}"),
    ];

    /// <summary>One of three stars on a flat circle over the head.</summary>
    private static string Orbit(int star)
    {
        string move = $"  star{star} move", size = $"  star{star} size";
        for (int i = 0; i <= 12; i++)
        {
            double angle = (i / 12.0 + star / 3.0) * 2 * Math.PI, depth = Math.Sin(angle);
            move += Invariant($" {i * .1:0.#}:{Math.Cos(angle) * 44:0},{depth * 13:0}/line");
            size += Invariant($" {i * .1:0.#}:{.86 + depth * .24:0.##},{.86 + depth * .24:0.##}/line");
        }

        return move + "\n" + size;
    }

    /// <summary>A glove that points up and left, its tip on 0,0.</summary>
    private static Ink Finger() => new Ink { Line = 6 }.Group("translate(2 2) rotate(-32) scale(1.15)", i => i
        .Shape("""
            M-12,6C-12,-6 12,-6 12,6L13,40C18,34 30,34 33,42C38,36 50,38 52,47C58,43 68,47 68,56L66,84
            C62,102 50,112 28,112C8,112 -2,104 -12,90L-34,66C-40,56 -28,46 -18,54L-11,60Z
            """, Palette.White)
        .Stroke("M14,42V58M34,46V60M53,50V62", 4.5)
        .Shape("M-4,108C14,118 44,116 60,102L66,124C46,138 14,138 -6,130Z", Palette.Red));

    private static Ink Confetto(int i)
    {
        string[] colours = [Palette.Red, Palette.Gold, Palette.Green, Palette.Blue, Palette.Purple, "#ff8ac0"];
        return i % 3 == 0 ? Dot(colours[i % 6], 6) : new Ink().Mark(Rect(-8, -5, 16, 10, 2), colours[i % 6])
            .Mark(Rect(-8, -5, 16, 4, 2), Tone.Light(colours[i % 6], 1.2));
    }
}
