using Kelvory.Engine.Animation;
using Kelvory.Game.Areas.Views;

namespace Kelvory.Game.Areas.Training.Battles;

/// <summary>A shooter draws, lets go, and his arrow lands.</summary>
public sealed class ShooterAttackAnimation : SoldierAttackAnimation
{
    private const float ReleaseTime = .6f;
    private const float EndTime = 1;

    private static readonly Vector2 Chest = new(0, .4f);

    public Figure attackr = null!;

    /// <summary>The template of his arrows.</summary>
    public BulletMoveEffect Bullet = null!;

    public string _effect_Attack_Name = "攻击特效";

    private float animSpeed = 1;

    /// <summary>What he aims at, or last shot at.</summary>
    public SceneObject? targetr { get; private set; }

    public Figure? targetrAnim { get; private set; }

    public void SetTarget(SceneObject target) => (targetr, targetrAnim) = (target, target.GetBelow<Figure>());

    public override void SetSpeed(float speed) => attackr.Speed = animSpeed = speed;

    public override void Attack(SceneObject target, Action OnHit, Action? onComplete)
    {
        SetTarget(target);
        // He may aim at the next one before this arrow lands.
        var struck = targetrAnim;
        attackr.Play("Attack", loop: false);
        // The target may be gone before the shot is over; the shooter lowers his bow all the same.
        TimelineTool.DelayRun(EndTime / animSpeed, () =>
        {
            attackr.Play("Idle");
            onComplete?.Invoke();
        }).SetId(this);
        TimelineTool.CreateTimeline().SetId(this).SetId(target)
            .Add(ReleaseTime / animSpeed, () => Bullet.Fire(attackr.Object, target, Chest))
            .Add(ReleaseTime / animSpeed + Bullet._duration, () =>
            {
                OnHit();
                FactoryEffectManager.PlayEffect(_effect_Attack_Name, target.Position + Chest, .6f, 1);
                struck?.FlashRed();
            });
    }

    protected override void OnDestroy() => Pool.Dispose(Bullet);
}
