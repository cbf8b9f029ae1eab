namespace Kelvory.Game.Home.Buttons;

/// <summary>The display state of a home button.</summary>
public enum HomeButtonLook
{
    Hidden,

    /// <summary>Grey, with a padlock; a tap says why.</summary>
    Locked,
    Open,
}
