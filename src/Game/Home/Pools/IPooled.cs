namespace Kelvory.Game.Home.Pools;

/// <summary>A component that hears when its object, or one above it, leaves a named pool and goes back.</summary>
public interface IPooled
{
    void OnSpawned();

    /// <summary>Comes while the object is still where it was used.</summary>
    void OnDespawned();
}
