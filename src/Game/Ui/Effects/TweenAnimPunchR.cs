namespace Kelvory.Game.Ui.Effects;

/// <summary>Wobbles its object again and again, to draw the eye.</summary>
public sealed class TweenAnimPunchR : Component
{
    /// <summary>Seconds from one wobble to the next.</summary>
    public float repeatTime = 1.5f;

    /// <summary>In degrees.</summary>
    public float rot_To = 15;

    public float rot_duration = .5f;

    private Tween? wobble;
    private double next;

    /// <summary>One wobble.</summary>
    public void DoSomething()
    {
        wobble?.Kill(complete: true);
        wobble = this.PunchRotation(rot_To, rot_duration).Ease(Ease.OutQuad);
    }

    protected override void OnStart() => Object.LocalRotation = 0;

    protected override void OnUpdate()
    {
        if (Clocks.Now < next)
            return;
        next = Clocks.Now + repeatTime;
        DoSomething();
    }
}
