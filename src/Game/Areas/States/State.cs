namespace Kelvory.Game.Areas.States;

/// <summary>One state of a <see cref="StateMachine"/>.</summary>
public class State
{
    public string name = "";

    /// <summary>Seconds since it was entered.</summary>
    public float timer;

    /// <summary>
    /// Whether entering and leaving are logged; only a state that overrides <see cref="Log"/> does so.
    /// </summary>
    public bool log;

    public virtual void Enter() => timer = 0;

    public virtual void Execute() => timer += Clocks.FrameTime;

    public virtual void Exit() => timer = 0;

    public virtual void Log(string message)
    {
    }
}
