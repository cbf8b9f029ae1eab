namespace Kelvory.Game.Core.Scheduling;

public sealed partial class Updater
{
    /// <summary>
    /// When a timer ticks, besides its tick with 0 at registration. With any other value it never ticks.
    /// </summary>
    public enum UpdateType
    {
        /// <summary>In every frame, with the frame time.</summary>
        PerFrame,

        /// <summary>In every frame that crosses a whole second, with 1.</summary>
        PerSecond,
    }

    /// <summary>Calls the action at every tick.</summary>
    public IDisposable Excute(Action<float> act, UpdateType updateType = UpdateType.PerFrame) =>
        Run(updateType, (_, passed) => act(passed));

    /// <summary>Calls the action at every tick at which the condition holds.</summary>
    public IDisposable ExcuteLoop_WhenConditionTrue(
        Action<float> act, Func<bool> condition, UpdateType updateType = UpdateType.PerFrame) =>
        Run(updateType, (_, passed) =>
        {
            if (condition())
                act(passed);
        });

    /// <summary>Calls the action once, at the first tick at which the condition holds.</summary>
    public IDisposable ExcuteOnce_WhenConditionTrue(
        Action<float> act, Func<bool> condition, UpdateType updateType = UpdateType.PerFrame) =>
        Run(updateType, (timer, passed) =>
        {
            if (!condition())
                return;
            timer.Dispose();
            act(passed);
        });

    /// <summary>Calls the action at every tick before the first one at which the condition holds.</summary>
    public IDisposable Excute_UntilConditionTrueStop(
        Action<float> act, Func<bool> condition, UpdateType updateType = UpdateType.PerFrame) =>
        Run(updateType, (timer, passed) =>
        {
            if (condition())
                timer.Dispose();
            else
                act(passed);
        });

    /// <summary>Calls the action now and then once in each period, at most once a tick.</summary>
    public IDisposable ExcuteLoop_Ticks(Action<float> act, float second, UpdateType updateType = UpdateType.PerFrame)
    {
        float gathered = second;
        return Run(updateType, (_, passed) =>
        {
            gathered += passed;
            if (gathered < second)
                return;
            gathered -= second;
            act(second);
        });
    }

    /// <summary>Calls the action once after this many seconds; immediately if the delay is 0.</summary>
    public IDisposable Excute_Delay(Action act, float time) => After(act, time, static passed => passed);

    /// <summary>Calls the action once after this many frames in which time moved; immediately for 0 frames.</summary>
    public IDisposable Excute_DelayFrame(Action act, int frame) =>
        After(act, frame, static passed => passed > 0 ? 1 : 0);

    private Ticker After(Action act, float goal, Func<float, float> worth)
    {
        float gathered = 0;
        return Run(UpdateType.PerFrame, (timer, passed) =>
        {
            gathered += worth(passed);
            if (gathered < goal)
                return;
            // Disposed first: an action that fails must not run again in every frame.
            timer.Dispose();
            act();
        });
    }

    private Ticker Run(UpdateType updateType, Action<Ticker, float> tick)
    {
        var timer = new Ticker(this, updateType, tick);
        if (Enum.IsDefined(updateType))
            tick(timer, 0);
        else
            timer.Dispose();
        if (!timer.IsOver)
            onUpdate += timer.Step;
        return timer;
    }

    /// <summary>
    /// One timer and its handle. Once disposed it no longer ticks, not even for the rest of a running pass.
    /// </summary>
    private sealed class Ticker(Updater hub, UpdateType updateType, Action<Ticker, float> tick) : IHandle
    {
        private long second = (long)Clocks.Now;

        public bool IsOver { get; private set; }

        public void Step(float passed)
        {
            if (IsOver)
                return;
            if (updateType == UpdateType.PerFrame)
            {
                tick(this, passed);
            }
            else if (second != (long)Clocks.Now)
            {
                second = (long)Clocks.Now;
                tick(this, 1);
            }
        }

        public void Dispose()
        {
            IsOver = true;
            hub.RemoveListener(Step);
        }
    }
}
