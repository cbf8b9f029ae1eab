using System.Numerics;

namespace Kelvory.Engine.Drawing;

/// <summary>An upright rectangle, from its lower left to its upper right corner.</summary>
public readonly record struct Rect(Vector2 Min, Vector2 Max)
{
    public Rect(float x, float y, float width, float height)
        : this(new Vector2(x, y), new Vector2(x + width, y + height))
    {
    }

    /// <summary>From (0, 0) to (1, 1): all of something, in fractions.</summary>
    public static Rect Whole => new(Vector2.Zero, Vector2.One);

    public Vector2 Size => Max - Min;

    public Vector2 Center => (Min + Max) / 2;

    public bool IsEmpty => Max.X <= Min.X || Max.Y <= Min.Y;

    public static Rect Around(Vector2 center, Vector2 size) => new(center - size / 2, center + size / 2);

    /// <summary>The position at these shares of its width and height.</summary>
    public Vector2 At(Vector2 share) => Min + Size * share;

    public bool Contains(Vector2 place) => place.X >= Min.X && place.Y >= Min.Y && place.X <= Max.X && place.Y <= Max.Y;

    public bool Overlaps(Rect other) =>
        Min.X <= other.Max.X && Min.Y <= other.Max.Y && Max.X >= other.Min.X && Max.Y >= other.Min.Y;

    /// <summary>What both have in common; empty if that is nothing.</summary>
    public Rect Within(Rect other) => new(Vector2.Max(Min, other.Min), Vector2.Min(Max, other.Max));

    public Rect Grown(float margin) => new(Min - new Vector2(margin), Max + new Vector2(margin));

    /// <summary>The smallest upright rectangle around this one after it was moved, scaled and turned.</summary>
    public Rect Transformed(in Matrix3x2 by)
    {
        var (along, up) = (new Vector2(by.M11, by.M12) * Size.X, new Vector2(by.M21, by.M22) * Size.Y);
        return Around(Vector2.Transform(Center, by), Vector2.Abs(along) + Vector2.Abs(up));
    }

    public override string ToString() => $"{Min} to {Max}";
}
