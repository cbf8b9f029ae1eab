using System.Numerics;
using Kelvory.Engine.Drawing.Batching;
using Kelvory.Engine.Ui;
using SkiaSharp;

namespace Kelvory.Engine.Drawing;

/// <summary>
/// The picture: always 1080 x 1920 units with the origin at the lower left, however many pixels show it. The same code
/// draws it into a window and into a file.
/// </summary>
public static class Screen
{
    public const float Width = 1080;
    public const float Height = 1920;

    private static readonly Painter Painter = new();
    private static readonly MapPass Map = new();

    public static Vector2 Size => new(Width, Height);

    public static Rect Area => new(Vector2.Zero, Size);

    /// <summary>How many calls to the surface the last picture took.</summary>
    public static int Batches => Painter.Batches.Count;

    /// <summary>How many quads the last picture had.</summary>
    public static int Quads => Painter.Batches.Quads;

    /// <summary>Draws the scene so that it fills the canvas, or what its clip leaves of it.</summary>
    public static void Draw(SKCanvas canvas)
    {
        canvas.Clear((Camera.Main?.Background ?? Color.Black).ToSkia());
        if (canvas.Context != null)
            Preloading.Update();
        Painter.Begin(canvas, Area);
        Map.Draw(Painter);
        Painter.View = Matrix3x2.Identity;
        foreach (var one in Canvases.InDrawingOrder())
        {
            if (!one.Root.OnMap)
                CanvasPass.Draw(one, Painter);
        }

        Painter.End(canvas);
        Texture.ReleaseUnused();
        Texture.GiveBackMemory(canvas);
    }

    /// <summary>Hands the canvas the last picture once more: the surface's own share of the work, to measure.</summary>
    public static void DrawAgain(SKCanvas canvas)
    {
        canvas.Clear((Camera.Main?.Background ?? Color.Black).ToSkia());
        Painter.Batches.Submit(canvas);
    }

    /// <summary>The scene as it is now, this many pixels wide.</summary>
    public static SKImage Capture(int width = (int)Width)
    {
        using var surface = Surface(new Vector2(width, width * Height / Width));
        Draw(surface.Canvas);
        return surface.Snapshot();
    }

    /// <summary>Writes the scene as it is now to a PNG file.</summary>
    public static void Save(string file, int width = (int)Width)
    {
        using var image = Capture(width);
        Save(image, file);
    }

    /// <summary>Writes a picture to a PNG file; its folder is made.</summary>
    public static void Save(SKImage image, string file)
    {
        using var png = image.Encode();
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        File.WriteAllBytes(file, png.AsSpan());
    }

    private static SKSurface Surface(Vector2 pixels) => SKSurface.Create(
        new SKImageInfo(Math.Max(1, (int)MathF.Round(pixels.X)), Math.Max(1, (int)MathF.Round(pixels.Y))));
}
