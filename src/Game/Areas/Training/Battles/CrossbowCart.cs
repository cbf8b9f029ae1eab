using Kelvory.Engine.Animation;
using Kelvory.Game.Areas.Views;
using Kelvory.Game.BaseMap;

namespace Kelvory.Game.Areas.Training.Battles;

/// <summary>A cart of the shooters' track. Each seat that a walker holds shows a rider.</summary>
public sealed class CrossbowCart : Component
{
    private const float ReleaseTime = .6f;

    private static readonly Vector2 BowHeight = new(0, .8f);

    /// <summary>The cart with its bow.</summary>
    public Figure attackSkeleton = null!;

    /// <summary>The template of its bolts.</summary>
    public BulletMoveEffect Bullet = null!;

    /// <summary>The first child of each is its rider.</summary>
    public List<SceneObject> seats = [];

    public bool attacking { get; private set; }

    /// <summary>False while the last shot is not over.</summary>
    public bool Attack(SceneObject target)
    {
        if (attacking)
            return false;
        attacking = true;
        attackSkeleton.Play("Attack", loop: false);
        TimelineTool.CreateTimeline().SetId(this)
            .Add(ReleaseTime, () => Bullet.Fire(attackSkeleton.Object, target, BowHeight))
            .Add(ReleaseTime + Bullet._duration,
                () => FactoryEffectManager.PlayEffect("击中特效_弩车", target.Position + BowHeight, 1))
            .Add(1, () =>
            {
                attacking = false;
                attackSkeleton.Play("Walk");
            });
        return true;
    }

    protected override void OnUpdate()
    {
        foreach (var seat in seats)
            seat.Children[0].Active = MapParam.IsSs3SlotTaken(seat);
    }

    protected override void OnDestroy() => Pool.Dispose(Bullet);
}
