using Kelvory.Art.Packing;
using Kelvory.Art.Windows;

namespace Kelvory.Art.Packages;

/// <summary>The icons that crown the window of a reward, each drawn at its size there as "grand_NAME".</summary>
internal sealed class CelebrationPackage : IPackage
{
    private static readonly Dictionary<string, int> sizes = new()
    {
        ["star"] = 320,
        ["wrapped_gift"] = 220,
        ["coin_pile_3"] = 210,
    };

    public string Name => "celebration";

    public IEnumerable<string> Sources => ["icons"];

    public void Write(string folder) =>
        Atlas.Write(folder, Name, IconPick.All().Where(pick => sizes.ContainsKey(pick.Name)).Select(Grand));

    private static Func<Picture> Grand(IconPick pick) =>
        () => Picture.Centred($"grand_{pick.Name}", Icons.Make(pick, sizes[pick.Name]));
}
