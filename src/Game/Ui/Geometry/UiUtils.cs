namespace Kelvory.Game.Ui.Geometry;

/// <summary>Converts positions of rectangles and points, for callers without the root of the user interface.</summary>
public static class UiUtils
{
    /// <summary>The anchored position at which the second rectangle stands where the first does.</summary>
    public static Vector2 SwitchToRectTransform(Box from, Box to) =>
        to.AnchoredPosition + to.Object.ToLocal(from.Object.Position);

    /// <summary>
    /// Clamps a position to at least x from the sides of the screen and y from its top and bottom; true if it moved.
    /// </summary>
    public static bool ClaimInScreen(Vector2 screenPos, out Vector2 newPos, float x, float y) =>
        Claim(new Rect(new Vector2(x, y), Screen.Size - new Vector2(x, y)), screenPos, out newPos);

    /// <inheritdoc cref="UIManager_template.PointClampInRect"/>
    public static bool PointOnRect(Rect rect, Vector2 pos, out Vector2 newPos) =>
        UIManager_template.PointClampInRect(rect, pos, out newPos);

    internal static bool Claim(Rect rect, Vector2 pos, out Vector2 newPos)
    {
        bool isOutside = PointOnRect(rect, pos, out var onBorder);
        newPos = isOutside ? onBorder : pos;
        return isOutside;
    }
}
