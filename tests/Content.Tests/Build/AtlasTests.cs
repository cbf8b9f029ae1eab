using System.Globalization;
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

    private static int Int(string cell) => int.Parse(cell, CultureInfo.InvariantCulture);

    private static Func<Picture> Filled(string name, (int Width, int Height, SKColor Color) look) => () =>
    {
        var pixels = new SKBitmap(look.Width, look.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        pixels.Erase(look.Color);
        return Picture.Centred(name, pixels);
    };
}
