namespace Kelvory.Game.Areas.Panels;

/// <summary>What fills the panel of an area that has ranks. The guiding finger knows the views by number.</summary>
public enum AreaPanelView
{
    /// <summary>The offer to build it.</summary>
    Unlock = 0,
    Levels = 1,

    /// <summary>The next rank: on offer, out of reach or under way.</summary>
    Rank = 2,
}
