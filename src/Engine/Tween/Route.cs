using System.Numerics;

namespace Kelvory.Engine.Tween;

/// <summary>A path in the plane that is followed at constant speed.</summary>
public sealed class Route
{
    private const int StepsPerBend = 20;

    private readonly Vector2[] points;
    private readonly float[] distances;

    private Route(Vector2[] points)
    {
        this.points = points;
        distances = new float[points.Length];
        for (int i = 1; i < points.Length; i++)
            distances[i] = distances[i - 1] + Vector2.Distance(points[i - 1], points[i]);
    }

    public float Length => distances[^1];

    /// <summary>From point to point.</summary>
    public static Route Straight(params Vector2[] points) => new([.. points]);

    /// <summary>Through all points without a corner (a Catmull-Rom spline).</summary>
    public static Route Smooth(params Vector2[] points)
    {
        List<Vector2> line = [points[0]];
        for (int i = 0; i < points.Length - 1; i++)
        {
            var (from, to) = (points[i], points[i + 1]);
            var (before, after) = (points[Math.Max(0, i - 1)], points[Math.Min(points.Length - 1, i + 2)]);
            if (from != to)
                AddBend(line, from + (to - before) / 6, to - (after - from) / 6, to);
        }

        return new([.. line]);
    }

    /// <summary>One bend that leaves towards the first control point and arrives from the second.</summary>
    public static Route Bezier(Vector2 from, Vector2 first, Vector2 second, Vector2 to)
    {
        List<Vector2> line = [from];
        AddBend(line, first, second, to);
        return new([.. line]);
    }

    /// <summary>The position after a share of the whole length.</summary>
    public Vector2 At(float share)
    {
        float distance = Math.Max(0, share) * Length;
        if (distance >= Length)
            return points[^1];
        int found = Array.BinarySearch(distances, distance);
        if (found >= 0)
            return points[found];
        int next = ~found;
        return Vector2.Lerp(points[next - 1], points[next],
            (distance - distances[next - 1]) / (distances[next] - distances[next - 1]));
    }

    private static void AddBend(List<Vector2> line, Vector2 first, Vector2 second, Vector2 to)
    {
        var from = line[^1];
        for (int step = 1; step <= StepsPerBend; step++)
        {
            float t = (float)step / StepsPerBend, rest = 1 - t;
            line.Add(from * (rest * rest * rest) + (first * rest + second * t) * (3 * rest * t) + to * (t * t * t));
        }
    }
}
