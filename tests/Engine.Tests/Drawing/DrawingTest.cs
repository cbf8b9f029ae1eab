using System.Numerics;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Ui;
using SkiaSharp;

namespace Kelvory.Engine.Tests.Drawing;

/// <summary>Base of the tests that look at pixels: a canvas on a black screen, and pictures of it.</summary>
public abstract class DrawingTest : LoopTest
{
    private SKBitmap? shot;

    protected DrawingTest() => Ui = Stage.Add(new SceneObject("ui")).Add<Canvas>().Object;

    protected SceneObject Ui { get; }

    public override void Dispose()
    {
        shot?.Dispose();
        base.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>A new object whose box covers an area of its world.</summary>
    protected static SceneObject Boxed(SceneObject parent, Rect area)
    {
        var one = new SceneObject("box", parent);
        one.Add<Box>().Size = area.Size;
        one.Position = area.Center;
        return one;
    }

    protected static Image Patch(SceneObject parent, Rect area, string color) =>
        (Image)Boxed(parent, area).Add(new Image { Color = Color.Parse(color) });

    /// <summary>A sprite of upright stripes, each 16 units wide.</summary>
    protected static Sprite Stripes(params SKColor[] colors)
    {
        using var pixels = new SKBitmap(colors.Length * 16, 16);
        for (int i = 0; i < colors.Length; i++)
            pixels.Erase(colors[i], SKRectI.Create(i * 16, 0, 16, 16));
        return Sprite.From("stripes", SKImage.FromBitmap(pixels));
    }

    protected SKBitmap Shoot(int width = 270)
    {
        using var image = Screen.Capture(width);
        shot?.Dispose();
        return shot = SKBitmap.FromImage(image);
    }

    /// <summary>The colour of the last frame at a position on the screen.</summary>
    protected SKColor Pixel(float x, float y)
    {
        var pixel = new Vector2(x, Screen.Height - y) * shot!.Width / Screen.Width;
        return shot.GetPixel((int)pixel.X, (int)pixel.Y);
    }

    protected void Expect(string color, float x, float y)
    {
        var (wanted, seen) = (SKColor.Parse(color), Pixel(x, y));
        int off = Math.Abs(wanted.Red - seen.Red) + Math.Abs(wanted.Green - seen.Green)
            + Math.Abs(wanted.Blue - seen.Blue);
        Assert.True(off <= 6, $"expected {color} at {x}, {y}, saw {seen}");
    }
}
