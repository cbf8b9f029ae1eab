namespace Kelvory.Game.Core.Scheduling;

/// <summary>Disposes its handles when its object is destroyed.</summary>
public sealed class UnRegisterOnDestroyTrigger : UnRegisterTrigger;
