namespace Kelvory.Game.Progression.Tutorial;

/// <summary>The logic of a window or a widget with controls that the tutorial has the player click.</summary>
public interface IGuideTargets
{
    /// <summary>Read whenever the tutorial needs a control, so it may follow what the window shows.</summary>
    IEnumerable<GuideTarget> GuideTargets { get; }
}
