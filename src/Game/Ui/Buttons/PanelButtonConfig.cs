namespace Kelvory.Game.Ui.Buttons;

/// <summary>For a button that is not to move or sound like all others.</summary>
public sealed class PanelButtonConfig : Component
{
    public bool use_click_anim = true;
    public bool use_click_audio = true;

    /// <summary>Empty for the common sound.</summary>
    [Names(NamesAttribute.Kind.Sound)] public string click_audio_name = "";
}
