namespace Kelvory.Game.Areas.EraViews;

/// <summary>The sorting orders of the home map. Within one order, what is lower on the screen is in front.</summary>
public static class MapOrder
{
    /// <summary>Objects with this order are hidden under the ground.</summary>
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
