/*
 * Runs as one sequence: an optional flight from above the boss, a short fuse, the strike, then the
 * burst picture until the shot returns to its pool. The end point is read once at the start, so
 * the shot doesn't follow a moving target.
 */
namespace Kelvory.Game.Battle.Hits;

/// <summary>A boss's area shot: it flies to where its target stood and bursts there.</summary>
public sealed class Battle_boss_long : Projectile
{
    private const float FuseSeconds = .1f;
    private const float BurstSeconds = 1.3f;
    private static readonly Vector2 AboveBoss = new(0, 40);

    [Node] private SceneObject flyImage = null!;
    [Node] private SceneObject effect = null!;

    public void SetData(Event_battle_show_boss_long e) => Run(e).Forget();

    private async Task Run(Event_battle_show_boss_long e)
    {
        var (start, end) = (e.start_pos + AboveBoss, e.target_transform.Position);
        bool flies = e.bs_speed != 0;
        if (flies)
        {
            (flyImage.Active, effect.Active, Object.Position) = (true, false, start);
            PointAlong(end - start);
            // The time is length over speed: 300 units across count as about 316 with the added
            // depth, so speed 632 takes half a second.
            await this.MoveTo(end, FlightLength(start, end) / e.bs_speed).Ease(Ease.Linear);
        }

        (flyImage.Active, effect.Active, Object.Position, Object.LocalRotation) = (false, true, end, 0);
        await Wait.Seconds(FuseSeconds, life: Use);
        // Searched only after the fuse, so what counts is where units stand then.
        foreach (var victim in Victims.InCircle(end, e.bs_range, enemies: !e.fireByEnemy).Take(e.bs_limit))
        {
            victim.BeHitPlainly(e.dam, e.isCir);
            // A flown shot pushes from the burst's centre, one without flight from above the boss.
            victim.BeHitBack(e.bs_hitBack, flies ? end : start);
        }

        await Wait.Seconds(BurstSeconds, life: Use);
        effect.Active = false;
        Despawn();
    }
}
