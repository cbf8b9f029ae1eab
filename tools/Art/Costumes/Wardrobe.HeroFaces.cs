using Kelvory.Art.Drawing;
using Kelvory.Art.Rigging;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Costumes;

/// <summary>Beards, masks and the faces of heroes who have no ordinary one.</summary>
public static partial class Wardrobe
{
    /// <summary>A moustache that is curled up at the ends, with a pointed beard.</summary>
    public static Part CurledMoustache(string c) => new("face", new Ink()
        .Shape("""
            M20,-13C14,-19 4,-14 -4,-16C-10,-17 -12,-22 -8,-26C-18,-26 -20,-14 -10,-9C0,-4 14,-5 20,-9
            C26,-5 40,-4 48,-9C56,-14 55,-26 47,-26C50,-22 48,-17 43,-16C36,-14 26,-19 20,-13Z
            """, c, 3.5, rim: .5)
        .Shape("M13,0Q20,3 27,0L21,15Z", c, 3.5, rim: .5));

    /// <summary>A thick, drooping moustache.</summary>
    public static Part WalrusMoustache(string c) => new("face", new Ink()
        .Shape("""
            M20,-18C8,-24 -10,-20 -18,-8C-24,2 -24,12 -18,16C-8,8 6,4 20,5C34,4 46,8 54,14C60,8 58,0 54,-8
            C48,-20 32,-24 20,-18Z
            """, c)
        .Stroke("M6,-10Q0,-4 -4,4M20,-12V-2M34,-10Q40,-4 43,3", 3.5, Tone.Shade(c, 1.5)));

    /// <summary>Bushy, frowning brows.</summary>
    public static Part BushyBrows(string c) => new("face", new Ink()
        .Shape("M-14,-50C-10,-60 6,-58 15,-48C6,-46 -4,-44 -14,-50Z", c, 3.5, rim: .5)
        .Shape("M26,-48C34,-58 48,-60 52,-50C46,-44 34,-46 26,-48Z", c, 3.5, rim: .5));

    /// <summary>Down to the belt, in two braids with golden rings.</summary>
    public static Part BraidedBeard(string c) => new("face", new Ink()
        .Shape("""
            M-40,-34C-30,-20 -20,-14 -8,-13C2,-20 12,-19 19,-15C26,-19 36,-20 42,-14C48,-18 51,-24 53,-34
            C60,-6 54,18 46,30L34,52L22,34L12,34L0,54L-14,34C-34,22 -46,-4 -40,-34Z
            """, c)
        .Stroke("M-20,0Q-14,18 -4,28M10,8V24M38,2Q36,18 30,28", 3.5, Tone.Shade(c, 1.5))
        .Shape(Rect(-10, 32, 18, 9, 4), Gold, 3.5, rim: .5)
        .Shape(Rect(25, 31, 18, 9, 4), Gold, 3.5, rim: .5)
        .Stroke("M12,-5Q20,0 28,-5", 4));

    public static Part LongBeard(string c) => new("face", new Ink()
        .Shape("""
            M-39,-32C-30,-20 -20,-14 -8,-13C2,-20 12,-19 19,-15C26,-19 36,-20 42,-14C48,-18 50,-24 52,-32
            C58,0 44,24 36,34C32,46 24,52 14,60C12,50 2,44 -4,36C-24,24 -44,0 -39,-32Z
            """, c)
        .Stroke("M-16,2Q-8,20 2,30M12,8Q12,26 15,40M36,2Q34,18 28,28", 3.5, Tone.Shade(c, 1.3))
        .Stroke("M12,-5Q20,0 28,-5", 4));

    public static Part Stubble() => new("face", new Ink()
        .Mark("M-10,-12C0,-16 36,-16 46,-12C44,-2 34,3 16,3C2,3 -8,-2 -10,-12Z", "#8a5a4a", .3)
        .Stroke("M27,-11L46,-20", 3.5, "#e8b64c"));

    public static Part Plaster() => new("face", new Ink()
        .Group("translate(-12 -19) rotate(-24)", i => i
            .Flat(Rect(-11, -5, 22, 10, 5), "#ffe6c2", 3).Mark(Rect(-4, -3, 8, 6, 2), "#e8b890")));

    public static Part WarPaint(string c) => new("face", new Ink()
        .Stroke("M-16,-24L-2,-18M-14,-15L0,-10M38,-18L49,-24M37,-10L47,-15", 4.5, c));

    /// <summary>Nothing but two lights under a hood.</summary>
    public static Part ShadowFace(string shadow, string glow)
    {
        string Draw(string look)
        {
            var ink = new Ink().Mark("""
                M-39,-38C-39,-68 -21,-84 6,-84C33,-84 50,-67 50,-38C50,-14 33,1 6,1C-23,1 -39,-14 -39,-38Z
                """, shadow);
            ink = look switch
            {
                "blink" => ink.Stroke("M-5,-30H14M27,-30H42", 4.5, glow),
                "hurt" => ink.Stroke("M-3,-38L10,-31L-3,-24M41,-38L29,-31L41,-24", 4.5, glow),
                "dead" => ink.Stroke("M-2,-37L10,-25M10,-37L-2,-25M29,-37L41,-25M41,-37L29,-25", 4.5, glow),
                _ => ink.Mark("M-6,-41L15,-34C15,-22 -5,-20 -6,-41Z" + "M26,-34L44,-41C44,-21 27,-22 26,-34Z", glow),
            };
            return ink.ToString();
        }

        string[] looks = ["blink", "hurt", "dead"];
        return new("face", Draw("")) { Looks = looks.ToDictionary(l => l, Draw) };
    }

    /// <summary>A head like a tin, with a screen for a face.</summary>
    public static Part TinHead(string c) => new("head", new Ink()
        .Stroke("M6,-92V-112", 9).Stroke("M6,-92V-112", 3.5, Steel).Shape(Oval(6, -117, 9, 9), Red)
        .Shape(Rect(-54, -52, 18, 26, 6), Iron).Shape(Rect(48, -52, 16, 26, 6), Iron)
        .Shape(Rect(-42, -92, 96, 94, 24), c)
        .Mark(Oval(-32, -80, 3.5, 3.5) + Oval(43, -80, 3.5, 3.5) + Oval(-32, -10, 3.5, 3.5), Tone.Shade(c, 1.7)));

    public static Part ScreenFace(string glow)
    {
        string Draw(string look)
        {
            var ink = new Ink().Shape(Rect(-26, -64, 72, 48, 16), "#35405f", 4.5, light: false);
            ink = look switch
            {
                "blink" => ink.Stroke("M-6,-40H10M26,-40H40", 6, glow),
                "cheer" => ink.Stroke("M-7,-36Q2,-50 11,-36M25,-36Q33,-50 41,-36", 6, glow),
                "hurt" => ink.Stroke("M-6,-48L8,-40L-6,-32M40,-48L27,-40L40,-32", 5.5, glow),
                "dead" => ink.Stroke("M-5,-46L8,-33M8,-46L-5,-33M27,-46L40,-33M40,-46L27,-33", 5.5, "#ff7a6a"),
                _ => ink.Mark(Rect(-6, -51, 15, 22, 7) + Rect(26, -51, 14, 22, 7), glow),
            };
            return ink.Mark(Rect(0, -9, 8, 5, 1) + Rect(13, -9, 8, 5, 1) + Rect(26, -9, 8, 5, 1), Tone.Line).ToString();
        }

        string[] looks = ["blink", "cheer", "hurt", "dead"];
        return new("face", Draw("")) { Looks = looks.ToDictionary(l => l, Draw) };
    }
}
