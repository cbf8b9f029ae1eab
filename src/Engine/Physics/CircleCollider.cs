using System.Numerics;

namespace Kelvory.Engine.Physics;

/// <summary>A round collider. On a stretched object it stays round, by the larger scale.</summary>
public sealed class CircleCollider : Collider
{
    public float Radius { get; set; } = .5f;

    internal override Shape Shape
    {
        get
        {
            var scale = Vector2.Abs(Object.WorldScale);
            return new(Centre, Vector2.Zero, Radius * Math.Max(scale.X, scale.Y));
        }
    }
}
