namespace Kelvory.Game.Shell.Cameras;

// The camera moves that the game requests. They run on real time, unless a move names another clock.
public sealed partial class Camera_control
{
    private const float UsualMoveSeconds = .5f;
    private const float ApproachSeconds = .3f;

    private Tween? snap_to_pos_tween;
    private Tween? orth_size_tween;
    private float _beforeMoveOrthSize;
    private SceneObject? _lockPerson;
    private Vector2 approachStart;
    private float approachLeft;

    /// <summary>Undoes the zoom of the last move that changed it.</summary>
    public void ResetOrthHeight()
    {
        if (_beforeMoveOrthSize > 0)
            Zoom(_beforeMoveOrthSize, 0);
        _beforeMoveOrthSize = 0;
    }

    private void Move(EventMoveCamera e)
    {
        touch.Stop();
        if (e.needChangeOrthHeight)
        {
            _beforeMoveOrthSize = Camera.NormalSize;
            Zoom(e.orthographicSize, e.moveTime, e.clock);
        }
        else
        {
            ResetOrthHeight();
        }

        snap_to_pos_tween?.Kill();
        if (e.soon)
            Object.Position = e.pos;
        else
            snap_to_pos_tween = Object.MoveTo(e.pos, e.moveTime > 0 ? e.moveTime : UsualMoveSeconds).On(e.clock);
    }

    private void Follow(EventCameraFollowPerson e)
    {
        (_lockPerson, approachStart, approachLeft) = (e.personOb, Object.Position, e.needSnap ? ApproachSeconds : 0);
        if (!e.needSnap && e.orthographicSize != EventCameraFollowPerson.SameSize)
            Zoom(e.orthographicSize, e.during);
    }

    private bool StayWithPerson()
    {
        // A walker that was recycled will be reused as another one, elsewhere.
        if (_lockPerson is not { IsActiveInTree: true })
        {
            _lockPerson = null;
            return false;
        }

        approachLeft = Math.Max(0, approachLeft - Clocks.RealFrameTime);
        Object.Position = Vector2.Lerp(_lockPerson.Position, approachStart, approachLeft / ApproachSeconds);
        return true;
    }

    private void Zoom(float size, float seconds, Clock clock = Clock.Real)
    {
        orth_size_tween?.Kill();
        if (seconds <= 0)
            cam.Size = size;
        else
            orth_size_tween = cam.ZoomTo(size, seconds).On(clock);
    }

    /// <summary>Asks the camera to centre on a position.</summary>
    public sealed class EventMoveCamera : BaseEvent
    {
        public Vector2 pos;

        /// <summary>Moves immediately, whatever the duration.</summary>
        public bool soon;

        public float moveTime;
        public Clock clock = Clock.Real;

        /// <summary>Zooms to <see cref="orthographicSize"/>; the next move without this undoes the zoom.</summary>
        public bool needChangeOrthHeight;

        public float orthographicSize = 8;
    }

    /// <summary>Makes the camera follow a walker; null stops following.</summary>
    public sealed class EventCameraFollowPerson : BaseEvent
    {
        public const float SameSize = -1;

        public SceneObject? personOb;
        public float orthographicSize = 4;

        /// <summary>Seconds that the zoom takes.</summary>
        public float during = 1;

        /// <summary>Glides to the person instead of jumping, and leaves the zoom alone.</summary>
        public bool needSnap;
    }
}
