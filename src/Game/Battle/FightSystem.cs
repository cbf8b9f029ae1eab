namespace Kelvory.Game.Battle;

/// <summary>The rules of battle.</summary>
public sealed class FightSystem : GameSystem
{
    /// <summary>The power of the main formation: none, as nobody has the stats of a fighter.</summary>
    public int GetAllOnlinePower() => 0;
}
