namespace Kelvory.Game.Areas.Panels;

/// <summary>Which view the panel of an area with ranks shows. Hints refer to the views by number.</summary>
public enum AreaPanelView
{
    /// <summary>The offer to build it.</summary>
    Unlock = 0,
    Levels = 1,

    /// <summary>The next rank: on offer, out of reach or under way.</summary>
    Rank = 2,
}
