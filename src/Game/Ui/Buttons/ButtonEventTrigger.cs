using Kelvory.Engine.Input;

namespace Kelvory.Game.Ui.Buttons;

/// <summary>
/// Scales the button on its object while it is pressed. It consumes no drags, so a list scrolls from its buttons too,
/// and it uses no listeners, so a copied row animates like its model.
/// </summary>
public sealed class ButtonEventTrigger : Component, IPointerHandler
{
    private const float PressedScale = .95f;
    private const float Seconds = .2f;

    private List<(PointerEventKind Kind, Action<PointerEvent> Callback)>? listeners;
    private SceneObject? moved;
    private Vector2 restScale;
    private Tween? playing;
    private bool isPressed;

    public PointerEventKind Handles => PointerEventKind.Press | PointerEventKind.Exit;

    /// <summary>Extra listeners for press, release and pointer exit. A copy starts without them.</summary>
    public List<(PointerEventKind Kind, Action<PointerEvent> Callback)> triggers => listeners ??= [];

    public void TriggerEvent(PointerEventKind kind, PointerEvent e)
    {
        for (int i = 0; i < listeners?.Count; i++)
        {
            if (listeners[i].Kind == kind)
                listeners[i].Callback(e);
        }
    }

    public void OnPointer(PointerEventKind kind, PointerEvent e)
    {
        TriggerEvent(kind, e);
        if (kind == PointerEventKind.Down && Object.Get<Button>() is { IsUsable: true } button)
        {
            Rest();
            moved = button.TargetGraphic?.Object ?? Object;
            (restScale, isPressed) = (moved.LocalScale, true);
            playing = moved.ScaleTo(restScale * PressedScale, Seconds).Ease(Ease.InOutBounce).OnRealTime();
        }
        else if (isPressed)
        {
            // Even if it is no longer usable: otherwise a button that its own press disabled would stay small.
            isPressed = false;
            playing?.Kill();
            playing = moved!.ScaleTo(restScale, Seconds).Ease(Ease.OutBounce).OnRealTime().OnComplete(Rest);
        }
    }

    protected override void OnDisable() => Rest();

    private void Rest()
    {
        playing?.Kill();
        moved?.LocalScale = restScale;
        (moved, playing, isPressed) = (null, null, false);
    }
}
