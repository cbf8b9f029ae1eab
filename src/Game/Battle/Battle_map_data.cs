namespace Kelvory.Game.Battle;

/// <summary>What a battle is about.</summary>
public sealed class Battle_map_data
{
    public enum E_battleMapType
    {
        judian = 0,
        guanqia = 1,
        guanqia_boss = 2,
        challege_1 = 3,
        challege_2 = 4,
        arena_setDefenceZhenrong = 5,
        arena_fight = 6,
        tower = 7,
    }
}
