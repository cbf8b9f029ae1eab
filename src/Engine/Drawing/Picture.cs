using System.Numerics;

namespace Kelvory.Engine.Drawing;

/// <summary>A sprite on the map, at its own size, with its pivot at the object's position.</summary>
public sealed class Picture : Drawable
{
    public Sprite? Sprite { get; set; }

    public override Rect? Bounds => Sprite?.Bounds.Transformed(ToMapUnits);

    private static Matrix3x2 ToMapUnits => Matrix3x2.CreateScale(1 / Camera.UnitsPerMapUnit);

    public override void Draw(Painter painter)
    {
        if (Sprite != null)
            painter.Draw(Sprite, ToMapUnits, Color.White);
    }
}
