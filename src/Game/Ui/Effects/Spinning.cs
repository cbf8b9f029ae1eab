namespace Kelvory.Game.Ui.Effects;

/// <summary>Turns its object clockwise, on real time. Unlike an endless tween it costs nothing while hidden.</summary>
public sealed class Spinning : Component
{
    public float secondsPerTurn = 4;

    protected override void OnUpdate() => Object.LocalRotation = -360 * (float)(Clocks.RealNow / secondsPerTurn % 1);
}
