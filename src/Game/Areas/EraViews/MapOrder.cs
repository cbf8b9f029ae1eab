namespace Kelvory.Game.Areas.EraViews;

/// <summary>What lies over what on the home map. Within one order, what stands lower is in front.</summary>
public static class MapOrder
{
    /// <summary>Whoever takes this order is not seen at all.</summary>
    public const int UnderGround = -500;

    public const int Ground = -100;

    /// <summary>Waves on the sea.</summary>
    public const int Water = -90;

    /// <summary>Yards, bridges and whatever else people walk on.</summary>
    public const int Floors = -50;

    /// <summary>What lies on a floor and is walked over.</summary>
    public const int OnFloor = -40;

    /// <summary>People, houses, trees and gear.</summary>
    public const int Standing = 0;

    /// <summary>Birds and arrows.</summary>
    public const int Air = 100;

    public const int Effects = 200;
}
