namespace Kelvory.Game.Home.Buttons;

/// <summary>How a button of the home screen shows.</summary>
public enum HomeButtonLook
{
    Hidden,

    /// <summary>Grey, with a padlock; a tap says why.</summary>
    Locked,
    Open,
}
