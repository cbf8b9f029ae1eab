using System.Numerics;

namespace Kelvory.Engine.Physics;

/// <summary>A collider in the shape of an upright rectangle.</summary>
public sealed class BoxCollider : Collider
{
    public Vector2 Size { get; set; } = Vector2.One;

    internal override Shape Shape => new(Centre, Vector2.Abs(Size * Object.WorldScale) / 2, 0);
}
