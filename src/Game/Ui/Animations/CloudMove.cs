namespace Kelvory.Game.Ui.Animations;

/// <summary>A cloud that slides over the screen, and stretches as it is pulled away again.</summary>
public sealed class CloudMove : Component
{
    private const float Stretch = 1.2f;
    private const float StretchSeconds = .5f;

    public float move_duration = 1;

    /// <summary>How far it slides to the right.</summary>
    public float move_To;

    public async Task OpenSync()
    {
        Object.LocalScale = Vector2.One;
        await Slide(move_To, Ease.OutSine);
    }

    public async Task CloseSync()
    {
        _ = this.ScaleXTo(Stretch, StretchSeconds).Relative().Ease(Ease.InSine).OnRealTime();
        await Slide(-move_To, Ease.InSine);
    }

    private ValueTween<float> Slide(float way, Ease ease) =>
        this.LocalMoveXTo(way, move_duration).Relative().Ease(ease).OnRealTime();
}
