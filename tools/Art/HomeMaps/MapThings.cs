using Kelvory.Art.Buildings;

namespace Kelvory.Art.HomeMaps;

/// <summary>Trees, barrels, animals and training gear of the home map.</summary>
public static class MapThings
{
    private static readonly TextDrawings things = WithLine(4.5);

    public static IEnumerable<string> Names => things.Names;

    /// <summary>The same things with another outline, for scenes that show them larger or smaller.</summary>
    public static TextDrawings WithLine(double width) => new(width, "maps/things.txt");

    public static string Draw(string name, Era era) => things.Draw(name, era);
}
