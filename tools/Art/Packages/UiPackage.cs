using Kelvory.Art.Packing;

namespace Kelvory.Art.Packages;

/// <summary>What windows are made of: the skin and the icons.</summary>
internal sealed class UiPackage : IPackage
{
    private const int IconSize = 128;

    public string Name => "ui";

    public IEnumerable<string> Sources => ["icons", "maps/things.txt"];

    public void Write(string folder) =>
        Atlas.Write(folder, Name, [.. Ui.All().Select(Part), .. Icons.List().Select(Icon)]);

    private static Func<Picture> Part(Ui.Slice part) => () =>
        Picture.Framed(part.Name, part.Draw(part.W, part.H), part.W, part.H) with
        {
            Border = new(part.L, part.T, part.R, part.B),
        };

    private static Func<Picture> Icon((string Name, string Source, string Options) icon) =>
        () => Picture.Centred(icon.Name, Icons.Make(icon.Source, icon.Options, IconSize));
}
