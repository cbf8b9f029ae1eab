using System.Numerics;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Ui;
using SkiaSharp;

namespace Kelvory.Engine.Tests.Drawing;

public class ImageTests : DrawingTest
{
    private static readonly Rect Square = new(100, 100, 400, 400);

    // A red sprite over a blue background.
    [Theory]
    [InlineData(Look.Normal, "#ffffff", "#ff0000")]
    [InlineData(Look.Normal, "#80ffff", "#800000")]
    [InlineData(Look.Normal, "#ffffff80", "#80007f")]
    [InlineData(Look.Grey, "#ffffff", "#4d4d4d")]
    [InlineData(Look.Additive, "#ffffff", "#ff00ff")]
    [InlineData(Look.Silhouette, "#00ff00", "#00ff00")]
    public void Looks_and_tints_colour_the_sprite_and_leave_its_clear_parts(Look look, string tint, string seen)
    {
        Patch(Ui, Screen.Area, "#00f");
        var image = Patch(Ui, Square, tint);
        (image.Sprite, image.Look) = (Stripes(SKColors.Red, SKColors.Transparent), look);
        Shoot();
        Expect(seen, 150, 300);
        Expect("#00f", 450, 300);
    }

    [Fact]
    public void The_flowing_light_passes_over_the_sprite_alone()
    {
        var image = Patch(Ui, Square, "#fff");
        (image.Sprite, image.Look) = (Stripes(SKColors.Red, SKColors.Transparent), Look.Flow);
        var light = new List<byte>();
        for (int i = 0; i < 20; i++)
        {
            Play(.05);
            Shoot();
            light.Add(Pixel(200, 300).Green);
            Expect("#000", 450, 300);
            Expect("#000", 80, 300);
        }

        Assert.Equal([0, 0], [light[0], light[^1]]);
        Assert.InRange(light.Max(), 100, 200);
    }

    // Eight points around the middle, clockwise from just right of the top.
    [Theory]
    [InlineData(Fill.Horizontal, false, .5f, "....####")]
    [InlineData(Fill.Horizontal, true, .25f, ".##.....")]
    [InlineData(Fill.Vertical, false, .25f, "...##...")]
    [InlineData(Fill.Radial, false, .25f, "##......")]
    [InlineData(Fill.Radial, false, .625f, "#####...")]
    [InlineData(Fill.Radial, true, .875f, ".#######")]
    [InlineData(Fill.Radial, false, 7, "########")]
    [InlineData(Fill.Horizontal, false, float.NaN, "........")]
    public void A_filled_image_shows_its_share(Fill fill, bool reversed, float amount, string shown)
    {
        var image = Patch(Ui, Square, "#fff");
        (image.Fill, image.FillReversed, image.FillAmount) = (fill, reversed, amount);
        Shoot();
        for (int i = 0; i < 8; i++)
        {
            var (x, y) = float.SinCosPi((i + .5f) / 4);
            Expect(shown[i] == '#' ? "#fff" : "#000", 300 + 180 * x, 300 + 180 * y);
        }
    }

    [Fact]
    public void A_nine_slice_keeps_its_corners_at_any_size()
    {
        var image = Patch(Ui, new Rect(Vector2.Zero, Sprites.Get("panel").Size), "#fff");
        image.Sprite = Sprites.Get("panel");
        Shoot(1080);
        string[] corner = [.. Enumerable.Range(1, 50).Select(i => Pixel(i, i).ToString())];
        Assert.True(corner.Distinct().Count() > 3);

        image.Box.Size = new Vector2(900, 700);
        image.Object.Position = new Vector2(450, 350);
        Shoot(1080);
        for (int i = 1; i <= corner.Length; i++)
            Expect(corner[i - 1], i, i);
    }

    [Fact]
    public void A_sprite_can_keep_its_shape_repeat_and_scroll()
    {
        var image = Patch(Ui, Square, "#fff");
        (image.Sprite, image.KeepAspect) = (Stripes(SKColors.Red, SKColors.Lime), true);
        Shoot();
        Expect("#f00", 150, 390);
        Expect("#000", 150, 410);

        (image.KeepAspect, image.Tiled) = (false, true);
        Shoot();
        Expect("#f00", 100 + 320 + 8, 480);
        Expect("#0f0", 100 + 320 + 24, 480);

        (image.Tiled, image.Uv) = (false, new Rect(-.5f, 0, 1, 1));
        Shoot();
        Expect("#0f0", 200, 300);
        Expect("#f00", 400, 300);
    }

    [Fact]
    public void A_missing_sprite_is_logged_once_and_cannot_be_overlooked()
    {
        Assert.Null(Sprites.Find("no such"));
        Patch(Ui, Square, "#fff").Sprite = Sprites.Get("no such");
        Sprites.Get("no such");
        ExpectError("no such");
        Shoot();
        Expect("#f0f", 150, 450);
    }
}
