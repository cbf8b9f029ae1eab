using System.Numerics;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Time;

namespace Kelvory.Engine.Animation;

/// <summary>A ribbon along its object's recent path, fading towards its end. Hiding it clears it.</summary>
public sealed class Trail : Drawable
{
    /// <summary>Positions in the scene, oldest first.</summary>
    private readonly List<(Vector2 Place, double Time)> marks = [];
    private double now;

    /// <summary>How long a stretch of it stays.</summary>
    public float Seconds { get; set; } = .2f;

    /// <summary>In pixels, at the object.</summary>
    public float StartWidth { get; set; } = 10;

    /// <summary>In pixels, where it vanishes.</summary>
    public float EndWidth { get; set; }

    public Clock Clock { get; set; }

    /// <summary>Forgets the way so far: for an object that is put somewhere else.</summary>
    public void Clear() => marks.Clear();

    public override void Draw(Painter painter)
    {
        if (marks.Count < 2 || !Matrix3x2.Invert(Object.World, out var inwards))
            return;
        var older = Rib(0, inwards);
        for (int i = 1; i < marks.Count; i++)
        {
            var newer = Rib(i, inwards);
            painter.DrawQuad(null, older.Right, newer.Right, newer.Left, older.Left,
                Color.White.Faded(1 - (older.Age + newer.Age) / 2));
            older = newer;
        }
    }

    protected internal override void OnLateUpdate()
    {
        now += Clocks.FrameTimeOf(Clock);
        while (marks.Count > 0 && now - marks[0].Time >= Seconds)
            marks.RemoveAt(0);
        if (marks.Count == 0 || marks[^1].Place != Object.Position)
            marks.Add((Object.Position, now));
    }

    protected internal override void OnDisable() => Clear();

    /// <summary>
    /// The ribbon's edges at a point of its path, and the fraction of that point's lifetime that has passed.
    /// </summary>
    private (Vector2 Left, Vector2 Right, float Age) Rib(int mark, Matrix3x2 inwards)
    {
        var way = marks[Math.Min(mark + 1, marks.Count - 1)].Place - marks[Math.Max(mark - 1, 0)].Place;
        way = Vector2.TransformNormal(way, inwards);
        float age = (float)(now - marks[mark].Time) / Seconds;
        float half = float.Lerp(StartWidth, EndWidth, age) * PixelSize / 2;
        var side = way == Vector2.Zero ? way : Vector2.Normalize(new(-way.Y, way.X)) * half;
        var middle = Vector2.Transform(marks[mark].Place, inwards);
        return (middle + side, middle - side, age);
    }
}
