using Kelvory.Art.Characters;
using Kelvory.Art.Packing;

namespace Kelvory.Art.Packages;

/// <summary>Heads, cards and large pictures of people, in the size in which they are shown.</summary>
internal sealed class PortraitsPackage : IPackage
{
    public string Name => "portraits";

    public IEnumerable<string> Sources => [];

    public void Write(string folder) => Atlas.Write(folder, Name, Portraits.All().Select(Portrait));

    private static Func<Picture> Portrait((string Name, string Drawing, int Width, int Height) p) => () =>
    {
        string centred = $"<g transform='translate({-p.Width / 2} {-p.Height / 2})'>{p.Drawing}</g>";
        return Picture.Draw(p.Name, centred, 1, Math.Max(p.Width, p.Height) / 2 + 2);
    };
}
