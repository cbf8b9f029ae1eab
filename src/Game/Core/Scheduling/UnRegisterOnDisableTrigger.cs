namespace Kelvory.Game.Core.Scheduling;

/// <summary>Disposes its handles each time its object is hidden or goes back to its pool.</summary>
public sealed class UnRegisterOnDisableTrigger : UnRegisterTrigger
{
    protected override void OnDisable() => UnRegister();
}
