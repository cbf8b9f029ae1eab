namespace Kelvory.Game.Battle;

/// <summary>The fight that is shown on the map while the order's boat is out.</summary>
public sealed class BattleIdlePlay
{
    /// <summary>The show is over, and every fighter in it falls.</summary>
    public sealed class Event_battle_end_all_die : BaseEvent;
}
