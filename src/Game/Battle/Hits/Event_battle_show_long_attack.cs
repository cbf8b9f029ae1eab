using Kelvory.Game.Battle.Fighters;

namespace Kelvory.Game.Battle.Hits;

/// <summary>A unit in a battle shoots.</summary>
public sealed class Event_battle_show_long_attack : BaseEvent
{
    public int bulletId;
    public int dam;

    /// <summary>Units a second.</summary>
    public int bs_speed;

    public float modelScale = 1;

    /// <summary>The shooter's row of BattleAttackData.</summary>
    public int skillId;

    public Vector2 start_pos;
    public required SceneObject target_transform;

    /// <summary>The shooter.</summary>
    public required Fighter_data myData;
}
