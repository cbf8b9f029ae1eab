using Kelvory.Engine.Input;

namespace Kelvory.Game.Shell.Cameras;

/// <summary>
/// Shortcuts for the map's camera. In a scene with a <see cref="camera_target"/>, pans and swipes move that too.
/// </summary>
public sealed class CameraManager : Component
{
    private const float SwipeThresholdSeconds = .05f;
    private const float ShortestSwipe = .45f * Camera.UnitsPerMapUnit;

    public bool blockByUI;
    public float swipe_move_scale = 10;

    private Vector2 pressPlace;
    private Vector2 lastPlace;
    private double pressTime;

    /// <summary>Null while there is no map camera.</summary>
    public static CameraManager? instance
    {
        get => field.Exists() ? field : null;
        private set;
    }

    /// <summary>Centres on a position, at once if the duration is 0.</summary>
    /// <param name="target">On the map.</param>
    /// <param name="TweenOrthoSize">Whether to zoom as well.</param>
    /// <param name="duration">In seconds.</param>
    /// <param name="size">Half the height to be seen after the zoom.</param>
    public static void FocusPos(Vector2 target, bool TweenOrthoSize = false, float duration = 0, float size = 8) =>
        EventManager.instance.Raise(new Camera_control.EventMoveCamera
        {
            pos = target,
            moveTime = duration,
            soon = duration == 0,
            needChangeOrthHeight = TweenOrthoSize,
            orthographicSize = size,
        });

    public static void FollowTarget(SceneObject target) => camera_target.Instance?.snap_to_pos(target.Position, 0);

    protected override void OnCreate() => instance = this;

    protected override void OnUpdate()
    {
        if (blockByUI || camera_target.Instance is not { } target || Object.Get<Camera>() is not { } camera)
            return;
        if (Pointer.WasPressed)
            (pressPlace, lastPlace, pressTime) = (Pointer.Position, Pointer.Position, Clocks.RealNow);
        bool isSwipe = Pointer.WasReleased && Clocks.RealNow - pressTime <= SwipeThresholdSeconds
            && Vector2.Distance(pressPlace, Pointer.Position) >= ShortestSwipe;
        var way = camera.ToMap(lastPlace) - camera.ToMap(Pointer.Position);
        if (Pointer.IsHeld || isSwipe)
            target.translate(isSwipe ? way * swipe_move_scale : way);
        lastPlace = Pointer.Position;
    }
}
