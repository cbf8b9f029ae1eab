using Kelvory.Art.Drawing;
using static System.FormattableString;
using static Kelvory.Art.Drawing.Ink;

namespace Kelvory.Art.SpecialEffects;

/// <summary>Drawings and pieces of motion that several skills share.</summary>
public static partial class Effects
{
    /// <summary>Speed lines, from 0,0 to the right. They may be stretched.</summary>
    private static Ink Streaks(string c)
    {
        static string Line(int y, int from, int to, int w) =>
            $"M{from},{y}L{to - 14},{y - w}L{to},{y}L{to - 14},{y + w}Z";
        return new Ink().Mark(Line(0, 0, 200, 13) + Line(-24, 40, 144, 5) + Line(22, 20, 120, 5), c)
            .Mark(Line(0, 20, 194, 6), Palette.White);
    }

    /// <summary>What a wide blade leaves in the air before it.</summary>
    private static Ink Crescent(string c, double r)
    {
        string Sickle(double k, double dx)
        {
            double back = -r * .3 * k + dx, tall = r * k;
            return Invariant($"M{back:0},{-tall:0}Q{tall * 1.3 + dx:0},0 {back:0},{tall:0}")
                + Invariant($"Q{tall * .62 + dx:0},0 {back:0},{-tall:0}Z");
        }

        return new Ink().Mark(Sickle(1, 0), c).Mark(Sickle(.78, r * .1), Palette.White);
    }

    private static Ink Wave(string c, double r) => new Ink()
        .Stroke($"M{-r * .2:0},{-r:0}Q{r * .5:0},0 {-r * .2:0},{r:0}", 17, c)
        .Stroke($"M{-r * .2:0},{-r:0}Q{r * .5:0},0 {-r * .2:0},{r:0}", 6, Palette.White);

    /// <summary>Two arcs that chase each other round a figure.</summary>
    private static Ink Whirl(string c, int r)
    {
        string arcs = $"M{-r},0A{r},{r / 3} 0 0 0 {r * .9:0},{-r / 7}M{r},0A{r},{r / 3} 0 0 0 {-r * .9:0},{r / 7}";
        return new Ink().Stroke(arcs, 15, c).Stroke(arcs, 5, Palette.White);
    }

    private static Ink BigFist() => new Ink()
        .Shape("M-30,44L-26,10C-46,4 -46,-30 -28,-38C-14,-48 20,-48 32,-36C46,-22 42,6 26,12L28,44Z", Palette.Red)
        .Stroke("M-14,-34V-12M2,-38V-14M18,-36V-14M-30,-4C-14,-10 0,-4 4,8", 4.5)
        .Shape(Rect(-34, 40, 66, 20, 6), Palette.White);

    private static Ink GhostShield() => new Ink()
        .Mark("M-50,-62Q0,-80 50,-62C56,4 38,48 0,72C-38,48 -56,4 -50,-62Z", Palette.Blue, .88)
        .Mark("M-38,-52Q0,-66 38,-52C42,2 28,38 0,56C-28,38 -42,2 -38,-52Z", "#a8d4ff", .9)
        .Mark(Star(0, -8, 30), Palette.White);

    private static Ink LionHead() => new Ink()
        .Shape(Star(0, 0, 76, 13, .8), "#ff9a2e").Shape(Oval(0, 4, 46, 42), "#ffd98a", 4.5)
        .Shape(Oval(-34, -30, 12, 12), "#ffd98a", 4.5).Shape(Oval(34, -30, 12, 12), "#ffd98a", 4.5)
        .Mark(Oval(-17, -4, 6, 8) + Oval(17, -4, 6, 8), Tone.Line).Stroke("M-28,-20L-10,-14M28,-20L10,-14", 6)
        .Flat("M-20,16Q0,10 20,16Q18,38 0,38Q-18,38 -20,16Z", "#7a2438", 4)
        .Flat(Poly(1, -14, 16, -6, 16, -10, 26), Palette.White, 2.5)
        .Flat(Poly(1, 6, 16, 14, 16, 10, 26), Palette.White, 2.5)
        .Mark(Poly(2, -8, 4, 8, 4, 0, 13), Tone.Line);

    /// <summary>Half as wide as the skill reaches.</summary>
    private static Ink Dome() => new Ink()
        .Mark("M-145,5C-145,-125 145,-125 145,5C100,30 -100,30 -145,5Z", "#fff0a0", .34)
        .Stroke("M-145,5C-145,-125 145,-125 145,5", 7, Sun)
        .Stroke("M-145,5C-145,-125 145,-125 145,5", 2.5, Palette.White)
        .Stroke("M-145,5C-100,30 100,30 145,5", 5, Ember);

