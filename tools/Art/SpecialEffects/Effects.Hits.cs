using Kelvory.Art.Drawing;
using static System.FormattableString;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.SpecialEffects.Effect;

namespace Kelvory.Art.SpecialEffects;

/// <summary>What a blow looks like on the one who takes it. Gone after .5 s, those of heroes after .7 s.</summary>
public static partial class Effects
{
    private const string Pop = """
          flash size 0:.3,.3 .1:1.15,1.15/out .24:.9,.9 .36:.2,.2/in
          flash turn 0:-20 .36:20
          flash fade .24:1 .36:0
        """;

    private static IEnumerable<Effect> Hits() =>
    [
        new("normal", [.. Copies("spark", 7, _ => Spark(Sun, 11)), ("flash", Flash(Sun, 36))],
            $"Play .5\n{Pop}\n{Burst("spark", 7, 56, .42, .04)}"),
        new("niuzai_star",
            [.. Copies("star", 6, i => StarBadge(i % 2 == 0 ? Palette.Gold : Fire)), ("flash", Flash(Fire, 42, 10))],
            $"Play .7\n{Pop}\n{Burst("star", 6, 66, .6, .04, 20, 360, 1, 24, 260)}"),
        new("orlunde", [("ring", Ring(Ice, 34, 9)), .. Copies("arrow", 3, _ => UpArrow(Ice)),
            .. Copies("spark", 6, _ => Spark(Ice, 9))],
            $"""
            Play .7
              ring size 0:.3,.3 .4:1.4,1.4/out
              ring fade .25:1 .5:0
            {Rise("arrow", 3, 24, 56, .55)}
            {Burst("spark", 6, 50, .5, .1)}
            """),
        new("jiqiren", [.. Copies("cog", 5, _ => Cog(Palette.Steel)), .. Copies("spark", 6, _ => Spark(Ice, 11)),
            ("flash", Flash(Ice, 34, 6))],
            $"Play .7\n{Pop}\n{Burst("cog", 5, 60, .6, .04, 200, 140, 1, 50, 300)}\n{Burst("spark", 6, 54, .4, .02)}"),
        new("caspery", [("cut1", Cut("#6fb4ff", 130, 26)), ("cut2", Cut("#6fb4ff", 130, 26)),
            .. Copies("spark", 6, _ => Spark("#6fb4ff", 10))],
            $"""
            Play .7
              cut1 turn 0:-40
              cut1 size 0:.1,.6 .1:1.1,1/out .3:1.2,.1/in
              cut1 fade .2:1 .3:0
              cut2 turn 0:220
              cut2 size .1:0,0 .12:.1,.6/jump .22:1.1,1/out .42:1.2,.1/in
              cut2 fade .32:1 .42:0
            {Burst("spark", 6, 60, .45, .16)}
            """),
        new("noctarn", [.. Copies("feather", 5, _ => Feather("#5a4a8a")), ("moon", Moon()),
            .. Copies("spark", 5, _ => Spark(Night, 10))],
            $"""
            Play .7
              moon size 0:.2,.2 .14:1.2,1.2/out .4:1,1 .6:.4,.4/in
              moon turn 0:-90 .5:30/out
              moon fade .42:1 .6:0
            {Burst("feather", 5, 62, .65, .06, 190, 160, 1, 36, 90)}
            {Burst("spark", 5, 52, .45, .04)}
            """),
        new("shengqishi", [("rays", Flash(Ember, 46, 12, .62)), .. Copies("plus", 5, _ => Plus("#7fd84a"))],
            $"""
            Play .7
              rays size 0:.2,.2 .2:1.1,1.1/out .6:1.3,1.3
              rays turn 0:0 .7:40/line
              rays fade .3:.9 .6:0
            {Rise("plus", 5, 34, 70, .5)}
            """),
        new("monster_boom", [.. Copies("smoke", 6, i => Puff(i % 2 == 0 ? "#8a6a7a" : "#a88a8a", 22)),
            ("flash", Flash("#ff5a3c", 52, 9)),
            .. Copies("ember", 6, _ => Dot(Fire, 6))],
            $"Play .7\n{Pop}\n{Burst("smoke", 6, 52, .66, .08)}\n{Burst("ember", 6, 74, .5, .02, 0, 360, 1, 30)}"),
    ];

    /// <summary>Copies of a piece float up one after the other.</summary>
    private static string Rise(string piece, int count, double width, double height, double life)
    {
        var lines = new List<string>();
        for (int i = 0; i < count; i++)
        {
            double x = count == 1 ? 0 : width * (2.0 * i / (count - 1) - 1), start = .06 * (i * 2 % count),
                end = start + life;
            string bone = $"  {piece}{i}";
            lines.Add(Invariant($"{bone} move 0:{x:0},20 {start:0.###}:{x:0},20 ")
                + Invariant($"{end:0.###}:{x * 1.1:0},{-height:0}/out"));
            lines.Add(Invariant($"{bone} size 0:0,0 {start:0.###}:.3,.3/jump {start + .16:0.###}:1,1/over ")
                + Invariant($"{end:0.###}:.8,.8"));
            lines.Add(Invariant($"{bone} fade 0:0 {start:0.###}:1/jump {end - .2:0.###}:1 {end:0.###}:0"));
        }

        return string.Join('\n', lines);
    }

    private static Ink StarBadge(string c) => new Ink { Line = 4 }.Shape(Star(0, 0, 16), c, rim: .5);

    private static Ink Moon() => new Ink()
        .Mark("M14,-38A40,40 0 1 0 38,14A32,32 0 1 1 14,-38Z", Night)
        .Mark("M6,-28A32,32 0 1 0 30,12A28,28 0 1 1 6,-28Z", "#d8c8ff");
}
