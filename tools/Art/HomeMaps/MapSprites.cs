using System.Collections.Concurrent;
using Kelvory.Art.Buildings;
using Kelvory.Art.Characters;
using Kelvory.Art.Drawing;
using SkiaSharp;
using Svg.Skia;

namespace Kelvory.Art.HomeMaps;

/// <summary>Every sprite of the home maps by name, drawn once and cached.</summary>
public static class MapSprites
{
    /// <summary>No drawing reaches further from its foot.</summary>
    public const int Reach = 480;

    /// <summary>Pixels for one drawing unit at the closest view, where a map unit has 100 pixels.</summary>
    public const float Scale = 1.25f;

    private static readonly ConcurrentDictionary<string, SKSvg> kept = new();

    /// <summary>Adds a picture of the caller's own under a name.</summary>
    public static void Add(string name, Func<string> draw) => kept.GetOrAdd(name, _ => Picture(draw()));

    public static void Draw(SKCanvas canvas, string name, float x, float y, float scale)
    {
        var picture = kept.GetOrAdd(name, key => Picture(Svg(key)));
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(scale);
        canvas.Translate(-Reach, -Reach);
        canvas.DrawPicture(picture.Picture);
        canvas.Restore();
    }

    private static SKSvg Picture(string drawing)
    {
        var svg = new SKSvg();
        svg.FromSvg(Png.Svg(-Reach, -Reach, Reach * 2, Reach * 2, drawing));
        return svg;
    }

    /// <summary>Things and plants stay within 200 units of their foot, houses and yards do not.</summary>
    public static bool IsHouse(string name) =>
        name is "volcano" or "mill_sails" || name.StartsWith("landmark_", StringComparison.Ordinal)
        || houses.ContainsKey(name[..Math.Max(0, name.LastIndexOf('_'))]);

    /// <summary>
    /// "office_3" is the office of era 3, "landmark_3_1" the first look of its landmark; things without a number look
    /// alike in every era.
    /// </summary>
    public static string Svg(string name)
    {
        int cut = name.LastIndexOf('_');
        if (name.StartsWith("gear_", StringComparison.Ordinal))
            return $"<g transform='scale({Cast.GearSize(name[5..])})'>{Cast.Find(name[5..]).Picture()}</g>";
        if (name == "mill_sails")
            return Town.MillSails();
        if (name == "volcano")
            return Town.Volcano();
        if (cut < 0 || !int.TryParse(name[(cut + 1)..], out int number))
            return MapThings.Draw(name, Town.Eras[0]);
        if (name.StartsWith("landmark_", StringComparison.Ordinal))
            return Town.Landmark(Town.EraOf(name[9] - '0'), number);
        var era = Town.EraOf(number);
        string what = name[..cut];
        return houses.TryGetValue(what, out var draw) ? draw(era) : MapThings.Draw(what, era);
    }

    /// <summary>Camps are drawn to the size that their area has on the map.</summary>
    private static readonly Dictionary<string, Func<Era, string>> houses = new()
    {
        ["office"] = Town.Office,
        ["muster"] = Town.Muster,
        ["barracks"] = Town.Barracks,
        ["harbour"] = Town.Harbour,
        ["veterans"] = Town.Veterans,
        ["gifts"] = Town.GiftStand,
        ["gate"] = Town.Gate,
        ["pier"] = Town.Pier,
        ["ship"] = era => Town.Ship(era, Palette.Red),
        ["ship_back"] = era => Town.ShipBack(era, Palette.Red),
        ["ship_front"] = era => Town.ShipFront(era, Palette.Red),
        ["ship_wake"] = _ => Town.ShipWake(),
        ["bridge"] = Town.Bridge,
        ["mill"] = Town.Mill,
        ["lighthouse"] = Town.Lighthouse,
        ["cottage_a"] = era => Town.Cottage(era, era.Roof, Palette.Green),
        ["cottage_b"] = era => Town.Cottage(era, "#4fb3a8", Palette.Gold),
        ["tavern"] = era => Town.Tavern(era, 384, 368),
        ["site_small"] = era => Town.Site(era, 136, 124),
        ["site_large"] = era => Town.Site(era, 248, 280),
        ["yard"] = era => Town.Camp(era, "warrior", 248, 384),
        ["course"] = era => Town.Course(era, 248, 368),
        ["arena"] = era => Town.Arena(era, 248, 280),
        ["library"] = era => Town.Library(era, 304, 288),
        ["range"] = era => Town.Range(era, 248, 296),
        ["palisade"] = era => Town.Palisade(era, 248, 368),
        ["track"] = era => Town.Track(era, 248, 320),
        ["classroom"] = era => Town.Classroom(era, 304, 296),
        ["blocks"] = era => Town.Paved(era, 248, 296),
        ["rams"] = era => Town.Paved(era, 248, 296),
        ["swings"] = era => Town.Paved(era, 248, 296),
        ["gym"] = era => Town.Gym(era, 304, 296),
    };
}
