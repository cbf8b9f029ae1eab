namespace Kelvory.Game.Ui.Behaviours;

/// <summary>Makes its object pop up each time it is shown.</summary>
public sealed class OpenEffect_scale : Component, ISample
{
    private const float StartScale = .7f;
    private const float Seconds = .45f;
    private const float Overshoot = 2;

    private Tween? playing;

    public void ShowSample() => playing?.Complete();

    protected override void OnEnable()
    {
        playing?.Kill();
        Object.LocalScale = new Vector2(StartScale);
        playing = Object.ScaleTo(1, Seconds).Ease(Ease.OutBack, Overshoot).OnRealTime();
    }
}
