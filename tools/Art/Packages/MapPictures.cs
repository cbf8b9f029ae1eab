using Kelvory.Art.Buildings;
using Kelvory.Art.HomeMaps;
using Kelvory.Art.Packing;

namespace Kelvory.Art.Packages;

/// <summary>The pictures that the home maps ask for.</summary>
internal static class MapPictures
{
    /// <summary>Things and plants stay within this many units of their foot.</summary>
    private const int ThingReach = 200;

    public static IEnumerable<string> Names() => Town.Eras.SelectMany(Names).Distinct();

    /// <summary>The era in a name such as "office_3" or "landmark_3_1"; null for what all eras share.</summary>
    public static int? EraOf(string name) =>
        name.Split('_').Select(word => int.TryParse(word, out int era) ? era : (int?)null).FirstOrDefault(e => e > 0);

    public static Func<Picture> Drawing(string name) => () => Picture.Draw(
        name, MapSprites.Svg(name), MapSprites.Scale, MapSprites.IsHouse(name) ? MapSprites.Reach : ThingReach);

    /// <summary>Every picture that a map names, and the landmark's further looks.</summary>
    private static IEnumerable<string> Names(Era era)
    {
        var map = era.LoadMap();
        List<string> names = [.. map.Flats.Keys, .. map.Things.Keys, .. map.Raised.Keys];
        foreach (var area in map.Areas)
        {
            names.AddRange([.. area.Props.Keys, .. area.Wild.Keys, .. (area.Gear ?? "").Split(' ', '|')]);
            names.AddRange([area.Model ?? "", area.Floor ?? "", area.Site ?? ""]);
        }

        names.AddRange([$"ship_back_{era.Number}", $"ship_front_{era.Number}", $"ship_wake_{era.Number}"]);
        names.AddRange(Enumerable.Range(1, Town.LandmarkLooks(era)).Select(look => $"landmark_{era.Number}_{look}"));

        // Gear that moves is a figure, not a picture.
        return names.Where(name => name != "" && !name.StartsWith("gear_", StringComparison.Ordinal));
    }
}
