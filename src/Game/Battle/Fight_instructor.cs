using Kelvory.Game.Areas;

namespace Kelvory.Game.Battle;

/// <summary>The fight record of a hero: what he and his soldiers bring to a battle.</summary>
public sealed class Fight_instructor
{
    /// <summary>The hero's id, which is also his monster id.</summary>
    public int ID;

    public string name = "";
    public int quality;
    public float atk;
    public float life;

    /// <summary>0 for no skill.</summary>
    public int skillId;

    public int skillLevel;

    /// <summary>What the hero adds to the attack of each of his soldiers.</summary>
    public float soldierAtk;

    /// <summary>What the hero adds to the life of each of his soldiers.</summary>
    public float soldierLife;

    /// <summary>The line of the soldiers that he leads.</summary>
    public SoldierType takeType;

    /// <summary>How many soldiers he leads.</summary>
    public int takeNum;

    public int lv;
    public int power;
    public int withSoldierAllLife;
}
