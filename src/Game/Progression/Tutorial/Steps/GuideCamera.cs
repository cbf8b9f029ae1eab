using Kelvory.Game.Areas.EraViews;
using Kelvory.Game.Home;
using static Kelvory.Game.Shell.Cameras.Camera_control;

namespace Kelvory.Game.Progression.Tutorial.Steps;

/// <summary>The tutorial's camera moves. They run on game time, like the waits that go with them.</summary>
internal static class GuideCamera
{
    /// <summary>Map units a second.</summary>
    private const float Speed = 45;

    /// <summary>Counts into every distance, so that a move on the spot still has time for its zoom.</summary>
    private const float Height = 10;

    private const float CloseSize = 8;
    private const float OverviewSeconds = .8f;

    /// <summary>Moves close to a position.</summary>
    /// <returns>The seconds that it takes.</returns>
    public static float Approach(Vector2 position)
    {
        float seconds = new Vector3(position - Camera.Main!.Object.Position, Height).Length() / Speed;
        Move(position, seconds, CloseSize);
        return seconds;
    }

    /// <summary>Without a size, the last zoom is taken back.</summary>
    public static void Move(Vector2 position, float seconds, float? size = null) =>
        EventManager.instance.Raise(new EventMoveCamera
        {
            pos = position,
            moveTime = seconds,
            needChangeOrthHeight = size != null,
            orthographicSize = size ?? CloseSize,
            clock = Clock.Scaled,
        });

    /// <summary>Null lets go.</summary>
    public static void Follow(SceneObject? person) => EventManager.instance.Raise(
        new EventCameraFollowPerson { personOb = person, orthographicSize = EventCameraFollowPerson.SameSize });

    /// <summary>The view in which the game opens: the recruitment office and the first camp.</summary>
    public static void ShowOverview()
    {
        var layout = EraLayouts.Of(UIUtility.GetAge());
        Move(EraLayouts.Place(layout.Camera), OverviewSeconds, layout.CameraSize);
    }
}
