namespace Kelvory.Game.Areas;

/// <summary>What has happened to an area.</summary>
public enum UpdateAreaType
{
    /// <summary>Only its look changed.</summary>
    none = 0,

    /// <summary>It reached its first rank.</summary>
    unlock = 1,

    upgradeRank = 2,

    /// <summary>An income level.</summary>
    upgrade = 3,

    /// <summary>A speed level.</summary>
    powerUp = 4,

    addSlot = 5,
}
