using Kelvory.Art.Buildings;
using Kelvory.Art.Drawing;
using Kelvory.Art.HomeMaps;

namespace Kelvory.Art.Scenery;

/// <summary>A framed square picture of each era, and the meadow behind the landmark in its window.</summary>
public static class EraPictures
{
    public const int Side = 420;

    private static readonly Dictionary<int, Setting> looks = new()
    {
        [2] = new("#ffa860", "#ffe9b0", "palm", "campfire", 1),
        [3] = new("#6cc8f5", "#d4f3ff", "oak", "hay", 2),
        [4] = new("#7f9cf0", "#d9ecff", "poplar", "cone", 4),
    };

    /// <summary>The era's finished landmark, with a warrior and a shooter in front of it.</summary>
    public static string Draw(Era era)
    {
        var (top, low, tree, thing, soldiers) = looks[era.Number];
        return new Ink().Box(Ink.Rect(4, 4, Side - 8, Side - 8, 44), low, pen => pen
            .Sky(top, low, Side, 260)
            .Put(MapThings.Draw("cloud", era), 70, 84, .6)
            .Mark("M0,240Q110,190 220,226T420,214V420H0Z", Tone.Shade(era.Ground, .6))
            .Mark("M0,270Q210,232 420,270V420H0Z", era.Ground)
            .Put(MapThings.Draw(tree, era), 40, 268, .9)
            .Put(MapThings.Draw(tree, era), 388, 262, .8)
            .Put(Town.Landmark(era, Town.LandmarkLooks(era)), 210, era.Stone ? 250 : 278, era.Stone ? .68 : .56)
            .Put(MapThings.Draw(thing, era), 210, 398, .9)
            .Put(MapPeople.Draw($"warrior_{soldiers}", "cheer", .4), 84, 402, .72)
            .Put(MapPeople.Draw($"shooter_{soldiers}"), 338, 402, .72, left: true), 7).ToString();
    }

    /// <summary>56 x 80: one tile of the band of arrows between two eras.</summary>
    public static string Arrow() =>
        new Ink { Line = 4.5 }.Shape(Ink.Poly(4, 6, 8, 28, 8, 51, 40, 28, 72, 6, 72, 27, 40), Palette.Gold).ToString();

    /// <summary>900 x 570. It suits every era.</summary>
    public static string Meadow()
    {
        var era = Town.Eras[0];
        return new Ink().Box(Ink.Rect(3, 3, 894, 564, 28), era.Ground, pen => pen
            .Sky("#6cc8f5", "#d4f3ff", 900, 280)
            .Put(MapThings.Draw("cloud", era), 130, 110, .9)
            .Put(MapThings.Draw("cloud", era), 560, 70, .6)
            .Mark("M0,230Q200,150 430,220T900,200V570H0Z", "#8fd3a0")
            .Mark("M0,280Q450,220 900,280V570H0Z", era.Ground)
            .Put(MapThings.Draw("fir", era), 60, 290, 1.1)
            .Put(MapThings.Draw("oak", era), 140, 276, 1)
            .Put(MapThings.Draw("oak", era), 840, 290, 1.1)).ToString();
    }

    /// <param name="Top">The sky's colour at the top, and <paramref name="Low"/> at the horizon.</param>
    /// <param name="Soldiers">The number in the names of the era's soldiers.</param>
    private sealed record Setting(string Top, string Low, string Tree, string Thing, int Soldiers);
}
