using Kelvory.Art.Characters;
using Kelvory.Art.Packing;
using Kelvory.Art.SpecialEffects;

namespace Kelvory.Art.Packages;

/// <summary>
/// All that is small and stands between others on a map or in a battle: the cut-outs of figures and effects, plants
/// and gear. On one page a crowd among trees is one batch, however it is sorted.
/// </summary>
internal sealed class WorldPackage : IPackage
{
    /// <summary>Pixels for each drawing unit: the largest use on a screen of 1080 x 1920.</summary>
    private const double Scale = 1.25;

    /// <summary>The same for the large skins. Each has an atlas of its own, loaded when it is shown.</summary>
    private const double LargeScale = 2.5;

    /// <summary>No cut-out reaches further from its joint.</summary>
    private const int Reach = 220;

    public string Name => "world";

    public IEnumerable<string> Sources => ["maps"];

    public void Write(string folder)
    {
        var book = new RigBook(Scale);
        book.AddCommon(Cast.Common);
        foreach (var figure in Cast.Figures())
            book.Add(figure);
        foreach (var effect in Effects.All())
            book.Add(effect);

        var stills = Effects.Stills().Select(still => (still.Name, Drawing: still.Drawing.ToString()));
        var things = MapPictures.Names().Where(name => MapPictures.EraOf(name) == null);
        Atlas.Write(folder, Name, [.. Cut(book.Drawings.Concat(stills), Scale), .. things.Select(MapPictures.Drawing)]);
        foreach (var skin in book.LargeSkins)
            Atlas.Write(folder, skin.Name, Cut(skin.All, LargeScale));
        File.WriteAllText(Path.Combine(folder, "figures.json"), book.Write());
        File.WriteAllText(Path.Combine(folder, "particles.json"), Emitter.Write());

        if (RigCheck.Faults(folder).ToList() is [_, ..] faults)
            throw new InvalidDataException(string.Join(Environment.NewLine, faults));
    }

    private static IEnumerable<Func<Picture>> Cut(IEnumerable<(string Name, string Drawing)> parts, double scale) =>
        parts.Select(part => new Func<Picture>(() => Picture.Draw(part.Name, part.Drawing, scale, Reach)));
}
