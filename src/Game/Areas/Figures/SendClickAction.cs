using System.Collections;
using Kelvory.Engine.Input;

namespace Kelvory.Game.Areas.Figures;

/// <summary>Turns a tap on its object's <see cref="TapShape"/> into a call. A drag is not a tap.</summary>
public sealed class SendClickAction : Component, IPointerHandler
{
    private const float LongestMove = 10;

    public Action? OnClick;
    public bool isAbleToClick = true;

    static SendClickAction() => Loop.Restarted += CancleLimitClick;

    /// <summary>While set, only this one accepts taps; tapping it clears the limit.</summary>
    public static SendClickAction? limitTarget { get; private set; }

    public PointerEventKind Handles => PointerEventKind.Click;

    /// <summary>Lets the player tap nothing on the map but this, and waits until he has.</summary>
    public static async Task WaitClick(SendClickAction clicktarget)
    {
        limitTarget = clicktarget;
        await Wait.Until(static () => !limitTarget.Exists());
    }

    /// <summary>The same as a routine that is stepped once a frame.</summary>
    public static IEnumerator WaitClickIE(SendClickAction clicktarget)
    {
        limitTarget = clicktarget;
        while (limitTarget.Exists())
            yield return null;
    }

    public static void CancleLimitClick() => limitTarget = null;

    /// <summary>Handles a tap that was forwarded, for example by a label.</summary>
    public void Tap()
    {
        if (limitTarget.Exists() && limitTarget != this)
            return;
        limitTarget = null;
        if (isAbleToClick)
            OnClick?.Invoke();
    }

    public void OnPointer(PointerEventKind kind, PointerEvent e)
    {
        if (Vector2.Distance(e.PressPosition, e.Position) > LongestMove)
            Log.Info("SendClickAction delta_move.magnitude > 10 return");
        else
            Tap();
    }
}
