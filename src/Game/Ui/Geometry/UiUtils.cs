namespace Kelvory.Game.Ui.Geometry;

/// <summary>Places of rectangles and points, for callers without the root of the user interface.</summary>
public static class UiUtils
{
    /// <summary>The anchored position at which the second rectangle stands where the first does.</summary>
    public static Vector2 SwitchToRectTransform(Box from, Box to) =>
        to.AnchoredPosition + to.Object.ToLocal(from.Object.Position);

    /// <summary>
    /// Pulls a place to at least x from the sides of the screen and y from its ends; true if it had to.
    /// </summary>
    public static bool ClaimInScreen(Vector2 screenPos, out Vector2 newPos, float x, float y)
    {
        var margin = new Vector2(x, y);
        bool isOutside = PointOnRect(new Rect(margin, Screen.Size - margin), screenPos, out var onBorder);
        newPos = isOutside ? onBorder : screenPos;
        return isOutside;
    }

    /// <inheritdoc cref="UIManager_template.PointClampInRect"/>
    public static bool PointOnRect(Rect rect, Vector2 pos, out Vector2 newPos) =>
        UIManager_template.PointClampInRect(rect, pos, out newPos);
}
