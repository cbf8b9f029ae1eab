namespace Kelvory.Game.Core.Geometry;

/// <summary>Flights under gravity, with y up and gravity below 0, and whether a point lies in a polygon.</summary>
public static class PhysicsUtil
{
    /// <summary>A little is added to each throw, so that it does not fall short.</summary>
    private const float Overshoot = .11f;

    /// <summary>The steep and the flat angle, in radians, that hit at this speed; false if out of reach.</summary>
    /// <remarks>Angles are positive upwards. Gravity pulls down, whichever sign it is given with.</remarks>
    public static bool GetVelocity_VelocityValueFix(
        float speed, float distance, float yOffset, float gravity, out float angle0, out float angle1)
    {
        float pull = Math.Abs(gravity), square = speed * speed;
        float reach = square * square - pull * (pull * distance * distance + 2 * yOffset * square);
        angle0 = angle1 = 0;
        if (reach < 0)
            return false;
        angle0 = MathF.Atan2(square + MathF.Sqrt(reach), distance * pull);
        angle1 = MathF.Atan2(square - MathF.Sqrt(reach), distance * pull);
        return true;
    }

    /// <summary>How long a throw takes whose highest point lies this far above its target.</summary>
    public static float GetFlightTime(Vector3 from, Vector3 to, float gravity, float heightOff)
    {
        float apex = Math.Max(to.Y + heightOff, from.Y);
        return FallTime(apex - from.Y, gravity) + FallTime(apex - to.Y, gravity);
    }

    /// <summary>The velocity at the start of that throw.</summary>
    public static Vector3 GetVelocity_YOffsetFix(Vector3 from, Vector3 to, float gravity, float heightOff)
    {
        var way = (to - from) with { Y = 0 };
        var level = way.Length() <= .00001f
            ? Vector3.Zero
            : Vector3.Normalize(way) * (way.Length() + Overshoot) / GetFlightTime(from, to, gravity, heightOff);
        float rise = Math.Max(to.Y + heightOff - from.Y, 0);
        return level with { Y = MathF.Sqrt(Math.Max(0, -2 * gravity * rise)) };
    }

    public static Vector3 GetParabolaNextPosition(Vector3 position, Vector3 velocity, float gravity, float time) =>
        position + (velocity with { Y = velocity.Y + gravity * time / 2 }) * time;

    public static Vector3 GetParabolaNextVelocity(Vector3 velocity, float gravity, float time) =>
        velocity with { Y = velocity.Y + gravity * time };

    /// <summary>The start of that throw and this many further points, at equal times.</summary>
    public static List<Vector3> GetParabolaPositions(
        Vector3 from, Vector3 to, float gravity, float heightOff, int count)
    {
        float step = GetFlightTime(from, to, gravity, heightOff) / count;
        var velocity = GetVelocity_YOffsetFix(from, to, gravity, heightOff);
        List<Vector3> points = [from];
        for (int i = 0; i < count; i++)
        {
            velocity = GetParabolaNextVelocity(velocity, gravity, step);
            points.Add(points[^1] + velocity * step);
        }

        return points;
    }

    public static bool IsPointInPolygon2D(Vector2 p, IReadOnlyList<Vector2> polygonPoints)
    {
        bool inside = false;
        for (int i = 0, j = polygonPoints.Count - 1; i < polygonPoints.Count; j = i++)
        {
            var (a, b) = (polygonPoints[i], polygonPoints[j]);
            if (p.Y < a.Y != p.Y < b.Y && p.X < a.X + (p.Y - a.Y) * (b.X - a.X) / (b.Y - a.Y))
                inside = !inside;
        }

        return inside;
    }

    /// <summary>The same for a polygon whose points count from a centre.</summary>
    public static bool IsPointInPolygon2D(Vector2 p, Vector2 center, IReadOnlyList<Vector2> polygonOffsetPoints) =>
        IsPointInPolygon2D(p - center, polygonOffsetPoints);

    /// <summary>The same in the horizontal plane, ignoring y.</summary>
    public static bool IsPointInPolygonIgnoreY(Vector3 p, IReadOnlyList<Vector3> polygonPoints) =>
        IsPointInPolygon2D(new Vector2(p.X, p.Z), polygonPoints.As(point => new Vector2(point.X, point.Z)));

    private static float FallTime(float height, float gravity) => MathF.Sqrt(Math.Max(0, -2 * height / gravity));
}
