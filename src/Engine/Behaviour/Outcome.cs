namespace Kelvory.Engine.Behaviour;

/// <summary>What a task answers to a tick.</summary>
public enum Outcome
{
    Success,
    Failure,

    /// <summary>Not done yet: it is ticked again in the next frame.</summary>
    Running,
}
