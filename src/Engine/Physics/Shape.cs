using System.Numerics;

namespace Kelvory.Engine.Physics;

/// <summary>
/// An upright box with rounded corners. Without a box it is a circle and without a radius a plain box, so one rule
/// serves every pair of them.
/// </summary>
internal readonly record struct Shape(Vector2 Centre, Vector2 HalfSize, float Radius)
{
    /// <summary>Shapes that only touch do not overlap.</summary>
    public bool Overlaps(in Shape other) => Overlaps(other, out _);

    /// <param name="push">The shortest move that takes this shape out of the other.</param>
    public bool Overlaps(in Shape other, out Vector2 push)
    {
        var apart = Centre - other.Centre;
        var gap = Vector2.Abs(apart) - HalfSize - other.HalfSize;
        float reach = Radius + other.Radius;
        push = Vector2.Zero;
        if (gap.X >= reach || gap.Y >= reach)
            return false;
        if (gap.X > 0 && gap.Y > 0)
        {
            float distance = gap.Length();
            if (distance >= reach)
                return false;
            push = gap * ((reach - distance) / distance);
        }
        else
        {
            push = gap.X >= gap.Y ? new(reach - gap.X, 0) : new(0, reach - gap.Y);
        }

        push = Vector2.CopySign(push, apart);
        return true;
    }
}
