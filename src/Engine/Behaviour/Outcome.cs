namespace Kelvory.Engine.Behaviour;

/// <summary>The result of a task's tick.</summary>
public enum Outcome
{
    Success,
    Failure,

    /// <summary>Not done yet: it is ticked again in the next frame.</summary>
    Running,
}
