using Pose = Kelvory.Game.Areas.Pipeline.Product.State;

namespace Kelvory.Game.Areas.Stations;

/// <summary>A desk of the recruitment office. The recruit cheers at the end, and is let out at once.</summary>
public sealed class Machine_Recruit : MachineBase
{
    private const float CheerSeconds = .5f;

    private bool cheering;

    public override void WorkStart()
    {
        cheering = false;
        base.WorkStart();
    }

    public override void WorkEnd()
    {
        state.Value = State.Finish;
        int slot = area.ProductExit(productId);
        if (pmonoFlip)
            pmono_anim?.skeleton?.Mirrored = false;
        if (slot >= 0)
            ProductFinish();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (state.Value != State.Working || cheering || CurWorkProressTimer <= CurWorkTime - CheerSeconds)
            return;
        cheering = true;
        pmono?.state.Value = Pose.Cheer;
    }
}
