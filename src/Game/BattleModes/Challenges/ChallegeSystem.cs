namespace Kelvory.Game.BattleModes.Challenges;

/// <summary>The two challenge dungeons.</summary>
public sealed class ChallegeSystem : GameSystem;
