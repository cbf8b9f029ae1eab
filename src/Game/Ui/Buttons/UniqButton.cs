using Kelvory.Engine.Input;

namespace Kelvory.Game.Ui.Buttons;

/// <summary>A button that repeats while it is held, ever faster. Releasing it after a repeat is not a click.</summary>
public sealed class UniqButton : Button
{
    private const float LongestDelay = .2f;
    private const float ShortestDelay = .06f;
    private const float DelayLostInASecond = .1f;

    private bool my_isStartPress;
    private double my_curPointDownTime;
    private float my_longPressTime = LongestDelay;
    private bool my_longPressTrigger;

    public event Action? OnLongPress;

    /// <summary>Asked before each repeat; true ends the press.</summary>
    public Func<bool>? onLongPressStopFunc { get; set; }

    public override PointerEventKind Handles => base.Handles | PointerEventKind.Exit;

    public override void OnPointer(PointerEventKind kind, PointerEvent e)
    {
        switch (kind)
        {
            case PointerEventKind.Down:
                (my_isStartPress, my_longPressTrigger, my_curPointDownTime) = (true, false, Clocks.Now);
                break;
            case PointerEventKind.Up:
                my_isStartPress = false;
                break;
            case PointerEventKind.Exit:
                (my_isStartPress, my_longPressTrigger, my_longPressTime) = (false, false, LongestDelay);
                break;
            case PointerEventKind.Click when my_longPressTrigger:
                break;
            default:
                base.OnPointer(kind, e);
                break;
        }

        Log.Info($"OnPointer{kind}:{my_isStartPress}||{my_longPressTrigger}");
    }

    protected override void OnDisable() => my_isStartPress = false;

    protected override void OnUpdate()
    {
        if (!my_isStartPress)
            return;
        my_longPressTime = Math.Max(my_longPressTime - DelayLostInASecond * Clocks.FrameTime, ShortestDelay);
        if (Clocks.Now <= my_curPointDownTime + my_longPressTime)
            return;
        if (!IsUsable || onLongPressStopFunc?.Invoke() == true)
        {
            my_isStartPress = false;
            return;
        }

        (my_longPressTrigger, my_curPointDownTime) = (true, Clocks.Now);
        if (OnLongPress != null)
            Log.Info($"my_longPressTrigger:{my_curPointDownTime:0.###}");
        Failures.Raise(OnLongPress);
    }
}
