/*
 * Keeps scene, figure and work in step. Show starts, pauses or idles the scene on each change of
 * state, and OnUpdate lays the product's figure over the scene's soldier.
 */
using Kelvory.Game.Areas.Training.Scenes;
using R3;

namespace Kelvory.Game.Areas.Stations;

/// <summary>A block to push. Its scene is told how long a training takes, so that the block is back in time.</summary>
public sealed class Machine_Knight1 : MachineBase
{
    private AnimationMixer? mixer;

    public override void SetView(FactoryView.StationConfig view)
    {
        base.SetView(view);
        if ((mixer = view.model?.GetBelow<AnimationMixer>()) == null)
            return;
        Life.Add(state.Subscribe(Show));
        mixer.SetDuration(CurWorkTime);
    }

    public override void SetWorkTime(float new_work_time)
    {
        base.SetWorkTime(new_work_time);
        mixer?.SetDuration(CurWorkTime);
    }

    public override void Propare(bool is_reload, Action finishCallback)
    {
        // Must precede the base call, which on a reload runs WorkStart at once: the job starts
        // from zero, not from the saved progress.
        CurWorkProressTimer = 0;
        base.Propare(is_reload, finishCallback);
    }

    protected override void OnUpdate()
    {
        // Also done while lazying, when the base update returns early and the work time stands
        // still.
        if (pmono != null && state.Value is State.Working or State.Lazying && mixer is DunTrainingGroundAnimation block)
            pmono.Object.Position = block._soldier.Object.Position;
        base.OnUpdate();
    }

    private void Show(State now)
    {
        if (now == State.Working)
            mixer!.Work();
        else if (now == State.Lazying)
            mixer!.Pause();
        else
            mixer!.Idle();
    }
}
