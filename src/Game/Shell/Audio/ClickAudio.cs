using Kelvory.Engine.Audio;
using Kelvory.Engine.Input;

namespace Kelvory.Game.Shell.Audio;

/// <summary>Plays a sound when its object is clicked.</summary>
public sealed class ClickAudio : Component, IPointerHandler
{
    [Names(NamesAttribute.Kind.Sound)] public string audio_name = "ui_popup_common_click";

    public PointerEventKind Handles => PointerEventKind.Click;

    public void OnPointer(PointerEventKind kind, PointerEvent e) => Sounds.Play(audio_name);
}
