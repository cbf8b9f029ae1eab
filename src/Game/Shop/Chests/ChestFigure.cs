using Kelvory.Game.Shell.Audio;

namespace Kelvory.Game.Shop.Chests;

/// <summary>A large chest that drops into its place, hops until it is tapped, shakes and bursts open.</summary>
public sealed class ChestFigure : UIBase
{
    private const float ShakeDegrees = 9;
    private const float SettleSeconds = .45f;
    private const float DropHeight = 1100;
    private const float DropSeconds = .38f;
    private const float HopHeight = 46;
    private const float HopSeconds = .16f;
    private const float SecondsBetweenHops = .9f;

    private static readonly Vector2 Crouched = new(1.14f, .8f);
    private static readonly Vector2 Stretched = new(.9f, 1.18f);

    /// <summary>All of the chest. It turns and grows around its foot.</summary>
    public Box figure = null!;

    public SceneObject closed = null!;

    /// <summary>The open chest with its light and its sparks, which start anew each time it is shown.</summary>
    public SceneObject open = null!;

    /// <summary>Rises when the chest lands.</summary>
    public SceneObject dust = null!;

    /// <summary>Drops the closed chest into its place.</summary>
    public void ShowClosed()
    {
        (Object.Active, dust.Active) = (true, false);
        Shut();
        figure.AnchoredPosition = new Vector2(0, DropHeight);
        figure.Sequence()
            .Append(figure.SlideYTo(0, DropSeconds).Ease(Ease.InQuad))
            .Call(() => dust.Active = true)
            .Append(figure.ScaleTo(Crouched, HopSeconds / 2).Ease(Ease.OutQuad))
            .Append(figure.ScaleTo(1, SettleSeconds).Ease(Ease.OutElastic))
            .OnRealTime().OnComplete(Hop);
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

    protected override void OnDisable() => figure.KillTweens();

    private void Hop() => figure.Sequence()
        .Interval(SecondsBetweenHops)
        .Append(figure.SlideYTo(HopHeight, HopSeconds).Ease(Ease.OutQuad))
        .Append(figure.SlideYTo(0, HopSeconds).Ease(Ease.InQuad))
        .Append(figure.PunchRotation(ShakeDegrees / 3, SettleSeconds))
        .OnRealTime().Forever();

    private void Shut()
    {
        figure.KillTweens();
        (closed.Active, open.Active) = (true, false);
        (figure.AnchoredPosition, figure.Object.LocalScale, figure.Object.LocalRotation) = (default, Vector2.One, 0);
    }
}
