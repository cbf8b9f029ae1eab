namespace Kelvory.Game.Battle;

/// <summary>The state of the battle that is being fought.</summary>
public sealed class BattleModel : GameModel
{
    static BattleModel() => Loop.Restarted += static () => s_fight_speed = 1;

    /// <summary>How many times faster than usual the fighters act.</summary>
    public static float s_fight_speed { get; set; } = 1;
}
