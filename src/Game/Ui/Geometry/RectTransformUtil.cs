using Kelvory.Engine.Ui.Layout;

namespace Kelvory.Game.Ui.Geometry;

/// <summary>Sizes and anchors rectangles, whatever anchors they have now.</summary>
public static class RectTransformUtil
{
    /// <summary>Where a rectangle is pinned inside its parent. The last four place one axis only.</summary>
    public enum Archor
    {
        LeftTop,
        RightTop,
        LeftBottom,
        RightBottom,
        Center,
        Bottom,
        Top,
        Left,
        Right,
    }

    public static void Full(this Box box) => box.Stretch();

    public static void InLeft(this Box box) => box.Pin(Axis.Horizontal, 0);

    public static void InRight(this Box box) => box.Pin(Axis.Horizontal, 1);

    public static void InTop(this Box box) => box.Pin(Axis.Vertical, 1);

    public static void InBottom(this Box box) => box.Pin(Axis.Vertical, 0);

    public static Vector2 RealSize(this Box box) => box.Size;

    public static void SetRealSize(this Box box, Vector2 size) => box.Size = size;

    public static void SetHeight(this Box box, float height) => box.SetSize(Axis.Vertical, height);

    /// <summary>Sets the width.</summary>
    public static void SetWeight(this Box box, float width) => box.SetSize(Axis.Horizontal, width);

    /// <summary>Pins the rectangle at a preset; it keeps its size.</summary>
    public static void SetArchor(this Box box, Archor preset)
    {
        var size = box.Size;
        if (preset is Archor.LeftTop or Archor.LeftBottom or Archor.Left)
            box.InLeft();
        if (preset is Archor.RightTop or Archor.RightBottom or Archor.Right)
            box.InRight();
        if (preset is Archor.LeftTop or Archor.RightTop or Archor.Top)
            box.InTop();
        if (preset is Archor.LeftBottom or Archor.RightBottom or Archor.Bottom)
            box.InBottom();
        if (preset == Archor.Center)
        {
            box.Pin(Axis.Horizontal, .5f);
            box.Pin(Axis.Vertical, .5f);
        }

        box.Size = size;
    }
}
