namespace Kelvory.Game.Core.Scheduling;

/// <summary>
/// Runs short scripts on scaled time: actions, each due this many seconds after its timeline began. Nothing fires
/// before the next pass of the <see cref="Updater"/>; what is due in one pass fires in the order in which it was added.
/// </summary>
public sealed class TimelineTool : SingleTon<TimelineTool>
{
    private readonly List<Timeline> currents = [];

    public interface ITimeline
    {
        /// <summary>Once set, nothing fires any more.</summary>
        bool Terminated { get; set; }

        /// <summary>True when the last action has fired.</summary>
        bool Completed { get; }

        float timeScale { get; set; }

        ITimeline Add(float time, Action? act);

        /// <summary>Ends the timeline when the owner is destroyed or goes back to its pool.</summary>
        ITimeline SetId(SceneObject? owner);

        /// <inheritdoc cref="SetId(SceneObject)"/>
        ITimeline SetId(Component? owner);
    }

    public static ITimeline CreateTimeline()
    {
        var timeline = new Timeline();
        It.currents.Add(timeline);
        return timeline;
    }

    public static ITimeline DelayRun(float time, Action act) => CreateTimeline().Add(time, act);

    /// <summary>Ends every timeline that was given this owner.</summary>
    public static void Kill(SceneObject owner) => It.KillOf(owner);

    /// <inheritdoc cref="Kill(SceneObject)"/>
    public static void Kill(Component owner) => It.KillOf(owner);

    public static void Kill(ITimeline? timeline) => timeline?.Terminated = true;

    protected override void Init() => Updater.Add(Step);

    private void KillOf(object owner)
    {
        foreach (var timeline in currents)
            timeline.Terminated |= timeline.IsBoundTo(owner);
    }

    private void Step(float passed)
    {
        // Newest first. Only this loop removes timelines; those that an action creates are appended behind it.
        for (int i = currents.Count - 1; i >= 0; i--)
        {
            if (!currents[i].Step(passed))
                currents.RemoveAt(i);
        }
    }

    private sealed class Timeline : ITimeline
    {
        private readonly List<(float Due, Action? Act)> nodes = [];
        private readonly List<(object Owner, Life Use)> binds = [];
        private float timer;

        public bool Terminated { get; set; }

        public bool Completed { get; private set; }

        public float timeScale { get; set; } = 1;

        private bool IsOver => Terminated || binds.Exists(static bind => bind.Use.IsOver);

        public ITimeline Add(float time, Action? act)
        {
            nodes.Add((time, act));
            return this;
        }

        public ITimeline SetId(SceneObject? owner) => Bind(owner, owner?.Use);

        public ITimeline SetId(Component? owner) => Bind(owner, owner?.Use);

        public bool IsBoundTo(object owner)
        {
            foreach (var bind in binds)
            {
                if (bind.Owner == owner)
                    return true;
            }

            return false;
        }

        /// <summary>Fires the due actions and returns whether any are left.</summary>
        public bool Step(float passed)
        {
            timer += timeScale * passed;
            for (int i = 0; i < nodes.Count && !IsOver; i++)
            {
                var (due, act) = nodes[i];
                if (due > timer)
                    continue;
                nodes.RemoveAt(i--);
                if (act != null)
                    Failures.Catch(act);
            }

            Completed = nodes.Count == 0;
            return !Completed && !IsOver;
        }

        private Timeline Bind(object? owner, Life? use)
        {
            if (owner == null || use == null)
                Terminated = true;
            else
                binds.Add((owner, use));
            return this;
        }
    }
}
