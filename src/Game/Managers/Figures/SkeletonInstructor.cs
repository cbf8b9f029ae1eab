namespace Kelvory.Game.Managers.Figures;

/// <summary>Marks an animated figure as a manager's.</summary>
public sealed class SkeletonInstructor : Component;
