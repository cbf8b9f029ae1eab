namespace Kelvory.Game.Ui.Effects;

/// <summary>Switches other objects along with its own.</summary>
public sealed class BindShowOrHide : Component
{
    /// <summary>Active while this component is active.</summary>
    [Optional] public List<SceneObject> shows = [];

    /// <summary>Active while this component is inactive.</summary>
    [Optional] public List<SceneObject> hides = [];

    protected override void OnEnable() => Switch(true);

    protected override void OnDisable() => Switch(false);

    private void Switch(bool on)
    {
        foreach (var one in shows.Where(one => one.Exists()))
            one.Active = on;
        foreach (var one in hides.Where(one => one.Exists()))
            one.Active = !on;
    }
}
