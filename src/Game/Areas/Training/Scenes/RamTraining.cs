using Kelvory.Engine.Animation;

namespace Kelvory.Game.Areas.Training.Scenes;

/// <summary>While this runs, a hanging log swings against a shield bearer again and again.</summary>
public sealed class RamTraining : Component
{
    private const float SwingSeconds = 1.5f;

    /// <summary>How far the log is drawn back: slowly away, then quickly against the shield.</summary>
    private static readonly Curve Swing = Curve.Parse("0,-.08 .2,.04 .75,.3 .85,.27 1,-.08");

    public Figure trainee = null!;
    public SceneObject log = null!;

    /// <summary>Shown again at each blow.</summary>
    public SceneObject hitEffect = null!;

    private float share;

    protected override void OnEnable()
    {
        share = .15f;
        hitEffect.Active = false;
        trainee.Play("Idle");
    }

    protected override void OnUpdate()
    {
        share += Clocks.FrameTime / SwingSeconds;
        if (share >= 1)
        {
            share %= 1;
            trainee.Play("Hited", loop: false);
            hitEffect.Active = false;
            hitEffect.Active = true;
        }
        else if (!trainee.IsPlaying)
        {
            trainee.Play("Idle");
        }

        float back = Swing.At(share);
        log.LocalPosition = new Vector2(back, back * back);
    }

    protected override void OnDisable() => log.LocalPosition = Vector2.Zero;
}
