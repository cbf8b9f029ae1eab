using Kelvory.Art.Buildings;
using Kelvory.Maps;
using SkiaSharp;

namespace Kelvory.Art.HomeMaps;

/// <summary>Draws one area of a base with its trainees, as the preview of an area that is not open yet.</summary>
/// <param name="map">The base.</param>
/// <param name="pixels">Pixels for a map unit.</param>
/// <param name="corner">Upper left corner of the picture on the map.</param>
public sealed partial class MapPainter(MapLayout map, float pixels, Spot corner)
{
    private readonly List<(double Order, Action<SKCanvas> Draw)> things = [];
    private readonly Era era = Town.EraOf(map.Era);

    private float Size => MapSprites.Scale * pixels / 100;

    /// <summary>One area at work, on a transparent background.</summary>
    public static SKBitmap Preview(MapLayout map, MapArea area, int width, int height)
    {
        var size = Spot.Parse(area.Size);
        float pixels = (float)((width - 14) / (size.X + size.Y));
        var corner = area.Middle + new Spot(-width / 2 / pixels, height * .6 / pixels);
        var painter = new MapPainter(map, pixels, corner);
        painter.Open(area);
        return painter.Picture(width, height);
    }

    private SKBitmap Picture(int width, int height)
    {
        var bitmap = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        foreach (var thing in things.OrderBy(t => t.Order))
            thing.Draw(canvas);
        return bitmap;
    }

    private void Open(MapArea area)
    {
        if (area.Floor != null)
            Flat(area.Floor, area.Middle);
        if (area.Model != null)
            Stand(area.Model, area.Middle);
        if (area.Places.TryGetValue("comingPoint", out string? mooring))
            Stand($"ship_{map.Era}", area.Middle + Spot.Parse(mooring));
        Place(area.Middle, area.Props);
        foreach (var (station, spot) in area.StationSpots.Index())
            foreach (string gear in area.GearAt(station))
                Stand(gear, spot);
        Trainees(area);
    }

    private void Place(Spot from, Dictionary<string, string> props)
    {
        foreach (var (name, places) in props)
            foreach (var spot in Spot.ParseAll(places))
                Stand(name, from + spot);
    }

    private void Flat(string name, Spot at) =>
        things.Add((-at.Y, canvas => MapSprites.Draw(canvas, name, X(at), Y(at), Size)));

    private void Stand(string name, Spot at) =>
        things.Add((1000 - at.Y, canvas => MapSprites.Draw(canvas, name, X(at), Y(at), Size)));

    private float X(Spot spot) => (float)((spot.X - corner.X) * pixels);

    private float Y(Spot spot) => (float)((corner.Y - spot.Y) * pixels);
}
