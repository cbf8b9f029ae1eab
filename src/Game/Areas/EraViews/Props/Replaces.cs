namespace Kelvory.Game.Areas.EraViews.Props;

/// <summary>Hides another object while its own is shown: a house stands where its building site was.</summary>
public sealed class Replaces : Component
{
    public SceneObject? Other { get; set; }

    protected override void OnEnable() => Other?.Active = false;

    protected override void OnDisable() => Other?.Active = true;
}
