using Kelvory.Engine.Animation;

namespace Kelvory.Game.Areas.Training.Traps;

/// <summary>A post that punches once a second.</summary>
public sealed class Trap_推手 : Training_Trap
{
    private const float LeadSeconds = .5f;
    private const float PunchSeconds = 1;

    public Figure skeleton = null!;

    /// <summary>Counts down; the post punches when half a second is left.</summary>
    public float attack_timer;

    public override void UpdateAnim()
    {
        attack_timer -= Clocks.FrameTime;
        if (attack_timer >= LeadSeconds)
            return;
        attack_timer = LeadSeconds + PunchSeconds;
        skeleton.Play("Working", loop: false);
        Strike(delay: .1f, distance: .5f);
    }
}
