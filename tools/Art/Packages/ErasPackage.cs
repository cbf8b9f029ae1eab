using Kelvory.Art.Buildings;
using Kelvory.Art.Drawing;
using Kelvory.Art.HomeMaps;
using Kelvory.Art.Packing;
using SkiaSharp;

namespace Kelvory.Art.Packages;

/// <summary>For each era an atlas of its houses and its painted ground: the game needs one at a time.</summary>
internal sealed class ErasPackage : IPackage
{
    /// <summary>
    /// One size for all, so that a new era takes over the texture of the last and needs no extra memory.
    /// </summary>
    private static readonly SKSizeI PageSize = new(3072, 3232);

    public string Name => "eras";

    public IEnumerable<string> Sources => ["maps"];

    public void Write(string folder) => Parallel.ForEach(Town.Eras, era =>
    {
        var houses = MapPictures.Names().Where(name => MapPictures.EraOf(name) == era.Number);
        Atlas.Write(folder, $"era{era.Number}", houses.Select(MapPictures.Drawing), PageSize);

        var map = era.LoadMap();
        Png.Save(new GroundPainter(map).Paint(), Path.Combine(folder, "pictures", map.Ground.Picture + ".png"));
    });
}
