using System.Numerics;
using Kelvory.Engine.Drawing;

namespace Kelvory.Desktop;

/// <summary>
/// Where the picture lies in a window: as large as fits, in the middle. Pixels count from the upper left corner of the
/// window, units from the lower left corner of the picture.
/// </summary>
/// <param name="Window">The window's size in pixels.</param>
public readonly record struct Letterbox(Vector2 Window)
{
    public float PixelsPerUnit => Math.Min(Window.X / Screen.Size.X, Window.Y / Screen.Size.Y);

    public Vector2 Size => Screen.Size * PixelsPerUnit;

    /// <summary>The picture's upper left corner, on a whole pixel so that nothing blurs.</summary>
    public Vector2 Corner => Vector2.Round((Window - Size) / 2);

    public Vector2 ToUnits(Vector2 pixel) => Flip((pixel - Corner) / PixelsPerUnit);

    public Vector2 ToPixels(Vector2 units) => Flip(units) * PixelsPerUnit + Corner;

    private static Vector2 Flip(Vector2 place) => place with { Y = Screen.Size.Y - place.Y };
}
