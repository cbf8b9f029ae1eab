namespace Kelvory.Game.BaseMap.Paths;

/// <summary>Moves an object along a line of points, from the first to the last.</summary>
public sealed class NodePathMover
{
    private readonly SceneObject target;
    private readonly IReadOnlyList<Vector2> points;
    private int nextIndex = 1;

    public NodePathMover(SceneObject target, IReadOnlyList<Vector2> points, float speed)
    {
        (this.target, this.points, Speed) = (target, points, speed);
        if (points.Count > 0)
            target.Position = points[0];
    }

    /// <summary>In map units a second.</summary>
    public float Speed { get; set; }

    public float Length => LengthFrom(0);

    public float LeftLength =>
        nextIndex < points.Count ? Vector2.Distance(target.Position, points[nextIndex]) + LengthFrom(nextIndex) : 0;

    /// <summary>Moves on; true when the last point is reached or the object is gone.</summary>
    public bool Update(float deltaTime) => !target.Exists() || Advance(Speed * deltaTime);

    /// <summary>Puts the object at a fraction of the whole path.</summary>
    public void SetProgress(float progress)
    {
        if (points.Count < 2 || progress > 1)
            return;
        (target.Position, nextIndex) = (points[0], 1);
        Advance(Length * Math.Max(0, progress));
    }

    private bool Advance(float step)
    {
        for (; nextIndex < points.Count; nextIndex++)
        {
            float distance = Vector2.Distance(target.Position, points[nextIndex]);
            if (distance >= step)
            {
                if (distance > 0)
                    target.Position = Vector2.Lerp(target.Position, points[nextIndex], step / distance);
                return false;
            }

            target.Position = points[nextIndex];
            step -= distance;
        }

        return true;
    }

    private float LengthFrom(int first)
    {
        float length = 0;
        for (int i = first + 1; i < points.Count; i++)
            length += Vector2.Distance(points[i - 1], points[i]);
        return length;
    }
}
