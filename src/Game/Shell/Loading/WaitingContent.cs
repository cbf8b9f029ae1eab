namespace Kelvory.Game.Shell.Loading;

/// <summary>A circle that turns while a request is under way, and keeps the player from sending another.</summary>
public sealed class WaitingContent : UIPanelModule
{
    private const float TurnSeconds = 4;

    public SceneObject box_get_effect_circle = null!;

    protected override void OnStart() =>
        box_get_effect_circle.RotateTo(-360, TurnSeconds).Ease(Ease.Linear).Forever().OnRealTime();
}
