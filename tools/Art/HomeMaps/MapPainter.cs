using Kelvory.Art.Buildings;
using Kelvory.Maps;
using SkiaSharp;
using Svg.Skia;

namespace Kelvory.Art.HomeMaps;

/// <summary>
/// Puts a whole base together as the game draws it, with people on the roads, to judge a layout by eye.
/// </summary>
/// <param name="map">The base.</param>
/// <param name="pixels">Pixels for a map unit.</param>
/// <param name="corner">Upper left corner of the picture on the map.</param>
public sealed partial class MapPainter(MapLayout map, float pixels, Spot corner)
{
    private readonly List<(double Order, Action<SKCanvas> Draw)> things = [];
    private readonly Era era = Town.EraOf(map.Era);

    private float Size => MapSprites.Scale * pixels / 100;

    /// <summary>The part of the map that the camera sees.</summary>
    /// <param name="sites">Areas that can be opened: they show their building site.</param>
    /// <param name="wild">Areas that cannot be opened yet.</param>
    public static SKBitmap View(
        MapLayout map, Spot centre, double halfHeight, int width, int height, int[]? sites = null, int[]? wild = null)
    {
        float pixels = (float)(height / 2 / halfHeight);
        var painter = new MapPainter(map, pixels, centre + new Spot(-width / 2 / pixels, height / 2 / pixels));
        foreach (var area in map.Areas)
        {
            if (sites?.Contains(area.Id) == true)
                painter.Flat(area.Site!, [area.Middle]);
            else if (wild?.Contains(area.Id) == true)
                painter.Place(area.Middle, area.Wild);
            else
                painter.Open(area);
        }

        painter.Decorate();
        painter.Walkers([.. sites ?? [], .. wild ?? []]);
        return painter.Picture(width, height, ground: true);
    }

    /// <summary>One area at work, on nothing.</summary>
    public static SKBitmap Preview(MapLayout map, MapArea area, int width, int height)
    {
        var size = Spot.Parse(area.Size);
        float pixels = (float)((width - 14) / (size.X + size.Y));
        var corner = area.Middle + new Spot(-width / 2 / pixels, height * .6 / pixels);
        var painter = new MapPainter(map, pixels, corner);
        painter.Open(area);
        return painter.Picture(width, height, ground: false);
    }

    private SKBitmap Picture(int width, int height, bool ground)
    {
        var bitmap = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        if (ground)
            Ground(canvas);
        foreach (var thing in things.OrderBy(t => t.Order))
            thing.Draw(canvas);
        return bitmap;
    }

    private void Ground(SKCanvas canvas)
    {
        canvas.Clear(SKColor.Parse(map.Ground.Sea));
        using var svg = new SKSvg();
        var at = Spot.Parse(map.Ground.At);
        canvas.Save();
        canvas.Translate(X(at), Y(at));
        canvas.Scale(pixels / map.Ground.PixelsPerUnit);
        canvas.DrawPicture(svg.FromSvg(new GroundPainter(map).Paint())!);
        canvas.Restore();
    }

    private void Decorate()
    {
        foreach (var (name, places) in map.Flats)
            Flat(name, Spot.ParseAll(places));
        foreach (var (name, places) in map.Raised)
            foreach (var (foot, height) in Spot.ParseRaised(places))
                Stand(name, foot, height);
        Place(default, map.Things);
    }

    private void Open(MapArea area)
    {
        if (area.Floor != null)
            Flat(area.Floor, [area.Middle]);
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

    private void Flat(string name, Spot[] places)
    {
        foreach (var spot in places)
            things.Add((-spot.Y, canvas => MapSprites.Draw(canvas, name, X(spot), Y(spot), Size)));
    }

    private void Stand(string name, Spot at, double raised = 0)
    {
        var shown = at + new Spot(0, raised);
        things.Add((1000 - at.Y, canvas => MapSprites.Draw(canvas, name, X(shown), Y(shown), Size)));
    }

    private float X(Spot spot) => (float)((spot.X - corner.X) * pixels);

    private float Y(Spot spot) => (float)((corner.Y - spot.Y) * pixels);
}
