using System.Globalization;
using System.Numerics;
using Kelvory.Art.Packing;
using SkiaSharp;

namespace Kelvory.ContentTool.Tests.Build;

public sealed class AtlasTests
{
    [Fact]
    public void Each_picture_lies_where_its_row_says_inside_a_clear_margin_and_equal_ones_share_a_place()
    {
        using var checkout = new ScratchCheckout();
        var pictures = Enumerable.Range(0, 40).ToDictionary(
            i => $"p{i}", i => (Width: 5 + i * 7 % 31, Height: 3 + i * 11 % 23, Color: new SKColor((byte)i, 0, 200)));
        pictures["twin"] = pictures["p9"];

        Atlas.Write(checkout.Root, "test", pictures.Select(p => Filled(p.Key, p.Value)));

        using var page = SKBitmap.Decode(checkout.PathOf("atlases/test_0.png"));
        var places = File.ReadLines(checkout.PathOf("atlases/test.tsv")).Skip(1).Select(row => row.Split('\t'))
            .ToDictionary(row => row[0], row => SKRectI.Create(Int(row[2]), Int(row[3]), Int(row[4]), Int(row[5])));
        Assert.Equal(places["p9"], places["twin"]);
        foreach (var (name, picture) in pictures)
        {
            var place = places[name];
            Assert.Equal((picture.Width, picture.Height), (place.Width, place.Height));
            for (int y = place.Top - 2; y < place.Bottom + 2; y++)
            {
                for (int x = place.Left - 2; x < place.Right + 2; x++)
                    Assert.Equal(place.Contains(x, y) ? picture.Color : SKColors.Empty, page.GetPixel(x, y));
            }
        }
    }

    [Theory]
    [InlineData("M200 0 L400 100 L200 200 L0 100Z", .6)]
    [InlineData("M0 0 H30 V170 H400 V200 H0Z", .75)]
    [InlineData("M0 0 H400 V200 H0Z", null)]
    public void A_hull_leaves_out_empty_corners_and_nothing_that_is_seen(string path, double? mostShare)
    {
        using var pixels = Picture.Framed("shape", $"<path d='{path}'/>", 400, 200).Pixels;

        var hull = Hull.Of(pixels);

        Assert.Equal(mostShare == null, hull.Length == 0);
        var inside = Enumerable.Range(0, 400 * 200).Select(i => new Vector2(i % 400, i / 400)).ToLookup(IsInside);
        Assert.All(inside[false], pixel => Assert.Equal(0, pixels.GetPixel((int)pixel.X, (int)pixel.Y).Alpha));
        Assert.InRange(inside[true].Count() / (400.0 * 200), 0, mostShare ?? 1);

        bool IsInside(Vector2 pixel) => hull.Index().All(corner =>
            Vector2.Cross(hull[(corner.Index + 1) % hull.Length] - corner.Item, pixel - corner.Item) > 0);
    }

    private static int Int(string cell) => int.Parse(cell, CultureInfo.InvariantCulture);

    private static Func<Picture> Filled(string name, (int Width, int Height, SKColor Color) look) => () =>
    {
        var pixels = new SKBitmap(look.Width, look.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        pixels.Erase(look.Color);
        return Picture.Centred(name, pixels);
    };
}
