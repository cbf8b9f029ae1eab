namespace Kelvory.Game.Managers.Statues;

/// <summary>The blessings that managers receive at the statues.</summary>
public sealed class InstructorBlessSystem : GameSystem;
