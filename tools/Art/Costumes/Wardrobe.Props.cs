using Kelvory.Art.Drawing;
using Kelvory.Art.Rigging;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Costumes;

/// <summary>What motions put into hands or leave in the air, by look.</summary>
public static partial class Wardrobe
{
    public static Part Props() => Looks("prop",
        ("mug", new Ink()
            .Stroke("M12,-16Q26,-18 24,-4Q22,8 12,6", 9).Stroke("M12,-16Q26,-18 24,-4Q22,8 12,6", 4, Wood)
            .Shape(Rect(-14, -26, 28, 36, 5), Wood).Stroke("M-13,-12H13M-13,4H13", 4, Gold)
            .Shape("""
                M-17,-24C-20,-36 -8,-40 -4,-36C0,-42 14,-40 17,-30C20,-22 12,-18 8,-21Q0,-16 -6,-20
                Q-14,-16 -17,-24Z
                """, White)),
        ("book", new Ink()
            .Shape("M-6,-12L22,-20L50,-12V22L22,15L-6,22Z", Red)
            .Shape("M-2,-15Q12,-22 22,-16V11Q12,6 -2,14Z", White, 4)
            .Shape("M46,-15Q32,-22 22,-16V11Q32,6 46,14Z", White, 4)
            .Stroke("M4,-8L15,-11M4,0L15,-3M29,-11L40,-8M29,-3L40,0", 3, "#c9b8a8")),
        ("stamp", new Ink().Shape(Oval(0, -14, 8, 8), Wood, 4.5).Shape(Rect(-5, -8, 10, 16, 3), Wood, 4.5)
            .Shape(Rect(-11, 6, 22, 9, 3), Red, 4.5)));

    /// <summary>Lies on the shoulders, behind the head.</summary>
    public static Part Barbell() => Looks("back_top", ("barbell", new Ink()
        .Shape(Rect(-74, -47, 152, 9, 3), Steel, 4.5)
        .Shape(Rect(-76, -66, 13, 46, 5), Dark).Shape(Rect(-90, -59, 14, 32, 5), Red)
        .Shape(Rect(67, -66, 13, 46, 5), Dark).Shape(Rect(80, -59, 14, 32, 5), Red)));

    /// <summary>Motion trails, without an outline.</summary>
    public static Part Swooshes() => Looks("swoosh",
        ("arc", Air("""
            M-6,-96C44,-104 94,-62 92,-6C90,10 84,20 76,26C82,-20 52,-68 -6,-96Z
            """, "M20,-88C60,-78 88,-44 87,-6C86,2 84,8 81,14C80,-30 58,-64 20,-88Z")),
        ("rise", Air("""
            M20,26C76,20 104,-34 84,-92C80,-100 74,-104 68,-106C84,-58 68,-6 20,26Z
            """, "M44,14C82,0 98,-44 82,-86C90,-46 76,-12 44,14Z")),
        ("stab", Air("M30,-30L128,-38L136,-33L128,-28L30,-22Z" + "M40,-46L96,-46L100,-44L96,-42L40,-41Z"
            + "M38,-12L88,-16L92,-14L88,-12L38,-8Z", "M50,-30L126,-35L50,-25Z")),
        ("puff", Air(Star(66, -34, 32, 8, .56), Star(66, -34, 20, 8, .56))),
        ("bite", Air("""
            M52,-34L62,-14L70,-30L78,-12L86,-28L92,-34C84,-48 62,-48 52,-34Z
            """ + "M54,22L62,4L70,18L78,2L86,16L92,22C84,36 64,36 54,22Z", "")),
        ("ring", Air("""
            M-88,-22A90,26 0 1 0 92,-22A90,26 0 1 0 -88,-22ZM-74,-24A76,19 0 1 1 78,-24A76,19 0 1 1 -74,-24Z
            """, "")));

    private static Ink Air(string rim, string core) =>
        new Ink().Raw("<g fill-rule='evenodd'>").Mark(rim, "#ffffff", .8).Mark(core == "" ? "M0,0Z" : core, "#fff3b0")
            .Raw("</g>");

    private static Part Looks(string slot, params (string Look, Ink Drawing)[] looks) =>
        new(slot, "") { Looks = looks.ToDictionary(l => l.Look, l => l.Drawing.ToString()) };
}
