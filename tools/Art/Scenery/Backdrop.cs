using Kelvory.Art.Drawing;

namespace Kelvory.Art.Scenery;

/// <summary>The tile that repeats beside the game in a wide window: the three lines' gear, tone on tone.</summary>
internal static class Backdrop
{
    public const int Size = 512;

    private const string Ground = "#4a3a66";
    private const string Motif = "#554475";

    public static string Draw()
    {
        var pen = new Ink().Mark(Ink.Rect(-8, -8, Size + 16, Size + 16), Ground);
        pen.Group("translate(128 128) rotate(35)", Sword);
        pen.Group("translate(384 384) rotate(-12)", Shield);
        pen.Group("translate(384 128)", Target);
        pen.Mark(Ink.Star(128, 384, 44), Motif);
        return pen.ToString();
    }

    private static void Sword(Ink pen) => pen
        .Mark(Ink.Poly(4, 0, -76, 14, -56, 14, 24, -14, 24, -14, -56), Motif)
        .Mark(Ink.Rect(-34, 28, 68, 14, 7), Motif)
        .Mark(Ink.Rect(-8, 46, 16, 30, 7), Motif);

    private static void Shield(Ink pen) => pen
        .Mark("M0 -58Q26 -42 50 -44Q54 34 0 62Q-54 34 -50 -44Q-26 -42 0 -58Z", Motif)
        .Mark(Ink.Oval(0, -2, 15, 15), Ground);

    private static void Target(Ink pen) => pen
        .Mark(Ink.Oval(0, 0, 40, 40), Motif)
        .Mark(Ink.Oval(0, 0, 27, 27), Ground)
        .Mark(Ink.Oval(0, 0, 14, 14), Motif);
}
