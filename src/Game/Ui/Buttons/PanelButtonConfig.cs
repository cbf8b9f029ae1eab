namespace Kelvory.Game.Ui.Buttons;

/// <summary>Overrides the common press animation and sound for one button.</summary>
public sealed class PanelButtonConfig : Component
{
    public bool use_click_anim = true;
    public bool use_click_audio = true;

    /// <summary>Empty for the common sound.</summary>
    [Names(NamesAttribute.Kind.Sound)] public string click_audio_name = "";
}
