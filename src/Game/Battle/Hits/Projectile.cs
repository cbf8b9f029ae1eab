using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Home.Pools;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Hits;

/// <summary>A pooled shot. When the battle stops it goes back to its pool, and so never lands.</summary>
public abstract class Projectile : Component
{
    /// <summary>Every flight counts as this much longer across, so that short ones can still be seen.</summary>
    private const float Depth = 100;

    protected static float FlightLength(Vector2 from, Vector2 to) => new Vector3(to - from, Depth).Length();

    protected override void OnCreate() =>
        EventManager.instance.AddListener<Event_battle_spawnAll>(_ => Despawn(), Life);

    /// <summary>Turns the picture, which points up, into a direction.</summary>
    protected void PointAlong(Vector2 direction) =>
        Object.LocalRotation = float.RadiansToDegrees(MathF.Atan2(-direction.X, direction.Y));

    protected void Despawn() => GameApp.GetUtility<PoolUtility>().Despawner(this);
}
