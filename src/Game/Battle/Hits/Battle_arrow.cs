using Kelvory.Game.Battle.Fighters;

namespace Kelvory.Game.Battle.Hits;

/// <summary>The arrow, bullet or bolt of a normal attack.</summary>
public sealed class Battle_arrow : Projectile
{
    /// <summary>A shot shorter than this hits at once.</summary>
    private const float ShortestFlight = 180;

    /// <summary>How far the control point of the arc lies above its middle, as a share of its length.</summary>
    private const float Lift = 50f / 700;

    [Node] private Image bullet = null!;
    private (Vector2 Start, Vector2 Control, Vector2 End) arc;
    private float flown;
    private float flightSeconds;
    private Event_battle_show_long_attack? shot;
    private Event_battle_show_long_attack_idleplay? showShot;

    /// <summary>A shot in a battle. It hits whoever is the shooter's target when it arrives.</summary>
    public void SetData(Event_battle_show_long_attack e)
    {
        (shot, showShot) = (e, null);
        BattleSounds.Shot(e.bulletId);
        float length = FlightLength(e.myData.fighter.Position, e.target_transform.Position);
        var (start, end) = (Object.Parent!.ToLocal(e.start_pos), AimAt(e.target_transform));
        Launch(e.bulletId, start, end, length * Lift, length < ShortestFlight ? 0 : length, e.bs_speed);
    }

    /// <summary>A shot in the boat show. It flies straight and deals its damage itself.</summary>
    public void SetData(Event_battle_show_long_attack_idleplay e)
    {
        (shot, showShot) = (null, e);
        var end = AimAt(e.target_transform);
        Launch(e.bulletId, e.start_pos, end, lift: 0, Vector2.Distance(e.start_pos, end), e.bs_speed);
    }

    protected override void OnUpdate()
    {
        flown += Clocks.FrameTime;
        if (flown >= flightSeconds)
            Land();
        else
            MoveTo(flown / flightSeconds);
    }

    private Vector2 AimAt(SceneObject target) =>
        Object.Parent!.ToLocal(target.Get<FighterLook>()?.Centre ?? target.Position);

    private void Launch(int bulletId, Vector2 start, Vector2 end, float lift, float length, int speed)
    {
        if (length == 0 || speed <= 0)
        {
            Land();
            return;
        }

        bullet.Sprite = Sprites.Get($"bullet_{bulletId}");
        bullet.Box.SizeDelta = bullet.Sprite.Size;
        arc = (start, (start + end) / 2 + new Vector2(0, lift), end);
        (flown, flightSeconds) = (0, length / (speed * BattleModel.s_fight_speed));
        MoveTo(0);
    }

    private void MoveTo(float share)
    {
        var (early, late) = (Vector2.Lerp(arc.Start, arc.Control, share), Vector2.Lerp(arc.Control, arc.End, share));
        Object.LocalPosition = Vector2.Lerp(early, late, share);
        PointAlong(late - early);
    }

    private void Land()
    {
        Despawn();
        if (shot != null)
            NormalHit.Raise(shot.myData);
        else
            showShot?.hitData.BeHitPlainly(showShot.dam);
    }
}
