using Kelvory.Game.Ui.Geometry;

namespace Kelvory.Game.Ui;

/// <summary>
/// Conversions between map, screen and canvas positions. The screen's canvas uses screen coordinates; a canvas on the
/// map uses map coordinates.
/// </summary>
public partial class UIManager_template
{
    public Camera? WorldCamera => Camera.Main;

    /// <summary>Whether the position lies outside the rectangle.</summary>
    /// <param name="rect">The rectangle.</param>
    /// <param name="pos">The position.</param>
    /// <param name="newPos">Where the line from the centre through the position meets the border.</param>
    public static bool PointClampInRect(Rect rect, Vector2 pos, out Vector2 newPos)
    {
        var way = pos - rect.Center;
        var reach = Vector2.Abs(rect.Size / 2 / way);
        float share = way == Vector2.Zero ? 1 : float.MinNumber(reach.X, reach.Y);
        newPos = rect.Center + way * share;
        return share is > 0 and < 1;
    }

    /// <summary>Converts a map position to a position in a canvas, by default the screen's.</summary>
    public Vector2 WorldToCanvas(Vector2 worldPos, Canvas? inCanvas = null) =>
        ScreenToCanvas(Vector2.Transform(worldPos, Camera.MapToScreen), inCanvas);

    public Vector2 ScreenToCanvas(Vector2 screenPos, Canvas? inCanvas = null) =>
        (inCanvas ?? canvas).ToWorld(screenPos);

    public Vector2 CanvasToScreen(Vector2 canvasPos, Canvas? inCanvas = null) =>
        Vector2.Transform(canvasPos, (inCanvas ?? canvas).WorldToScreen);

    /// <summary>
    /// Clamps a position, relative to the canvas's centre, to at least the radius from its edges; true if it moved.
    /// </summary>
    public bool ClaimInCanvas(Vector2 canvasPos, out Vector2 newPos, float radius) =>
        UiUtils.Claim(Rect.Around(Vector2.Zero, canvas.Object.Box!.Size).Grown(-radius), canvasPos, out newPos);

    /// <summary>As <see cref="ClaimInCanvas"/>, for a position relative to the lower left.</summary>
    public bool ClaimInScreen(Vector2 canvasPos, out Vector2 newPos, float radius) =>
        UiUtils.ClaimInScreen(canvasPos, out newPos, radius, radius);

    /// <summary>Whether the target is seen on the screen or within the radius around it.</summary>
    /// <param name="target">An object of the user interface, or one on the map.</param>
    /// <param name="radius">In screen units.</param>
    /// <param name="inCanvas">The canvas that its position refers to; by default the one above it.</param>
    public bool IsInScreen(IPlaced target, float radius, Canvas? inCanvas = null)
    {
        var toScreen = (inCanvas ?? target.Object.GetAbove<Canvas>())?.WorldToScreen ?? Camera.MapToScreen;
        return Screen.Area.Grown(radius).Contains(Vector2.Transform(target.Object.Position, toScreen));
    }
}
