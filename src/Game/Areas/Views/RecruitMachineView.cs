/*
 * Plays the officer's "Working" animation while the desk works and "Idle" when it has finished;
 * any other state leaves his current animation alone.
 */
using Kelvory.Engine.Animation;
using Kelvory.Game.Areas.Stations;

namespace Kelvory.Game.Areas.Views;

/// <summary>The recruiting officer writes while his desk works.</summary>
public sealed class RecruitMachineView : MachineView
{
    public Figure worker = null!;

    protected override void OnStateChange(MachineBase.State state)
    {
        if (state is MachineBase.State.Working or MachineBase.State.Finish)
            worker.Play(state == MachineBase.State.Working ? "Working" : "Idle");
    }
}
