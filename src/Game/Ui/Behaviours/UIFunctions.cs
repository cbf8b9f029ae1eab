namespace Kelvory.Game.Ui.Behaviours;

/// <summary>Raises events at set times, and offers setters of the scale for events to call.</summary>
public sealed class UIFunctions : Component
{
    public bool unscaleTime;
    public List<AutoExcute> autoExcutes = [];

    private float timer;

    public void SetScaleX(float v) => Object.LocalScale = Object.LocalScale with { X = v };

    public void SetScaleY(float v) => Object.LocalScale = Object.LocalScale with { Y = v };

    public void SetScaleUniform(float v) => Object.LocalScale = new Vector2(v);

    protected override void OnUpdate()
    {
        if (autoExcutes.Count == 0)
            return;
        timer += unscaleTime ? Clocks.RealFrameTime : Clocks.FrameTime;
        for (int i = autoExcutes.Count - 1; i >= 0; i--)
        {
            var entry = autoExcutes[i];
            if (entry.delay > timer)
                continue;
            if (entry.loop)
                entry.delay += entry.loop_delay;
            else
                autoExcutes.RemoveAt(i);
            entry.Raise();
        }
    }

    /// <summary>An event with its time. It is raised once in a frame at the most.</summary>
    [Record]
    public sealed class AutoExcute
    {
        public float delay;
        public bool loop;
        public float loop_delay;

        public event Action? Event;

        internal void Raise() => Failures.Raise(Event);
    }
}
