using Kelvory.Art.Drawing;
using Kelvory.Art.Packing;
using static System.FormattableString;
using static Kelvory.Art.Costumes.Wardrobe;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Characters;

/// <summary>The faces in talk bubbles: one boy in every mood.</summary>
public static partial class Portraits
{
    private const int FaceSide = 96;
    private const string Hair = "#8a4b2a", Tear = "#6fc8ff";

    /// <summary>Eyes, brows, mouth and what else it takes; the index in the list is the number of the face.</summary>
    private static readonly (string Eyes, string Brows, string Mouth, Action<Ink>? More)[] moods =
    [
        ("open", "soft", "grin", null),
        ("happy", "up", "laugh", i => i.Mark("M-14,-26C-24,-18 -26,-8 -18,-6C-10,-6 -12,-18 -14,-26Z", Tear)
            .Mark("M51,-26C61,-18 63,-8 55,-6C47,-6 49,-18 51,-26Z", Tear)),
        ("closed", "soft", "smile", null),
        ("wink", "soft", "grin", null),
        ("shades", "none", "smirk", null),
        ("star", "up", "laugh", null),
        ("coin", "up", "laugh", null),
        ("up", "think", "flat", i => i.Shape("""
            M6,14C4,4 14,0 24,2L38,-4C44,-4 44,4 38,6L30,10C34,20 26,30 16,28C8,28 6,22 6,14Z
            """, Skin, 4)),
        ("open", "angry", "smile", i => i.Shape("""
            M34,-58L70,-66C76,-64 76,-56 70,-54L50,-48C44,-44 34,-48 34,-58Z
            """, Skin, 4)),
        ("open", "angry", "wavy", i =>
            i.Mark(Oval(-2, -8, 9, 6) + Oval(-12, -13, 7, 5) + Oval(46, -8, 9, 6) + Oval(55, -13, 7, 5), White)),
        ("open", "up", "grin", i => i.Shape("M54,-66C46,-54 44,-46 52,-42C60,-42 62,-52 54,-66Z", Tear, 3.5)),
        ("closed", "up", "yawn", i => i.Mark("M50,-28C56,-22 56,-16 51,-15C46,-16 47,-22 50,-28Z", Tear)),
        ("closed", "soft", "small", i => i.Stroke("M48,-78H62L48,-64H62M68,-98H78L68,-88H78", 5, Blue)),
        ("closed", "sad", "frown", i => i.Mark("M0,-26H10V-2Q5,6 0,-2ZM30,-26H39V-2Q34,6 30,-2Z", Tear)),
        ("open", "angry", "frown", i => i.Stroke("M44,-74L50,-66L44,-60M60,-74L54,-66L60,-60", 5, Red)),
        ("spiral", "sad", "wavy", null),
        ("happy", "up", "lick", null),
        ("happy", "soft", "laugh", i => i.Group("translate(52 12) scale(.9)", g => g.Raw(Props().Looks["mug"]))),
        ("heart", "up", "laugh", null),
        ("happy", "up", "laugh", i => i.Shape("M-16,-84L14,-134L34,-88Q8,-98 -16,-84Z", Purple)
            .Mark(Oval(8, -104, 4, 4) + Oval(18, -94, 4, 4), Gold).Shape(Oval(14, -134, 8, 8), Gold, 4)),
        ("wide", "up", "round", null),
        ("half", "flat", "flat", null),
        ("happy", "sad", "pant", i => i.Shape("M54,-66C46,-54 44,-46 52,-42C60,-42 62,-52 54,-66Z", Tear, 3.5)),
        ("wide", "sad", "teeth", i => i.Mark("""
            M-40,-66L-32,-44L-26,-64L-14,-48L-6,-68L8,-50L18,-68L30,-50L40,-68L52,-46L54,-70Q8,-100 -40,-66Z
            """, "#d8f4ff", .9)),
        ("closed", "angry", "smirk", i => i.Raw(Leaves())),
    ];

