using Kelvory.Engine.Animation;

namespace Kelvory.Game.Shell.Previews;

/// <summary>Base of the components with which an animation or an effect is tried out in a template.</summary>
public abstract class Preview : Component
{
    protected const string Idle = "Idle";

    private const float Near = .01f;

    protected static void Punch(SceneObject target) => target.PunchScale(new Vector2(.2f), .1f);

    /// <summary>Moves by one frame's distance, and returns whether it has arrived.</summary>
    protected static bool Approach(SceneObject mover, Vector2 goal, float speed)
    {
        var way = goal - mover.Position;
        float step = speed * Clocks.FrameTime;
        mover.Position = way.Length() <= step ? goal : mover.Position + Vector2.Normalize(way) * step;
        return IsAt(mover, goal);
    }

    protected static bool IsAt(SceneObject mover, Vector2 goal) => Vector2.Distance(mover.Position, goal) <= Near;

    /// <summary>Has the figure stand idle now, and after each animation that it plays once.</summary>
    protected static void KeepIdle(Figure figure)
    {
        figure.Play(Idle);
        figure.Completed += name =>
        {
            if (figure.Loops)
                return;
            Log.Info("Animation Completed: " + name);
            figure.Play(Idle);
        };
    }

    protected void ShowFor(SceneObject shown, float seconds)
    {
        shown.Active = true;
        After(seconds, () => shown.Active = false);
    }

    protected void After(float seconds, Action action) => this.Sequence().Interval(seconds).Call(action);
}
