namespace Kelvory.Game.Managers.Figures;

/// <summary>Marks an animated figure as a hero's.</summary>
public sealed class SkeletonInstructor : Component;