    private static IEnumerable<(string, string, int, int)> Faces()
    {
        for (int i = 0; i < moods.Length; i++)
        {
            string skin = i switch { 14 => "#ff8a6a", 22 => "#ffab84", 23 => "#b4d4f4", _ => Skin };
            yield return ($"face_{i}", Small(Mood(skin, moods[i])), FaceSide, FaceSide);
        }

        yield return ("face_lazy", Small(Head().Draw + KettleHat(Steel).Draw + Sleep()), FaceSide, FaceSide);
        yield return ("face_auto", $"<g transform='translate(48 48)'>{Arrows()}</g>", FaceSide, FaceSide);
        yield return ("face_noauto", $"<g transform='translate(48 48)'>{Hourglass()}</g>", FaceSide, FaceSide);
    }

    /// <summary>In the middle of its square, and smaller when something sticks out.</summary>
    private static string Small(string drawing)
    {
        const double measure = .5;
        var seen = Picture.Draw("", drawing, measure, 160);
        double width = seen.Pixels.Width / measure, height = seen.Pixels.Height / measure;
        double left = -seen.OriginX / measure, top = -seen.OriginY / measure;
        double scale = Math.Min(.84, (FaceSide - 4) / Math.Max(width, height));
        double x = FaceSide / 2 - (left + width / 2) * scale, y = FaceSide / 2 - (top + height / 2) * scale;
        return Invariant($"<g transform='translate({x:0.#} {y:0.#}) scale({scale:0.###})'>{drawing}</g>");
    }

    private static string Sleep()
    {
        var ink = new Ink().Mark(Oval(-9, -16, 8.5, 5.5) + Oval(41, -16, 6.5, 5.5), "#ff7f6e", .5);
        Eyes(ink, "closed");
        Mouths(ink, "small");
        return ink.Mark(Oval(40, -6, 13, 13), "#c8ecff", .85).Stroke(Oval(40, -6, 13, 13), 3.5)
            .Mark(Oval(36, -11, 4, 3.5), White).ToString();
    }

    private static string Mood(string skin, (string Eyes, string Brows, string Mouth, Action<Ink>? More) mood)
    {
        var ink = new Ink().Raw(Head(skin).Draw)
            .Mark(Oval(-9, -16, 8.5, 5.5) + Oval(41, -16, 6.5, 5.5), "#ff7f6e", .55);
        Eyes(ink, mood.Eyes);
        Eyebrows(ink, mood.Brows);
        Mouths(ink, mood.Mouth);
        ink.Raw(HairBowl(Hair).Draw);
        mood.More?.Invoke(ink);
        return ink.ToString();
    }

    private static void Eyes(Ink ink, string kind)
    {
        if (kind == "shades")
        {
            ink.Raw(Shades().Draw);
            return;
        }

        foreach (int x in new[] { 5, 34 })
            ink.Group($"translate({x} -32)", i => Eye(i, kind == "wink" ? x < 20 ? "open" : "happy" : kind));
    }

    private static Ink Eye(Ink ink, string kind) => kind switch
    {
        "happy" => ink.Stroke("M-8,5Q0,-7 8,5", 4.5),
        "closed" => ink.Stroke("M-8,0Q0,7 8,0", 4.5),
        "half" => ink.Mark("M-8,-1H8C8,14 -8,14 -8,-1Z", Tone.Line).Mark(Oval(-2, 3, 3, 3), White),
        "star" => ink.Flat(Star(0, 0, 13), Gold, 3.5),
        "coin" => ink.Flat(Oval(0, 0, 12, 13), Gold, 3.5).Stroke("M0,-7V7", 4.5, "#c87a1a"),
        "heart" => ink.Shape("M0,11C-20,-1 -12,-14 0,-6C12,-14 20,-1 0,11Z", Red, 3.5, shade: false),
        "spiral" => ink.Stroke("M0,1C4,-4 -6,-6 -6,1C-6,9 9,10 9,0C9,-11 -8,-10 -10,-4", 3.5),
        "wide" => ink.Flat(Oval(0, 0, 11, 13), White, 3.5).Mark(Oval(0, 0, 4.5, 5), Tone.Line),
        "up" => ink.Mark(Oval(0, 0, 8, 11), Tone.Line).Mark(Oval(2, -6, 4, 4), White),
        _ => ink.Mark(Oval(0, 1, 8, 12), Tone.Line).Mark(Oval(-2, -4, 3.8, 4.4), White)
            .Mark(Oval(2.4, 6.5, 2.2, 2.2), White, .85),
    };

