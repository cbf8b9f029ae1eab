namespace Kelvory.Game.Battle.Hud;

/// <summary>The steps of the speed button: x1, x2 and, for a VIP, x4.</summary>
public static class SpeedChoice
{
    public const int Normal = 1, Double = 2, Fourfold = 4;

    /// <summary>The step after a press; null if the next one is for VIPs only.</summary>
    public static int? Next(int choice, bool isVip) => choice switch
    {
        Normal => Double,
        Double => isVip ? Fourfold : null,
        _ => Normal,
    };

    /// <summary>The saved choice if the player may still use it, else the normal speed.</summary>
    public static int Allowed(int choice, bool isVip) =>
        choice == Double || (choice == Fourfold && isVip) ? choice : Normal;
}
