using Kelvory.Engine.Animation;

namespace Kelvory.Game.Shell.Previews;

/// <summary>Tries out a ranged attack: the shot, its flight and the hit.</summary>
public sealed class AnimationTestTool : Preview
{
    private const float StartEffectSeconds = .5f;
    private const float RepelSeconds = .15f;
    private const float TintSeconds = .1f;
    private const int AimedPoints = 3;

    public Figure player = null!;
    public SceneObject startPoint = null!;
    public List<SceneObject> pointList = [];
    public List<Figure> targets = [];
    public SceneObject bullet = null!;
    public SceneObject startEffect = null!;
    public SceneObject endEffect = null!;
    public Beam laser = null!;
    public string AttackanimName = "Attack";
    public BulletType bulletType;
    public float speed = 1;
    public float ropeWidth = 1;
    public float endEffectLifeTime = .5f;
    public bool canRepel;

    private Vector2 endPoint;
    private int shots;
    private float flown;

    public enum BulletType
    {
        normal,
        arc,
        laser,
    }

    public void Play() => player.Play(AttackanimName, loop: false);

    public void Attack()
    {
        endPoint = pointList[shots++ % Math.Min(AimedPoints, pointList.Count)].Position;
        flown = 0;
        bullet.Active = laser.Object.Active = true;
        ShowFor(startEffect, StartEffectSeconds);
    }

    public void HitedColorSet(Color colour)
    {
        targets.ForEach(target => target.Color = colour);
        After(TintSeconds, () => targets.ForEach(target => target.Color = Color.White));
    }

    public void DestroyLaser(float time) => After(time, () => laser.Object.Active = false);

    protected override void OnStart()
    {
        KeepIdle(player);
        bullet.Position = startEffect.Position = startPoint.Position;
        endEffect.Position = pointList[0].Position;
        bullet.Active = endEffect.Active = laser.Object.Active = false;
        laser.Width = ropeWidth;
    }

    protected override void OnUpdate()
    {
        if (!bullet.Active)
            return;
        if (bulletType == BulletType.normal)
            FlyStraight();
        else if (bulletType == BulletType.arc)
            FlyInArc();
        (laser.From, laser.To) = (startPoint.Position, bullet.Position);
        if (IsAt(bullet, endPoint))
            Hit();
    }

    private static float AngleOf(Vector2 way) => MathF.Atan2(way.Y, way.X);

    private void FlyStraight()
    {
        bullet.Rotation = float.RadiansToDegrees(AngleOf(endPoint - bullet.Position));
        Approach(bullet, endPoint, speed);
    }

    /// <summary>Around the map's origin: angle and distance both change evenly.</summary>
    private void FlyInArc()
    {
        flown = Math.Min(1, flown + speed * Clocks.FrameTime);
        var start = startPoint.Position;
        float angle = AngleOf(start) + MathF.IEEERemainder(AngleOf(endPoint) - AngleOf(start), MathF.Tau) * flown;
        float distance = float.Lerp(start.Length(), endPoint.Length(), flown);
        bullet.Position = new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * distance;
    }

    private void Hit()
    {
        bullet.Position = startPoint.Position;
        bullet.Active = laser.Object.Active = false;
        endEffect.Position = endPoint;
        ShowFor(endEffect, endEffectLifeTime);
        foreach (var target in targets.Select(figure => figure.Object))
        {
            if (canRepel)
                target.MoveXTo(target.Position.X * target.LocalScale.X + 1, RepelSeconds);
            else
                Punch(target);
        }
    }
}
