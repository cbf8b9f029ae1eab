namespace Kelvory.Game.Core.Geometry;

/// <summary>Random points on a disc, and rings and sectors of them. Angles are radians.</summary>
public static class CircleUtil
{
    public static List<Point> GetEvenDistribution(float radius, int count) =>
    [
        .. Enumerable.Range(0, count)
            .Select(_ => new Point(angle: MathF.Tau * Chance.Value, radius: MathF.Sqrt(Chance.Value) * radius)),
    ];

    /// <param name="radius">The radius of the disc.</param>
    /// <param name="density">The area for each point.</param>
    public static List<Point> GetEvenDistribution(float radius, float density) =>
        GetEvenDistribution(radius, (int)(MathF.PI * radius * radius / density));

    /// <summary>The points from the inner radius up to, but excluding, the outer one.</summary>
    public static List<Point> FiltrateRadius(List<Point> points, float min_radius, float max_radius) =>
        points.FindAll(one => one.radius >= min_radius && one.radius < max_radius);

    /// <summary>The points between two angles, which count from minus to plus half a turn.</summary>
    public static List<Point> FiltrateAngle(List<Point> points, float min_angle, float max_angle) =>
        points.FindAll(one =>
        {
            float angle = one.angle > MathF.PI ? one.angle - MathF.Tau : one.angle;
            return angle >= min_angle && angle <= max_angle;
        });

    public static List<Vector2> As(List<Point> points) => points.ConvertAll(one => one.point);

    public readonly record struct Point(float radius, float angle)
    {
        public Vector2 point => new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * radius;
    }
}
