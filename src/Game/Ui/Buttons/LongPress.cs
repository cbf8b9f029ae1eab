using Kelvory.Engine.Input;

namespace Kelvory.Game.Ui.Buttons;

/// <summary>Clicks the button on its object again and again while it is held.</summary>
public sealed class LongPress : Component, IPointerHandler
{
    private const float RepeatSeconds = .2f;

    /// <summary>Seconds until the first repeat.</summary>
    public float trigger_interval_time = .5f;

    private float interval_time;
    private float tick;
    private bool isLongPress;

    public PointerEventKind Handles => PointerEventKind.Press | PointerEventKind.Exit;

    public void OnPointer(PointerEventKind kind, PointerEvent e) =>
        (isLongPress, interval_time, tick) = (kind == PointerEventKind.Down, trigger_interval_time, 0);

    protected override void OnDisable() => isLongPress = false;

    protected override void OnUpdate()
    {
        if (!isLongPress)
            return;
        if (Object.Get<Button>() is not { IsUsable: true } button)
        {
            isLongPress = false;
            return;
        }

        tick += Clocks.FrameTime;
        if (tick < interval_time)
            return;
        (interval_time, tick) = (RepeatSeconds, 0);
        FuncButton.DoClickAnim(button);
        button.Click();
    }
}
