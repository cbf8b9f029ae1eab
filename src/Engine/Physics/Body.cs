using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Physics;

/// <summary>
/// Keeps its object out of other bodies, of whatever layer, by the colliders on and below it. There is no speed and no
/// force: the game moves the object, and each physics step eases overlapping bodies apart.
/// </summary>
public sealed class Body : Component
{
    /// <summary>Of two bodies the lighter one gives way more.</summary>
    public float Mass { get; set; } = 1;

    /// <summary>A static body never gives way.</summary>
    public bool IsStatic { get; set; }

    internal float Lightness => IsStatic ? 0 : 1 / Math.Max(Mass, 1e-4f);

    protected internal override void OnEnable() => Simulation.Bodies++;

    protected internal override void OnDisable() => Simulation.Bodies--;
}
