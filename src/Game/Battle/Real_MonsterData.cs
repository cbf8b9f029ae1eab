namespace Kelvory.Game.Battle;

/// <summary>The stats with which one unit enters a battle.</summary>
public record struct Real_MonsterData
{
    public int ID;
    public int IsBoss;

    /// <summary>A row of BattleModelData.</summary>
    public int Model;

    public string? Skin;
    public int skillLevel;
    public float Size;

    /// <summary>Full life.</summary>
    public int HP;

    /// <summary>Life at the start of the battle.</summary>
    public int cur_HP;

    public int ATK;

    /// <summary>A row of BattleAttackData.</summary>
    public int AttackType;

    public int Skill;
    public float PreTime;
    public float PostTime;
    public float AtkSpeed;
    public int Range;
    public int Speed;

    /// <summary>Replaces the model's size, unless it is 0.</summary>
    public float SpecialSize;

    /// <summary>Walking speed in metres per second; 0 for the usual one.</summary>
    public float SpecialSpeed;
}
