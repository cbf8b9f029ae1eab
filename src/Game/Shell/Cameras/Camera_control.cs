using Kelvory.Engine.Input;
using Kelvory.Game.Areas.EraViews;
using Kelvory.Game.Home;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards.Effects;

namespace Kelvory.Game.Shell.Cameras;

/// <summary>
/// The map's camera: its limits in each era, moves on request, following a walker, and when the player may touch it.
/// </summary>
public sealed partial class Camera_control : Component
{
    private const int FramesBetweenInputSwitches = 20;

    private Camera cam = null!;
    private TouchCamera touch = null!;
    private (Vector2 Start, Vector2 End)[] dragLines = [];
    private Vector2 _lastPos;
    private CamaraData? lastData;

    /// <summary>Null while there is no map camera.</summary>
    public static Camera_control? It
    {
        get => field.Exists() ? field : null;
        private set;
    }

    /// <summary>Puts the map's camera into the scene, where a game begins.</summary>
    public static Camera_control Create()
    {
        var one = new SceneObject("MainCamera");
        one.Add<Camera>();
        one.Add<TouchCamera>();
        one.Add<CameraManager>();
        var control = one.Add<Camera_control>();
        Stage.Add(one);
        return control;
    }

    /// <summary>Whether c lies to the left of the line from a to b.</summary>
    public static bool IsLeft(Vector2 a, Vector2 b, Vector2 c) => (b.X - a.X) * (c.Y - a.Y) > (b.Y - a.Y) * (c.X - a.X);

    /// <summary>Takes the limits of the current era's map, and its sea as the colour beyond the ground.</summary>
    public void FlushDragRectByAge(Event_EvolutionLevel_change? e = null)
    {
        var layout = EraLayouts.Of(UIUtility.GetAge());
        touch.Boundary = new Rect(EraLayouts.Place(layout.Limits.Min), EraLayouts.Place(layout.Limits.Max));
        dragLines = [.. layout.Limits.Lines.Select(EraLayouts.Places).Select(ends => (ends[0], ends[1]))];
        cam.Background = Color.Parse(layout.Ground.Sea);
    }

    /// <summary>Lends the camera to a battle until <see cref="ExitBattle"/>.</summary>
    public void EnterBattle(CamaraData data)
    {
        lastData ??= new CamaraData(Object.Position, Object.Rotation, cam.Size);
        touch.Enabled = false;
        Apply(data);
    }

    public void ExitBattle()
    {
        touch.Enabled = true;
        if (lastData != null)
            Apply(lastData);
        lastData = null;
    }

    protected override void OnCreate()
    {
        It = this;
        (cam, touch) = (Object.Get<Camera>()!, Object.Get<TouchCamera>()!);
        EventManager.instance.AddListener<EventMoveCamera>(Move, Life);
        EventManager.instance.AddListener<EventCameraFollowPerson>(Follow, Life);
        EventManager.instance.AddListener<Event_EvolutionLevel_change>(FlushDragRectByAge, Life);
        FlushDragRectByAge();
        var layout = EraLayouts.Of(UIUtility.GetAge());
        (Object.Position, cam.Size) = (EraLayouts.Place(layout.Camera), layout.CameraSize);
    }

    protected override void OnUpdate()
    {
        // The systems that decide this do not exist before the game has started.
        if (Clocks.Frame % FramesBetweenInputSwitches != 0 || !Startup.Inited || lastData != null)
            return;
        touch.Enabled = TapShape.AreEnabled =
            !GameApp.GetSystem<GuideSystem>().ShowGuide() && !GameApp.GetUtility<UIUtility>().CheckAnyPopPanelOpen();
    }

    protected override void OnLateUpdate()
    {
        if (StayWithPerson() || lastData != null || Object.Position == _lastPos)
            return;
        if (touch.IsMoving)
            snap_to_pos_tween?.Kill();
        var place = Object.Position;
        foreach (var (start, end) in dragLines)
        {
            var way = end - start;
            if (way != Vector2.Zero && !IsLeft(start, end, place))
                place = start + way * Vector2.Dot(place - start, way) / way.LengthSquared();
        }

        Object.Position = _lastPos = place;
    }

    private void Apply(CamaraData data) =>
        (Object.Position, Object.Rotation, cam.Size) = (data.canPos, data.canAngle, data.size);

    /// <summary>A camera's position, rotation and size.</summary>
    public sealed record CamaraData(Vector2 canPos, float canAngle, float size);
}
