namespace Kelvory.Game.Shell.Cameras;

/// <summary>A point for a camera to aim at, kept within the scene's <see cref="camera_bound"/> and a polygon.</summary>
public sealed class camera_target : Component
{
    /// <summary>Corners on the map; empty for no such limit.</summary>
    public Vector2[] limit_range = [];

    private Tween? snap_to_pos_tween;

    public static camera_target? Instance
    {
        get => field.Exists() ? field : null;
        private set;
    }

    public Vector2 target_pos
    {
        get;
        private set => field = WithinRange(camera_bound.Instance?.Clamp(value) ?? value);
    }

    public void translate(Vector2 delta) => target_pos += delta;

    public void snap_to_pos(Vector2 pos, float duration)
    {
        snap_to_pos_tween?.Kill();
        if (duration <= 0)
            target_pos = pos;
        else
            snap_to_pos_tween = Tweens.To(() => target_pos, place => target_pos = place, pos, duration).For(this);
        Object.Position = target_pos;
    }

    protected override void OnCreate() => Instance = this;

    protected override void OnStart() => target_pos = Object.Position;

    private Vector2 WithinRange(Vector2 place)
    {
        var (nearest, least, inside) = (place, float.MaxValue, false);
        for (int i = 0; i < limit_range.Length; i++)
        {
            var (from, to) = (limit_range[i], limit_range[(i + 1) % limit_range.Length]);
            if (from.Y > place.Y != to.Y > place.Y && Camera_control.IsLeft(from, to, place) == to.Y > from.Y)
                inside = !inside;
            float share = Vector2.Dot(place - from, to - from) / Vector2.DistanceSquared(from, to);
            var onEdge = Vector2.Lerp(from, to, Math.Clamp(share, 0, 1));
            if (Vector2.Distance(place, onEdge) < least)
                (nearest, least) = (onEdge, Vector2.Distance(place, onEdge));
        }

        return inside ? place : nearest;
    }
}
