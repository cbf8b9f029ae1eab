using System.Numerics;

namespace Kelvory.Engine.Physics;

/// <summary>
/// Finds the colliders within an area of the scene, on one layer or on all, nearest to its middle first. What was moved
/// a moment ago counts where it is now.
/// </summary>
public static class Overlaps
{
    /// <summary>Those that run, oldest first.</summary>
    internal static List<Collider> Colliders { get; } = [];

    public static List<Collider> Circle(Vector2 centre, float radius, int? layer = null) =>
        Within(new Shape(centre, Vector2.Zero, radius), layer);

    /// <summary>Within an upright rectangle.</summary>
    public static List<Collider> Box(Vector2 centre, Vector2 size, int? layer = null) =>
        Within(new Shape(centre, Vector2.Abs(size) / 2, 0), layer);

    private static List<Collider> Within(Shape area, int? layer) =>
    [
        .. Colliders
            .Where(collider => (layer == null || collider.Object.Layer == layer) && collider.Shape.Overlaps(area))
            .OrderBy(collider => Vector2.DistanceSquared(collider.Centre, area.Centre)),
    ];
}
