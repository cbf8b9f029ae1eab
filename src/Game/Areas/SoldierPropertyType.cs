namespace Kelvory.Game.Areas;

/// <summary>An attribute of soldiers for which an order can set a minimum.</summary>
public enum SoldierPropertyType
{
    None = 0,
    Attack = 1,
    Health = 2,
}
