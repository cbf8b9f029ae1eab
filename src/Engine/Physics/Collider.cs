using System.Numerics;
using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Physics;

/// <summary>
/// The room that an object takes, on the object's layer. It moves and grows with the object but never turns. Queries
/// find it while it runs; only with a <see cref="Body"/> on or above its object does it push others.
/// </summary>
public abstract class Collider : Component
{
    /// <summary>A contact began: the two overlap, one is a trigger, and one belongs to a body.</summary>
    public event Action<Collider>? Entered;

    /// <summary>A contact goes on, in each physics step after its first.</summary>
    public event Action<Collider>? Stayed;

    /// <summary>A contact ended, also because the other was hidden or destroyed.</summary>
    public event Action<Collider>? Exited;

    /// <summary>From the object's position to the middle, in its own units.</summary>
    public Vector2 Offset { get; set; }

    /// <summary>A trigger reports contacts and pushes nobody.</summary>
    public bool IsTrigger { get; set; }

    /// <summary>Its middle in the scene.</summary>
    public Vector2 Centre => Object.ToWorld(Offset);

    internal abstract Shape Shape { get; }

    protected internal override void OnEnable() => Overlaps.Colliders.Add(this);

    protected internal override void OnDisable() => Overlaps.Colliders.Remove(this);

    internal void ReportTouch(Collider other, bool isNew)
    {
        if (IsRunning)
            Failures.Raise(isNew ? Entered : Stayed, other);
    }

    internal void ReportParting(Collider other)
    {
        if (!IsDestroyed)
            Failures.Raise(Exited, other);
    }
}
