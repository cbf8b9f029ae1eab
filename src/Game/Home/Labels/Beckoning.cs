namespace Kelvory.Game.Home.Labels;

/// <summary>Makes a label hop to invite a tap. Unlike an endless tween it costs nothing while it is hidden.</summary>
public sealed class Beckoning : Component
{
    private const float Height = 14;
    private const float SecondsPerHop = .7f;

    private Vector2 rest;

    protected override void OnEnable() => rest = Object.Box!.AnchoredPosition;

    protected override void OnUpdate() => Object.Box!.AnchoredPosition =
        rest + new Vector2(0, Height * (float)Math.Abs(double.SinPi(Clocks.RealNow / SecondsPerHop)));

    protected override void OnDisable() => Object.Box!.AnchoredPosition = rest;
}
