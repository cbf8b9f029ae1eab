using Kelvory.Art.Drawing;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Buildings;

/// <summary>What stands along the two back edges of a yard or a building site, w by d units large.</summary>
internal static class Fences
{
    /// <summary>Rails in the stone age, a wall with banners in the Middle Ages, wire mesh today.</summary>
    public static void AroundYard(Iso iso, Era era, string colour, double w, double d) => Along(iso, w, d,
        (pen, length) =>
        {
            if (era.Stone)
                Rails(pen, length, era.Beam, colour);
            else if (era.Modern)
                Mesh(pen, length, colour);
            else
                Wall(pen, length, era.Base, colour);
        });

    /// <summary>Rails in the stone age, scaffolding in the Middle Ages, striped barriers today.</summary>
    public static void AroundSite(Iso iso, Era era, double w, double d) => Along(iso, w, d, (pen, length) =>
    {
        if (era.Stone)
            Rails(pen, length, era.Beam, Gold);
        else if (era.Modern)
            Barriers(pen, length);
        else
            Scaffold(pen, length);
    });

    /// <param name="side">Draws one side flat, with its foot from 0,0 to length,0.</param>
    private static void Along(Iso iso, double w, double d, Action<Ink, double> side) =>
        iso.OnLeft(0, 0, 0, pen => side(pen, w)).OnRight(0, d, 0, pen => side(pen, d));

    /// <summary>The positions of posts at both ends and about this far apart.</summary>
    private static double[] Posts(double length, double apart)
    {
        int fields = (int)Math.Round(length / apart);
        return [.. Enumerable.Range(0, fields + 1).Select(k => length * k / fields)];
    }

    private static Ink Rod(Ink pen, string path, string colour) => pen.Stroke(path, 10).Stroke(path, 4.5, colour);

    private static void Rails(Ink pen, double length, string wood, string colour)
    {
        Rod(pen, Lines((0, -12), (length, -12)), wood);
        Rod(pen, Lines((0, -24), (length, -24)), colour);
        foreach (double x in Posts(length, 80))
            pen.Shape(Rect(x - 6, -32, 12, 36, 4), wood).Shape(Oval(x, -32, 8, 6), Bone, 4);
    }

    private static void Wall(Ink pen, double length, string stone, string colour)
    {
        foreach (double x in Posts(length - 20, 34))
            pen.Shape(Rect(x, -42, 20, 18, 2), stone, 4);
        pen.Shape(Rect(0, -30, length, 32, 2), stone)
            .Stroke(Lines((4, -14), (length - 4, -14)), 2.5, Tone.Shade(stone, 1.2));
        foreach (double x in Posts(length, 80)[1..^1])
            pen.Flat(Poly(1, x - 10, -32, x + 10, -32, x + 10, -8, x, -1, x - 10, -8), colour, 3.5);
    }

    private static void Mesh(Ink pen, double length, string colour)
    {
        pen.Mark(Rect(0, -46, length, 46, 0), White, .3);
        for (double x = 0; x + 23 <= length; x += 11.5)
            pen.Stroke(Lines((x, -46), (x + 23, -12)) + Lines((x + 23, -46), (x, -12)), 1.5, Iron);
        pen.Flat(Rect(0, -14, length, 15, 2), colour, 4);
        Rod(pen, Lines((0, -46), (length, -46)), Steel);
        foreach (double x in Posts(length, 80))
            Rod(pen, Lines((x, 0), (x, -50)), Steel);
    }

    private static void Scaffold(Ink pen, double length)
    {
        double[] posts = Posts(length, 64);
        foreach (var (from, to) in posts.Zip(posts.Skip(1)))
            Rod(pen, Lines((from, -4), (to, -44)), Leather);
        foreach (double x in posts)
            Rod(pen, Lines((x, 0), (x, -62)), Wood);
        pen.Shape(Rect(-4, -50, length + 8, 10, 2), Tone.Light(Wood), 4);
    }

    private static void Barriers(Ink pen, double length)
    {
        double[] posts = Posts(length, 64);
        foreach (var (from, to) in posts.Zip(posts.Skip(1)))
        {
            Rod(pen, Lines((from + 14, 0), (from + 14, -24)) + Lines((to - 14, 0), (to - 14, -24)), Steel);
            pen.Box(Rect(from + 4, -34, to - from - 8, 18, 3), White, board =>
            {
                for (double x = from; x < to; x += 22)
                    board.Mark(Poly(0, x, -16, x + 10, -34, x + 21, -34, x + 11, -16), Red);
            }, 4);
        }
    }
}
