// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>Numbers for some parameters; the code asks for them by their keys.</summary>
public enum EnumParameterType
{
    Empty = 0,
    Map1InitialFactoryLevel = 1,
    Map1InitialCoins = 2,
    Map1InitialDiamonds = 3,
    GetFightIdleEarningCostDiamond2 = 4,
    GetFightIdleEarningCostDiamond3 = 5,
    IdleEarningsX = 6,
    DiamondSkipTimeX = 7,
    HPToCombatEffectivenessX = 8,
    ATKToCombatEffectivenessX = 9,
}
