using Kelvory.Game.Shell.Audio;

namespace Kelvory.Game.Shop.Chests;

/// <summary>A large chest that shakes, crouches and bursts open.</summary>
public sealed class ChestFigure : UIBase
{
    private const float ShakeDegrees = 9;
    private const float SettleSeconds = .45f;

    private static readonly Vector2 Crouched = new(1.14f, .8f);
    private static readonly Vector2 Stretched = new(.9f, 1.18f);

    /// <summary>All of the chest. It turns and grows around its foot.</summary>
    public SceneObject figure = null!;

    public SceneObject closed = null!;

    /// <summary>The open chest with its light and its sparks, which start anew each time it is shown.</summary>
    public SceneObject open = null!;

    /// <summary>Drops the closed chest into its place.</summary>
    public void ShowClosed()
    {
        Object.Active = true;
        Shut();
        figure.LocalScale = new Vector2(.4f);
        figure.ScaleTo(1, SettleSeconds).Ease(Ease.OutBack).OnRealTime();
    }

    /// <summary>Shuts the lid and throws it open just before so many seconds are over.</summary>
    public void RepenChestAnim(float seconds)
    {
        Shut();
        audio_controller.Instance.Play("ui_box_open");
        figure.Sequence()
            .Append(figure.PunchRotation(ShakeDegrees, seconds * .6f, vibrato: 24))
            .Append(figure.ScaleTo(Crouched, seconds * .25f).Ease(Ease.OutQuad))
            .Call(OpenChestAnim)
            .Append(figure.ScaleTo(Stretched, seconds * .15f).Ease(Ease.OutQuad))
            .Append(figure.ScaleTo(1, SettleSeconds).Ease(Ease.OutElastic))
            .OnRealTime();
    }

    /// <summary>Throws the lid open.</summary>
    public void OpenChestAnim() => (closed.Active, open.Active) = (false, true);

    private void Shut()
    {
        figure.KillTweens(complete: true);
        (closed.Active, open.Active, figure.LocalScale) = (true, false, Vector2.One);
    }
}
