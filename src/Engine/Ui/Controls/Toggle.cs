using Kelvory.Engine.Input;
using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Ui.Controls;

/// <summary>A switch, or in a <see cref="ToggleGroup"/> one of several tabs.</summary>
public class Toggle : Control
{
    [Kept] private bool isOn;

    /// <summary>Raised for on and for off, and only when the state changes.</summary>
    public event Action<bool>? Changed;

    public bool IsOn
    {
        get => isOn;
        set => Set(value, notify: true);
    }

    public ToggleGroup? Group { get; set; }

    /// <summary>Active while the toggle is on.</summary>
    public SceneObject? OnMark { get; set; }

    /// <summary>Active while the toggle is off.</summary>
    public SceneObject? OffMark { get; set; }

    public override PointerEventKind Handles =>
        PointerEventKind.Press | PointerEventKind.Click | PointerEventKind.Submit;

    /// <summary>Sets the state, and that of the others in its group, without raising the event.</summary>
    public void SetQuietly(bool on) => Set(on, notify: false);

    /// <summary>Replaces all listeners by this one, or by none.</summary>
    public void SetListener(Action<bool>? listener) => Changed = listener;

    public override void OnPointer(PointerEventKind kind, PointerEvent e)
    {
        if (kind is PointerEventKind.Click or PointerEventKind.Submit && IsUsable
            && !(isOn && Group is { AllowsNone: false }))
            IsOn = !isOn;
    }

    protected internal override void OnEnable() => ShowState();

    private void Set(bool on, bool notify)
    {
        if (isOn == on)
            return;
        isOn = on;
        ShowState();
        if (on && Group != null)
        {
            foreach (var other in Group.Toggles)
            {
                if (other != this)
                    other.Set(false, notify);
            }
        }

        if (notify)
            Failures.Raise(Changed, on);
    }

    private void ShowState()
    {
        OnMark?.Active = isOn;
        OffMark?.Active = !isOn;
    }
}
