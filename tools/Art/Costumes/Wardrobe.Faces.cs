using Kelvory.Art.Drawing;
using Kelvory.Art.Rigging;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Costumes;

/// <summary>Faces: eyes, brows and a mouth for each mood. No noses.</summary>
public static partial class Wardrobe
{
    private const string Mouth = "#a8324a";

    /// <summary>What animations may ask a face for, by look.</summary>
    private static readonly (string Look, string Mood)[] faceLooks =
        [("blink", "blink"), ("hurt", "hurt"), ("dead", "dead"), ("shout", "shout"), ("cheer", "happy"),
            ("aim", "aim")];

    public static Part Face(
        string mood = "calm", string brow = "#7a4630", bool lashes = false, string? beard = null)
    {
        string Draw(string m) => FaceIn(m, brow, lashes, beard);
        // A face that smiles all day closes its eyes in its own way, so it never blinks.
        var looks = faceLooks.Where(l => l.Mood != mood && !(mood == "happy" && l.Look == "blink"));
        return new("face", Draw(mood)) { Looks = looks.ToDictionary(l => l.Look, l => Draw(l.Mood)) };
    }

    private static string FaceIn(string mood, string brow, bool lashes, string? beard)
    {
        var ink = new Ink();
        if (beard != null)
            Beard(ink, beard);
        else
            ink.Mark(Oval(-9, -16, 8.5, 5.5), "#ff7f6e", .5).Mark(Oval(41, -16, 6.5, 5.5), "#ff7f6e", .5);

        Eye(ink, mood, 5, 8.5, lashes ? -1 : 0);
        Eye(ink, mood, 34, 7.5, lashes ? 1 : 0);
        Brows(ink, mood, brow);
        if (beard != null)
            BeardedMouth(ink, mood);
        else
            BareMouth(ink, mood);
        return ink.ToString();
    }

    private static void Beard(Ink ink, string colour) => ink.Shape("""
        M-38,-30C-30,-20 -20,-14 -8,-13C2,-20 12,-19 19,-15C26,-19 36,-20 42,-14C48,-18 50,-24 51,-30
        C54,-2 42,20 14,23C-16,21 -38,2 -38,-30Z
        """, colour);

    /// <summary>One eye around x; side tells where its lashes point (0: none).</summary>
    private static void Eye(Ink ink, string mood, double x, double rx, int side)
    {
        switch (mood)
        {
            case "blink":
                ink.Stroke($"M{x - rx},-31Q{x},-24 {x + rx},-31", 4.5);
                return;
            case "happy":
                ink.Stroke($"M{x - rx},-28Q{x},-39 {x + rx},-28", 4.5);
                return;
            case "hurt":
                int inwards = x < 20 ? 1 : -1;
                ink.Stroke($"M{x - 7 * inwards},-38L{x + 6 * inwards},-31L{x - 7 * inwards},-24", 4.5);
                return;
            case "dead":
                ink.Stroke($"M{x - 6},-38L{x + 6},-26M{x + 6},-38L{x - 6},-26", 4.5);
                return;
            case "aim" when x < 20:
                ink.Stroke($"M{x - rx},-30Q{x},-35 {x + rx},-29", 4.5);
                return;
        }

        ink.Mark(Oval(x, -31, rx, 12), Tone.Line)
            .Mark(Oval(x - rx * .25, -36, rx * .46, 4.4), White)
            .Mark(Oval(x + rx * .3, -25.5, rx * .28, 2.3), White, .85);
        if (side != 0)
            ink.Stroke($"M{x + side * (rx - 1)},-38L{x + side * (rx + 5)},-42", 3.5);
    }

    private static void Brows(Ink ink, string mood, string colour)
    {
        if (mood is "fierce" or "shout" or "aim")
            ink.Stroke("M-8,-52L11,-46", 6, colour).Stroke("M28,-46L45,-52", 6, colour);
        else if (mood is "hurt")
            ink.Stroke("M-6,-50L9,-55", 5, colour).Stroke("M30,-55L44,-50", 5, colour);
        else if (mood is not "dead")
            ink.Stroke("M-5,-51Q3,-55 10,-52", 5, colour).Stroke("M30,-52Q36,-55 43,-51", 5, colour);
    }

    private static void BareMouth(Ink ink, string mood)
    {
        if (mood is "happy" or "shout" or "hurt")
        {
            string open = mood switch
            {
                "happy" => "M11,-17Q20,-14 30,-17Q28,-4 20,-4Q12,-4 11,-17Z",
                "shout" => "M10,-15Q20,-20 31,-15Q33,-3 20,-3Q8,-3 10,-15Z",
                _ => "M12,-10Q20,-18 29,-10Q26,-5 20,-6Q15,-5 12,-10Z",
            };
            ink.Flat(open, Mouth, 3.5);
            return;
        }

        ink.Stroke(mood switch
        {
            "fierce" => "M12,-9Q20,-14 29,-10",
            "dead" => "M14,-9Q20,-15 27,-9",
            _ => "M13,-13Q20,-6 28,-13",
        }, 4);
    }

    private static void BeardedMouth(Ink ink, string mood)
    {
        if (mood is "happy" or "shout")
            ink.Flat("M12,-6Q20,-9 29,-6Q28,5 20,5Q13,5 12,-6Z", Mouth, 3.5);
        else
            ink.Stroke(mood is "hurt" or "dead" ? "M13,1Q20,-5 28,1" : "M12,-4Q20,1 28,-4", 4);
    }
}
