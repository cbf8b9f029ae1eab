using static Kelvory.Art.Costumes.Wardrobe;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Characters;

/// <summary>Things that are animated like figures.</summary>
public static partial class Cast
{
    public static Actor[] Machines => field ??=
    [
        new("block", "block", PushingBlock(Blue)), new("treadmill", "treadmill", Treadmill(Blue)),
        new("target", "target", Bullseye()), new("post", "post", PunchingPost()),
        new("cart", "cart", CrossbowCart(Green)),
        new("dummy", "fists", [.. StrawMan(Red), StrawFace()]),
        new("catapult", "catapult", Catapult(Crew("goblin", -84, 0) + Crew("goblin_spearman", -14, -28))),
    ];

    private static string Crew(string name, int x, int y) =>
        $"<g transform='translate({x} {y}) scale(.66)'>"
        + $"{Monsters.First(m => m.Name == name).Picture(shadow: false)}</g>";
}
