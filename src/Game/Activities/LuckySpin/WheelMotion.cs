namespace Kelvory.Game.Activities.LuckySpin;

/// <summary>One spin of the wheel, frame by frame: full speed, slowing down, and braking onto a slot.</summary>
/// <param name="start">The wheel's angle in degrees; at 0 the pointer is on slot 0.</param>
/// <param name="slot">Where it is to stop.</param>
public sealed class WheelMotion(float start, int slot)
{
    public const int Slots = 6;
    public const float SlotDegrees = 360f / Slots;

    private const int FullSpeedFrames = 30;
    private const float FullSpeed = 1675;
    private const float SlowingPerFrame = .9f;
    private const float BrakingSpeed = 720;
    private const float LeastSpeed = 10;

    private int frames;
    private float speed = FullSpeed;
    private float end = float.PositiveInfinity;
    private float braking;

    public float Angle { get; private set; } = start;

    public bool HasStopped => Angle >= end;

    /// <summary>The slot under the pointer when the wheel has this angle.</summary>
    public static int SlotAt(float angle) => ((int)MathF.Round(-angle / SlotDegrees) % Slots + Slots) % Slots;

    public void Step(float seconds)
    {
        Angle = Math.Min(Angle + speed * seconds, end);
        if (braking > 0)
        {
            speed = Math.Max(speed - braking * seconds, LeastSpeed);
            return;
        }

        if (++frames > FullSpeedFrames)
            speed = Math.Max(speed * SlowingPerFrame, BrakingSpeed);
        if (speed > BrakingSpeed)
            return;
        end = MathF.Floor(Angle / 360) * 360 + 720 - SlotDegrees * slot;
        braking = BrakingSpeed * BrakingSpeed / (2 * (end - Angle));
    }
}
