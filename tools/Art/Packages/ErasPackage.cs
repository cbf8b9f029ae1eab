using Kelvory.Art.Packing;

namespace Kelvory.Art.Packages;

/// <summary>For each era an atlas of its houses and yards, and its painted ground. The game needs one at a time.</summary>
internal sealed class ErasPackage : IPackage
{
    public string Name => "eras";

    public IEnumerable<string> Sources => ["maps"];

    public void Write(string folder) => Parallel.ForEach(Town.Eras, era =>
    {
        var houses = MapPictures.Names().Where(name => MapPictures.EraOf(name) == era.N);
        Atlas.Write(folder, $"era{era.N}", houses.Select(MapPictures.Drawing));

        var map = MapLayout.Load(era.N);
        Png.Save(new MapGroundPainter(map).Paint(), Path.Combine(folder, "pictures", map.Ground.Picture + ".png"));
    });
}
