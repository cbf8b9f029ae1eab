using Kelvory.Art.Buildings;
using Kelvory.Art.Characters;
using Kelvory.Art.Drawing;
using Kelvory.Art.HomeMaps;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Scenery;

/// <summary>The large pictures of the heroes' windows: the two statues, the explorers' camps, a sunburst.</summary>
public static class HeroScenes
{
    private const int ShrineWidth = 900, ShrineHeight = 720;
    private const int RaysSide = 1000;

    private static readonly TextDrawings things = MapThings.WithLine(3.5);

    public static IEnumerable<(string Name, int W, int H, Func<string> Draw)> All()
    {
        yield return ("statue_battle", ShrineWidth, ShrineHeight, () =>
            Shrine("女武神", material: "#aab6cf", sky: "#ff9a7a", flag: Red, tree: "fir"));
        yield return ("statue_factory", ShrineWidth, ShrineHeight, () =>
            Shrine("矮人", material: "#f5b92e", sky: "#6cc8f5", flag: Blue, tree: "oak"));
        yield return ("hero_rays", RaysSide, RaysSide,
            () => new Ink().Rays(RaysSide / 2, RaysSide / 2, RaysSide / 2, White).ToString());
        foreach (var (name, era) in ((string[])["石器", "中世纪", "现代"]).Zip(Town.Eras))
            yield return ($"探险营地_{name}@2x", 340, 300, () => new Ink().Put(Town.Muster(era), 170, 190, .82).ToString());
    }

    /// <summary>A hero of one material on a pedestal, between two flags.</summary>
    private static string Shrine(string hero, string material, string sky, string flag, string tree)
    {
        const string haze = "#fff0c8";
        string statue = Tone.Remap(Cast.Find(hero).Picture(shadow: false), colour => Tone.Mix(
            Tone.Shade(material, 2.4), Tone.Light(material, 1.8), Tone.Brightness(colour)));
        string frame = Rect(3, 3, ShrineWidth - 6, ShrineHeight - 6, 28);
        return new Ink().Box(frame, sky, pen =>
        {
            pen.Sky(sky, haze, ShrineWidth, 560).Rays(450, 300, 620, haze)
                .Mark("M0,500Q200,410 420,490Q680,400 900,480V720H0Z", "#8fc97a")
                .Mark("M0,560Q450,510 900,560V720H0Z", "#93d65c")
                .Mark(Oval(450, 660, 370, 90), "#e9cf9c");
            foreach (int side in (int[])[-1, 1])
            {
                pen.Put(things.Draw(tree, Town.Eras[0]), 450 + side * 370, 570, 1.3)
                    .Group($"translate({450 + side * 262} 610) scale({side * 1.3} 1.3)", g => Sign.Flag(g, flag, 150));
            }

            pen.Shape(Rect(150, 612, 600, 96, 12), Tone.Shade(Stone))
                .Shape(Rect(290, 520, 320, 96, 8), Stone).Shape(Rect(262, 494, 376, 40, 12), Tone.Light(Stone))
                .Shape(Star(450, 574, 28), flag).Put(statue, 450, 502, 2);
        }).ToString();
    }
}