    private static void Eyebrows(Ink ink, string kind)
    {
        string lines = kind switch
        {
            "soft" => "M-5,-51Q3,-55 10,-52M30,-52Q36,-55 43,-51",
            "up" => "M-6,-54Q3,-61 11,-56M29,-56Q37,-61 44,-54",
            "angry" => "M-8,-53L11,-46M28,-46L46,-53",
            "sad" => "M-8,-47L9,-55M30,-55L46,-47",
            "think" => "M-8,-48L10,-49M28,-58Q36,-62 44,-56",
            "flat" => "M-7,-47H11M28,-47H44",
            _ => "",
        };
        if (lines != "")
            ink.Stroke(lines, 5, Tone.Shade(Hair, .6));
    }

    private static Ink Mouths(Ink ink, string kind)
    {
        const string maw = "#a8324a", tongue = "#ff8a8a";
        Ink Open(string d, string c = maw) => ink.Flat(d, c, 3.5);
        return kind switch
        {
            "grin" => Open("M7,-17Q20,-13 33,-17Q31,-3 20,-3Q9,-3 7,-17Z", White),
            "laugh" => Open("M6,-18Q20,-14 34,-18Q33,1 20,1Q7,1 6,-18Z")
                .Mark("M12,-4Q20,-10 28,-4Q25,0 20,0Q15,0 12,-4Z", tongue),
            "smirk" => ink.Stroke("M12,-9Q22,-6 31,-15", 4.5),
            "flat" => ink.Stroke("M11,-10H30", 4.5),
            "wavy" => ink.Stroke("M7,-9Q11,-15 15,-9T23,-9T32,-9", 4.5),
            "frown" => ink.Stroke("M11,-6Q20,-15 30,-6", 4.5),
            "small" => Open(Oval(20, -8, 4.5, 4)),
            "round" => Open(Oval(20, -8, 9, 11)),
            "yawn" => Open(Oval(20, -7, 13, 14)).Mark(Oval(20, 1, 8, 4.5), tongue),
            "teeth" => Open(Rect(7, -17, 27, 13, 4), White).Stroke("M14,-16V-5M20.5,-16V-5M27,-16V-5", 2.5),
            "lick" => Open("M22,-9C24,2 36,2 35,-9Z", tongue).Stroke("M8,-13Q20,-4 33,-14", 4.5),
            "pant" => Open("M7,-17Q20,-13 33,-17Q31,-5 20,-5Q9,-5 7,-17Z")
                .Flat("M14,-8H27V4Q20,13 14,4Z", tongue, 3.5),
            _ => ink.Stroke("M12,-13Q20,-5 29,-13", 4.5),
        };
    }

    private static string Leaves() => new Ink()
        .Group("translate(2 6) scale(.96)", i => i.Raw(Laurel(Hair).Draw[HairWild(Hair).Draw.Length..])).ToString();

    /// <summary>He trains by himself.</summary>
    private static string Arrows()
    {
        const string arrow = "M-30,-4C-28,-24 -8,-36 12,-28L17,-38L32,-16L6,-12L10,-20C-4,-24 -16,-16 -18,-2Z";
        return new Ink().Shape(arrow, Green).Group("rotate(180)", i => i.Shape(arrow, Green)).ToString();
    }

    /// <summary>Not yet.</summary>
    private static string Hourglass() => new Ink()
        .Shape("M-20,-30H20C20,-12 6,-6 6,0C6,6 20,12 20,30H-20C-20,12 -6,6 -6,0C-6,-6 -20,-12 -20,-30Z", "#d8f0ff")
        .Mark("""
            M-12,-16H12C8,-8 3,-5 2,0C3,8 -3,8 -2,0C-3,-5 -8,-8 -12,-16ZM-15,26C-12,14 -4,12 0,8
            C4,12 12,14 15,26Z
            """, "#f0b840")
        .Shape(Rect(-27, -38, 54, 11, 5), Wood).Shape(Rect(-27, 27, 54, 11, 5), Wood).ToString();
}
