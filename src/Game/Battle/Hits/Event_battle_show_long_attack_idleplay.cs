using Kelvory.Game.Battle.Fighters;

namespace Kelvory.Game.Battle.Hits;

/// <summary>A unit of the boat show shoots.</summary>
public sealed class Event_battle_show_long_attack_idleplay : BaseEvent
{
    public bool fireByEnemy = true;
    public int bulletId;
    public int dam;

    /// <summary>Units a second.</summary>
    public int bs_speed;

    public int bs_range;
    public int bs_limit;
    public int bs_hitBack;

    /// <summary>Within the parent of the show's units.</summary>
    public Vector2 start_pos;

    public required SceneObject target_transform;
    public required Fighter_data hitData;
}
