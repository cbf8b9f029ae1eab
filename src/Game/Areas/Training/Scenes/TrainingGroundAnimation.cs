/*
 * Runs a shooting loop off two figures, a bullet and one countdown. OnUpdate starts the attack
 * once the animator works and the countdown is over; the "Atk" cue shows the bullet, and its
 * arrival makes the target react. When the attack animation completes, the shooter idles and the
 * countdown starts again.
 */
using Kelvory.Engine.Animation;
using Kelvory.Game.Areas.Training.Battles;

namespace Kelvory.Game.Areas.Training.Scenes;

/// <summary>A shooter at his target: he shoots, the target flashes, he waits and shoots again.</summary>
public sealed class TrainingGroundAnimation : AnimationMixer
{
    public Figure _soldier = null!;
    public Figure _soldierTarget = null!;
    public BulletMoveEffect Bullet = null!;
    public SceneObject _effect_Attack = null!;

    /// <summary>Seconds from the end of one shot to the next.</summary>
    public float _waitTime = 1;

    private float current_waitTime;

    public bool CanAttack => current_waitTime <= 0;

    protected override void OnStart()
    {
        _soldier.Object.GetOrAdd<SkeletonEventHelper>().AddCustomEventHandler("Atk", Shotting);
        _soldier.Completed += SoldierAttackComplete;
        Bullet.Arrived += AttackJustInTime;
        _soldier.Play("Idle");
        _soldierTarget.Play("Idle");
        current_waitTime = _waitTime;
        _effect_Attack.Active = Bullet.Object.Active = false;
    }

    protected override void OnUpdate()
    {
        // The countdown stands still while the shooter is hidden.
        if (_soldier.Object.Active)
            current_waitTime -= Clocks.FrameTime;
        if (anim?.State == Rest)
        {
            _soldier.Play("Idle");
        }
        else if (anim?.State == "working" && CanAttack)
        {
            _soldier.Play("Attack", loop: false);
            // Keeps CanAttack false while the shot plays, so that the next frame does not restart
            // it. With a wait of 1 this gives 2 seconds; a shot that completes after .8 sets it
            // back to 1, and the next starts at 1.8.
            current_waitTime = _waitTime + 1;
        }
    }

    /// <summary>
    /// Shown again, he waits the full pause before he shoots.
    /// </summary>
    protected override void OnDisable() => current_waitTime = _waitTime;

    private void Shotting() => ShowAWhile(Bullet.Object);

    private void AttackJustInTime()
    {
        ShowAWhile(_effect_Attack);
        _soldierTarget.Play("Hited", loop: false);
        _soldierTarget.FlashRed();
    }

    private void SoldierAttackComplete(string animation)
    {
        if (animation != "Attack")
            return;
        _soldier.Play("Idle");
        current_waitTime = _waitTime;
    }

    private void ShowAWhile(SceneObject one)
    {
        one.Active = true;
        TimelineTool.DelayRun(_waitTime, () => one.Active = false).SetId(this);
    }
}