    private static Ink Clock()
    {
        var ink = new Ink().Shape(Oval(0, 0, 46, 46), Palette.Gold).Shape(Oval(0, 0, 35, 35), "#e6fbff", 4);
        for (int i = 0; i < 12; i++)
            ink.Group($"rotate({i * 30})", g => g.Mark(Rect(-2, -32, 4, i % 3 == 0 ? 9 : 5, 1), Tone.Line));
        return ink;
    }

    private static Ink ClockHand() => new Ink().Stroke("M0,4V-26", 6).Stroke("M0,0L13,7", 6)
        .Shape(Oval(0, 0, 5, 5), Palette.Red, 3.5);

    private static string Thrust(double k) => Invariant($"""
          streak move 0:24,-60 .14:44,-60/out
          streak size 0:.1,{k} .1:{k},{k * 1.2}/out .28:{k * 1.1},.05/in
          streak fade .16:1 .28:0
        """);

    /// <summary>Lightning comes down at x after the given time.</summary>
    private static string Strikes(string piece, params (double X, double Start)[] strikes) =>
        string.Join('\n', strikes.Select((s, i) => Invariant($"""
              {piece}{i} move 0:{s.X},{i * 14 - 10}
              {piece}{i} size 0:0,0 {s.Start}:1.2,.3/jump {s.Start + .06}:1.1,1.05/out {s.Start + .14}:.9,1
                {s.Start + .3}:.2,1/in
              {piece}{i} fade 0:0 {s.Start}:1/jump {s.Start + .1}:1 {s.Start + .14}:.5 {s.Start + .18}:1
                {s.Start + .3}:0
            """)));

    private static string Rings(params (double X, double Start)[] rings) =>
        string.Join('\n', rings.Select((r, i) => Invariant($"""
              ring{i} move 0:{r.X},{i * 14 - 10}
              ring{i} size 0:0,0 {r.Start}:.2,.2/jump {r.Start + .34}:1.4,1.4/out
              ring{i} fade 0:0 {r.Start}:1/jump {r.Start + .2}:1 {r.Start + .38}:0
            """)));

    private static string Roar(int rings, double size) =>
        string.Join('\n', Enumerable.Range(0, rings).Select(i => Invariant($"""
              roar{i} move 0:0,-40
              roar{i} size 0:0,0 {.1 + i * .16}:.2,.2/jump {.6 + i * .16}:{size},{size}/out
              roar{i} fade 0:0 {.1 + i * .16}:1/jump {.4 + i * .16}:.9 {.62 + i * .16}:0
            """)));

    /// <summary>One pistol shot strikes near the target.</summary>
    private static string Volley(int i, double start)
    {
        double x = new[] { -30, 42, 6, -52, 34 }[i], y = new[] { -40, -66, -20, -74, -34 }[i];
        return Invariant($"""
              shot{i} move 0:{x - 150},{y - 12} {start}:{x - 150},{y - 12} {start + .08}:{x - 70},{y}/line
              shot{i} fade 0:0 {start}:1/jump {start + .1}:0/jump
              hole{i} move 0:{x},{y}
              hole{i} size 0:0,0 {start + .06}:.3,.3/jump {start + .12}:1.1,1.1/out {start + .26}:.1,.1/in
              dust{i} move 0:{x},{y} {start + .08}:{x},{y} {start + .5}:{x + 10},{y - 26}/out
              dust{i} size 0:0,0 {start + .08}:.3,.3/jump {start + .5}:1,1/out
              dust{i} fade 0:0 {start + .08}:.9/jump {start + .3}:.8 {start + .5}:0
            """);
    }

    /// <summary>One bolt falls out of the sky and sticks.</summary>
    private static string Rain(int i, double start)
    {
        double x = (i * 83 % 280) - 140, y = (i * 47 % 110) - 46;
        return Invariant($"""
              bolt{i} move 0:{x - 40},{y - 330} {start}:{x - 40},{y - 330} {start + .2}:{x},{y - 18}/line
              bolt{i} size 0:1.3,1.3 {start + .2}:1.3,1.3 {start + .24}:1.3,1 {start + .3}:1.3,1.3
              bolt{i} fade 0:0 {start}:1/jump {start + .7}:1 {start + .9}:0
              dust{i} move 0:{x},{y}
              dust{i} size 0:0,0 {start + .2}:.3,.3/jump {start + .46}:1.1,1.1/out
              dust{i} fade 0:0 {start + .2}:.9/jump {start + .5}:0
            """);
    }

    private static Ink Turned(this Ink drawing, double angle) =>
        new Ink().Group(Invariant($"rotate({angle})"), i => i.Raw(drawing.ToString()));
}
