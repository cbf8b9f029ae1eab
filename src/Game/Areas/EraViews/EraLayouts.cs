using Kelvory.Maps;

namespace Kelvory.Game.Areas.EraViews;

/// <summary>The layout files of the home maps, each read once.</summary>
public static class EraLayouts
{
    public const int First = 2;
    public const int Last = 4;

    private static readonly Dictionary<int, MapLayout> Known = [];

    /// <summary>An era without a map of its own uses the nearest era's.</summary>
    /// <exception cref="FileNotFoundException">The content lacks the layout.</exception>
    public static MapLayout Of(int era)
    {
        era = Math.Clamp(era, First, Last);
        string address = MapLayout.Address(era);
        return Known.TryGetValue(era, out var layout) ? layout : Known[era] = MapLayout.Parse(
            Assets.ReadText(address) ?? throw new FileNotFoundException($"There is no map {address}."));
    }

    public static Vector2 ToVector(this Spot spot) => new((float)spot.X, (float)spot.Y);

    /// <summary>Parses a position written as "x,y".</summary>
    public static Vector2 Place(string text) => Spot.Parse(text).ToVector();

    /// <summary>Parses positions written as "x,y x,y ...".</summary>
    public static Vector2[] Places(string? text) => Array.ConvertAll(Spot.ParseAll(text), ToVector);
}
