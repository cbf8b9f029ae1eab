using Kelvory.Engine.Animation;
using Kelvory.Game.Areas.Figures;

namespace Kelvory.Game.Areas.Training.Battles;

/// <summary>A dummy or a fighter of a mock fight. It does one thing at a time.</summary>
public sealed class TrainingBattleRole : Component
{
    public int hp;
    public Figure anim = null!;

    private SkeletonAutoDirection? autoFace;
    private double can_action_time;

    public bool CanAction() => Clocks.Now > can_action_time;

    /// <summary>Walks for one frame unless it is busy; true if it has arrived.</summary>
    public bool MoveTo(Vector2 dest, float maxSpeed)
    {
        if (!CanAction())
            return false;
        bool isThere = Vector2.Distance(Object.Position, dest) <= .0001f;
        ForceMove(dest, maxSpeed);
        return isThere;
    }

    /// <summary>Is moved for one frame, whatever it is doing; with a locked face it does not turn.</summary>
    public void ForceMove(Vector2 dest, float maxSpeed, bool lockFaceDir = false)
    {
        Object.Position = Object.Position.Towards(dest, maxSpeed * Clocks.FrameTime);
        if (lockFaceDir)
            autoFace?.IgnoreMove();
        if (CanAction() && anim.Animation != "Walk")
            anim.Play("Walk");
    }

    public bool TriggerAttack() => Act("Attack", loop: false, 1);

    public bool TriggerDash(float duration) => Act("Charge", loop: true, duration);

    /// <summary>Flinches, and is knocked a little way.</summary>
    public void Hurt()
    {
        can_action_time = Clocks.Now + .5;
        anim.FlashRed(.3f);
        float x = Object.LocalPosition.X;
        this.Sequence()
            .Append(this.ScaleYTo(1.25f, .1f).Ease(Ease.OutSine))
            .Append(this.ScaleYTo(1, .1f).Ease(Ease.InSine))
            .Join(this.LocalMoveXTo(x + GetFaceX() * .1f, .1f).Ease(Ease.OutSine))
            .Append(this.LocalMoveXTo(x, .1f).Ease(Ease.InSine));
    }

    public void Death() => anim.Play("Dead", loop: false);

    public void SetFace(Vector2 point, bool force) => autoFace?.SetFace(point, force);

    public void LockFace(bool locked) => autoFace?.Lock(locked);

    public float GetFaceX() => autoFace?.GetFace() ?? 1;

    protected override void OnCreate() => autoFace = Object.GetBelow<SkeletonAutoDirection>();

    /// <summary>Resets it when it is taken from the pool.</summary>
    protected override void OnEnable()
    {
        (can_action_time, anim.Color) = (double.NegativeInfinity, Color.White);
        anim.Play("Idle");
    }

    private bool Act(string animation, bool loop, float seconds)
    {
        if (!CanAction())
            return false;
        anim.Play(animation, loop);
        can_action_time = Clocks.Now + seconds;
        return true;
    }
}
