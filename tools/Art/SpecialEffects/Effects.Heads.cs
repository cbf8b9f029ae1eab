using Kelvory.Art.Drawing;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.SpecialEffects.Effect;

namespace Kelvory.Art.SpecialEffects;

/// <summary>What plays around a hero's card in a battle. 0,0 is the middle of the card.</summary>
public static partial class Effects
{
    private const double HeadWidth = 168, HeadHeight = 204;

    private static IEnumerable<Effect> Heads() =>
    [
        // The charge is complete.
        new("head_ready", [("frame", HeadFrame(Palette.White, 10)), .. Copies("spark", 10, _ => Spark(Sun, 16))],
            $"""
            Play .8
              frame size 0:1,1 .45:1.35,1.3/out
              frame fade .15:1 .45:0
            {Burst("spark", 10, 170, .7, .04)}
            """),
        // The skill waits for a tap.
        new("head_glow", [("halo", HeadFrame("#fff3a0", 26)), ("frame", HeadFrame(Sun, 12))],
            """
            Play .9
              halo size 0:1,1 .45:1.06,1.05 .9:1,1
              halo fade 0:.35 .45:.85 .9:.35
              frame fade 0:1
            """),
        // The skill is being cast.
        new("head_fire", [("frame", HeadFrame(Fire, 12)), ("flash", Flash(Sun, 96, 10, .55)),
            .. Copies("flame", 5, _ => Flame(20))],
            $"""
            Play 1.2
              frame fade .8:1 1.2:0
              flash size 0:.3,.3 .12:1.3,1.3/out .36:.2,.2/in
              flash fade .2:.9 .36:0
            {Rise("flame", 5, 72, 130, .7)}
            """),
    ];

    private static Ink HeadFrame(string colour, double width) =>
        new Ink().Stroke(Rect(-HeadWidth / 2, -HeadHeight / 2, HeadWidth, HeadHeight, 30), width, colour);
}
