namespace Kelvory.Game.Ui.Behaviours;

/// <summary>Switches objects and colours with the toggle on its object.</summary>
public sealed class ToggleValueChanged : Component
{
    public DoSomething On_True { get; set; } = new();

    public DoSomething On_False { get; set; } = new();

    public void OnValueChange(bool on) => (on ? On_True : On_False).Apply();

    protected override void OnCreate()
    {
        if (Object.Get<Toggle>() is not { } toggle)
            return;
        OnValueChange(toggle.IsOn);
        toggle.Changed += OnValueChange;
    }
}
