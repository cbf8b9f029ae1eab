namespace Kelvory.Game.Areas;

/// <summary>The lines in which soldiers are trained.</summary>
public enum SoldierType
{
    None = 0,
    Warrior = 1,
    Shooter = 2,
    Knight = 3,
}
