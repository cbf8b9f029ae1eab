using Kelvory.Engine.Input;
using Kelvory.Game.Areas;

namespace Kelvory.Game.Home.Labels;

/// <summary>Forwards a tap on a label to the area below it, if that area accepts taps.</summary>
public sealed class AreaTap : Component, IPointerHandler
{
    public Area? Area { get; set; }

    public PointerEventKind Handles => PointerEventKind.Click;

    public void OnPointer(PointerEventKind kind, PointerEvent e)
    {
        if (TapShape.AreEnabled)
            Area?.sendClickAction?.Tap();
    }
}
