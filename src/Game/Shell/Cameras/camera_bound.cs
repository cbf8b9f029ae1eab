namespace Kelvory.Game.Shell.Cameras;

/// <summary>The rectangle that a <see cref="camera_target"/> stays in.</summary>
public sealed class camera_bound : Component
{
    /// <summary>In its object's local coordinates.</summary>
    public Rect box;

    public static camera_bound? Instance
    {
        get => field.Exists() ? field : null;
        private set;
    }

    /// <summary>False on the edge.</summary>
    public bool contains_point(Vector2 point)
    {
        var local = Object.ToLocal(point);
        return Vector2.GreaterThanAll(local, box.Min) && Vector2.LessThanAll(local, box.Max);
    }

    public Vector2 Clamp(Vector2 point) => Object.ToWorld(Vector2.Clamp(Object.ToLocal(point), box.Min, box.Max));

    protected override void OnCreate() => Instance = this;
}
