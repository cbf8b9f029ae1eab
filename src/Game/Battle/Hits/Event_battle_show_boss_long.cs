using Kelvory.Game.Battle.Fighters;

namespace Kelvory.Game.Battle.Hits;

/// <summary>A boss fires its area shot.</summary>
public sealed class Event_battle_show_boss_long : BaseEvent
{
    public bool fireByEnemy = true;

    /// <summary>With the critical hit rolled already.</summary>
    public int dam;

    public bool isCir;

    /// <summary>Units a second; 0 strikes without a flight.</summary>
    public int bs_speed;

    /// <summary>The diameter of the area.</summary>
    public int bs_range;

    /// <summary>The most units that it hits.</summary>
    public int bs_limit;

    public int bs_hitBack;
    public float bs_model_size;
    public Vector2 start_pos;
    public required SceneObject target_transform;
    public required Fighter_data hitData;
}
