namespace Kelvory.Game.Battle.Hits;

/// <summary>A hit of a hero or a skill asks for its number to be shown.</summary>
public sealed class Event_battle_show_hit_dam : BaseEvent
{
    /// <summary>The side of the unit that was hit.</summary>
    public bool isEnemy;

    /// <summary>Negative for healing.</summary>
    public int dam;

    public bool isCir;

    /// <summary>The position of the unit that was hit.</summary>
    public Vector2 pos;

    /// <summary>The height of its figure's top.</summary>
    public float top;

    /// <summary>The unit that was hit is a hero.</summary>
    public bool hitsHero;

    public bool isSkill;
    public bool isHero = true;
}
