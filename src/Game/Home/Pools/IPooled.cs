namespace Kelvory.Game.Home.Pools;

/// <summary>
/// A component that is notified when its object, or an ancestor, is taken from a named pool or returned to it.
/// </summary>
public interface IPooled
{
    void OnSpawned();

    /// <summary>Called before the object is moved from where it was used.</summary>
    void OnDespawned();
}
