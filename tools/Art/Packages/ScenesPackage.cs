using Kelvory.Art.Buildings;
using Kelvory.Art.Drawing;
using Kelvory.Art.HomeMaps;
using Kelvory.Art.Packing;
using Kelvory.Art.Scenery;

namespace Kelvory.Art.Packages;

/// <summary>
/// Battle grounds, campaign maps, banners and comic pages, each a file of its own since few are shown at once; and an
/// atlas of the areas that can be opened later, as they will look.
/// </summary>
internal sealed class ScenesPackage : IPackage
{
    /// <summary>The areas that each era is the first to offer.</summary>
    private static readonly Dictionary<int, int[]> offered = new()
    {
        [2] = [22, 23, 31, 32, 33],
        [3] = [41, 42, 43, 121],
        [4] = [131, 141, 151],
    };

    public string Name => "scenes";

    public IEnumerable<string> Sources => ["maps"];

    public void Write(string folder)
    {
        Parallel.ForEach(Scenes.All(), scene => Png.Save(
            Png.Svg(0, 0, scene.W, scene.H, scene.Draw()), Path.Combine(folder, "pictures", scene.Name + ".png")));
        File.WriteAllLines(Path.Combine(folder, "scene_points.tsv"), Scenes.Points());
        Atlas.Write(folder, "previews", Previews());
    }

    private static IEnumerable<Func<Picture>> Previews() =>
        from era in offered.Keys
        let map = Town.EraOf(era).LoadMap()
        from id in offered[era]
        select (Func<Picture>)(() => Picture.Centred($"area_{id}", MapPainter.Preview(map, map.Area(id), 320, 240)));
}
