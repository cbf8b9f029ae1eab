using Kelvory.Art.Packing;
using Kelvory.Art.Windows;

namespace Kelvory.Art.Packages;

/// <summary>What windows are made of: the skin and the icons.</summary>
internal sealed class UiPackage : IPackage
{
    private const int IconSize = 128;

    public string Name => "ui";

    public IEnumerable<string> Sources => ["icons", "maps/things.txt"];

    public void Write(string folder) => Atlas.Write(folder, Name,
        [.. WindowSkin.All().Select(Part), .. IconPick.All().Select(Icon), .. ShopPackage.SmallPictures()]);

    private static Func<Picture> Part(Slice part) => () =>
        Picture.Framed(part.Name, part.Draw(part.Width, part.Height), part.Width, part.Height) with
        {
            Border = new(part.Left, part.Top, part.Right, part.Bottom),
        };

    private static Func<Picture> Icon(IconPick pick) => () => Picture.Centred(pick.Name, Icons.Make(pick, IconSize));
}
