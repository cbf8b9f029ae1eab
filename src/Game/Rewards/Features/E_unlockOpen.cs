namespace Kelvory.Game.Rewards.Features;

/// <summary>What the player sees when a feature opens.</summary>
public enum E_unlockOpen
{
    /// <summary>Its button appears.</summary>
    静默开启 = 1,

    /// <summary>All windows close, and it is presented on the home screen.</summary>
    跳回主页开启新功能 = 2,

    /// <summary>It is presented on the home screen, once no other window is open.</summary>
    回到主页再开启新功能 = 3,

    /// <summary>Its tutorial begins on the home screen, once no other window is open.</summary>
    回到主页再开启引导 = 4,
}
