using Kelvory.Art.Drawing;
using Kelvory.Maps;

namespace Kelvory.Art.Buildings;

/// <summary>What an era builds with: 2 stone age, 3 Middle Ages, 4 today. Nobody plays in eras 1 and 5.</summary>
public record Era(
    int Number, string Wall, string Base, string Trim, string Beam, string Roof, string Path, string Ground,
    string Glass)
{
    public bool Stone => Number == 2;

    public bool Modern => Number == 4;

    /// <summary>The set of soldiers and recruits that wears this era's clothes.</summary>
    public int Wardrobe => Number == 4 ? 4 : Number - 1;

    public MapLayout LoadMap() => MapLayout.Parse(File.ReadAllText(Checkout.Source(MapLayout.Address(Number))));

    /// <summary>One of this era's materials by name, or else a colour of the palette.</summary>
    public string Colour(string name) => name switch
    {
        "wall" => Wall,
        "base" => Base,
        "trim" => Trim,
        "beam" => Beam,
        "roof" => Roof,
        "path" => Path,
        "ground" => Ground,
        "glass" => Glass,
        _ => Palette.Named(name),
    };
}
