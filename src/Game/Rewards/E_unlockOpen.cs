namespace Kelvory.Game.Rewards;

/// <summary>What the player sees when a feature opens.</summary>
public enum E_unlockOpen
{
    /// <summary>Its button appears.</summary>
    静默开启 = 1,

    /// <summary>Its tutorial begins on the home screen, once no other window is open.</summary>
    回到主页再开启引导 = 4,
}
