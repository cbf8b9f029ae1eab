namespace Kelvory.Game.Progression.Tutorial;

/// <summary>What the tutorial puts on the screen.</summary>
public sealed class GuideUI
{
    /// <summary>A developer has opened every feature: a segment that runs has nothing left to teach.</summary>
    public sealed class debug_open_all : BaseEvent;
}
