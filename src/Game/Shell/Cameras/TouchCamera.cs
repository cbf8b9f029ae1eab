using Kelvory.Engine.Input;

namespace Kelvory.Game.Shell.Cameras;

/// <summary>
/// Lets the player drag the map, fling it, and zoom towards the pointer. It runs on real time and keeps the view within
/// its boundary.
/// </summary>
public sealed class TouchCamera : Component
{
    public const float ClosestSize = 7;
    public const float FarthestSize = 18;

    private const float ZoomPerNotch = 1.14f;

    // Rates of exponential decay, per second.
    private const float ZoomRate = 16;
    private const float GlideFriction = 4.5f;
    private const float SpeedMemory = 22;
    private const float ReturnRate = 10;

    private const float SlowestGlide = .15f;
    private const float FastestGlide = 70;

    private Camera camera = null!;
    private Vector2? pressPlace;
    private Vector2 heldPlace;
    private bool isDragging;
    private Vector2 speed;
    private float? wantedSize;
    private Vector2 zoomPlace;

    /// <summary>The part of the map that the view stays in; null for no limit.</summary>
    public Rect? Boundary { get; set; }

    /// <summary>Whether the player is moving the camera, by dragging or by inertia.</summary>
    public bool IsMoving => isDragging || speed != Vector2.Zero || wantedSize != null;

    /// <summary>Labels over the map move with it, so a drag may begin on them.</summary>
    private static bool IsPointerOnMap => Pointer.Over?.GetAbove<Canvas>() is null or { Root.OnMap: true };

    /// <summary>Ends a drag, a glide and a zoom, so that other code can move the camera.</summary>
    public void Stop() => (pressPlace, isDragging, speed, wantedSize) = (null, false, Vector2.Zero, null);

    protected override void OnCreate() => camera = Object.Get<Camera>()!;

    protected override void OnUpdate()
    {
        var before = Object.Position;
        float outside = Vector2.Distance(before, Within(before));
        float seconds = Clocks.RealFrameTime;
        Zoom(seconds);
        Pan(seconds);

        // If the game moved the camera beyond the boundary, it floats back instead of jumping.
        var inside = Within(Object.Position);
        var beyond = Object.Position - inside;
        if (beyond == Vector2.Zero || (!IsMoving && Tweens.IsPlaying(Object)))
            return;
        float allowed = outside < .01f ? 0 : outside * MathF.Exp(-ReturnRate * seconds);
        Object.Position = inside + beyond * Math.Min(1, allowed / beyond.Length());
        speed = new Vector2(beyond.X == 0 ? speed.X : 0, beyond.Y == 0 ? speed.Y : 0);
    }

    protected override void OnDisable() => Stop();

    private void Zoom(float seconds)
    {
        if (Pointer.UnusedScroll.Y != 0 && IsPointerOnMap)
        {
            float size = (wantedSize ?? camera.Size) * MathF.Pow(ZoomPerNotch, -Pointer.UnusedScroll.Y);
            (wantedSize, zoomPlace) = (Math.Clamp(size, ClosestSize, FarthestSize), Pointer.Position);
        }

        if (wantedSize is not { } wanted)
            return;
        var aim = camera.ToMap(zoomPlace);
        camera.Size = float.Lerp(wanted, camera.Size, MathF.Exp(-ZoomRate * seconds));
        if (Math.Abs(camera.Size - wanted) < .005f)
            (camera.Size, wantedSize) = (wanted, null);
        Object.Position += aim - camera.ToMap(zoomPlace);
    }

    private void Pan(float seconds)
    {
        if (Pointer.WasPressed && IsPointerOnMap)
        {
            // A press that only catches the gliding map is no tap on what happens to lie under it.
            if (speed.Length() > 4)
                Pointer.CancelDrag();
            (pressPlace, heldPlace, isDragging, speed) = (Pointer.Position, Pointer.Position, false, Vector2.Zero);
        }

        if (pressPlace is { } pressed)
            Drag(pressed, seconds);
        else if (speed != Vector2.Zero)
            Glide(seconds);
    }

    private void Drag(Vector2 pressed, float seconds)
    {
        if (!isDragging && Vector2.Distance(pressed, Pointer.Position) > Pointer.DragThreshold)
        {
            isDragging = true;
            Pointer.CancelDrag();
        }

        if (isDragging)
        {
            var way = camera.ToMap(heldPlace) - camera.ToMap(Pointer.Position);
            heldPlace = Pointer.Position;
            Object.Position += way;
            if (seconds > 0)
                speed = Vector2.Lerp(way / seconds, speed, MathF.Exp(-SpeedMemory * seconds));
        }

        if (!Pointer.IsHeld)
            (pressPlace, isDragging) = (null, false);
    }

    private void Glide(float seconds)
    {
        float length = speed.Length();
        speed *= length < SlowestGlide ? 0 : Math.Min(1, FastestGlide / length) * MathF.Exp(-GlideFriction * seconds);
        Object.Position += speed * seconds;
    }

    private Vector2 Within(Vector2 place)
    {
        if (Boundary is not { } boundary)
            return place;
        var half = new Vector2(Screen.Width / Screen.Height, 1) * camera.Size;
        var room = Vector2.Max(boundary.Size / 2 - half, Vector2.Zero);
        return Vector2.Clamp(place, boundary.Center - room, boundary.Center + room);
    }
}
