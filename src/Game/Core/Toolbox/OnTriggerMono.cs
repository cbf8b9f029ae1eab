using Kelvory.Engine.Physics;

namespace Kelvory.Game.Core.Toolbox;

/// <summary>Passes on the contacts of all colliders of its object, each with the other collider.</summary>
public sealed class OnTriggerMono : Component
{
    public event Action<Collider>? OnEnterEvent;

    public event Action<Collider>? OnStayEvent;

    public event Action<Collider>? OnExitEvent;

    protected override void OnCreate()
    {
        foreach (var collider in Object.Components.OfType<Collider>())
        {
            collider.Entered += other => OnEnterEvent?.Invoke(other);
            collider.Stayed += other => OnStayEvent?.Invoke(other);
            collider.Exited += other => OnExitEvent?.Invoke(other);
        }
    }
}
