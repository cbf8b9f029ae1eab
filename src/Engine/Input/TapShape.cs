using System.Numerics;
using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Input;

/// <summary>
/// Where an object on the map takes the pointer: inside a polygon, or inside a rectangle if it has no points. Of
/// shapes that overlap, that of the higher order wins, then the one that stands lower on the map and so in front.
/// </summary>
public sealed class TapShape : Component
{
    private static readonly List<TapShape> Running = [];

    static TapShape() => Loop.Restarted += () => AreEnabled = true;

    /// <summary>Switches the pointer test of the whole map.</summary>
    public static bool AreEnabled { get; set; } = true;

    /// <summary>The corners, seen from the object and <see cref="Offset"/>.</summary>
    public Vector2[] Points { get; set; } = [];

    public Vector2 Size { get; set; } = Vector2.One;

    public Vector2 Offset { get; set; }

    public int Order { get; set; }

    public bool Contains(Vector2 world)
    {
        var place = Object.ToLocal(world) - Offset;
        if (Points.Length == 0)
            return Math.Abs(place.X) <= Size.X / 2 && Math.Abs(place.Y) <= Size.Y / 2;
        bool inside = false;
        var from = Points[^1];
        foreach (var to in Points)
        {
            if (from.Y > place.Y != to.Y > place.Y
                && place.X < float.Lerp(from.X, to.X, (place.Y - from.Y) / (to.Y - from.Y)))
                inside = !inside;
            from = to;
        }

        return inside;
    }

    internal static TapShape? Topmost(Vector2 world)
    {
        if (!AreEnabled)
            return null;
        TapShape? best = null;
        foreach (var shape in Running)
        {
            if ((best == null || shape.IsBefore(best)) && shape.Contains(world))
                best = shape;
        }

        return best;
    }

    protected internal override void OnEnable() => Running.Add(this);

    protected internal override void OnDisable() => Running.Remove(this);

    private bool IsBefore(TapShape other) =>
        Order != other.Order ? Order > other.Order : Object.Position.Y < other.Object.Position.Y;
}
