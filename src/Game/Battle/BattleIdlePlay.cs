namespace Kelvory.Game.Battle;

/// <summary>The fight that is shown on the map while the order's boat is out.</summary>
public sealed class BattleIdlePlay
{
    /// <summary>The show is over, and every fighter in it falls.</summary>
    public sealed class Event_battle_end_all_die : BaseEvent;

    /// <summary>A battle begins: the show pauses.</summary>
    public sealed class Event_battle_start_idlePlay_pause : BaseEvent;

    /// <summary>The battle window has closed: the show goes on.</summary>
    public sealed class Event_battle_end_idlePlay_resume : BaseEvent;
}
