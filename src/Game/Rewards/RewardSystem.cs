namespace Kelvory.Game.Rewards;

/// <summary>The one road by which anything is given to the player.</summary>
public sealed partial class RewardSystem : GameSystem
{
    /// <summary>The values of the item table's type column.</summary>
    public enum ItemType
    {
        None = 0,
        Inventory = 1,
        InstructorChip = 4,
        Package = 5,
        Chest = 6,
        PackageSelectOne = 7,
    }

    /// <summary>The two items that do not live in the inventory.</summary>
    public enum SperItemID
    {
        FactoryCoin = 1,
        FactoryLevel = 3,
    }
}
