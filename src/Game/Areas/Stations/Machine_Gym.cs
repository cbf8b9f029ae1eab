/*
 * Shows the visitor exercising by laying his figure over the station's scene. SetView finds the
 * scene's mixer, WorkStart picks the pose by the mixer's type and moves the figure there, and
 * OnUpdate keeps it unmirrored.
 */
using Kelvory.Game.Areas.Figures;
using Kelvory.Game.Areas.Training.Scenes;
using Kelvory.Game.Shell.Culling;
using Pose = Kelvory.Game.Areas.Pipeline.Product.State;

namespace Kelvory.Game.Areas.Stations;

/// <summary>A treadmill or a set of weights; its scene says which.</summary>
public sealed class Machine_Gym : MachineBase
{
    private AnimationMixer? mixer;
    private SkeletonProductView? spm;

    public override void SetView(FactoryView.StationConfig view)
    {
        base.SetView(view);
        mixer = view.model?.GetBelow<AnimationMixer>();
    }

    public override void WorkStart()
    {
        base.WorkStart();
        if (pmono == null)
            return;
        // Without a figure to find, OnShow is called before the second lookup, which can still
        // give null.
        if (pmono.Object.GetBelow<SkeletonProductView>(hidden: false) == null)
            pmono.Object.GetBelow<ViewBinding>()?.OnShow();
        spm = pmono.Object.GetBelow<SkeletonProductView>(hidden: false);
        if (spm == null || mixer is not GymTraining)
            return;
        pmono.state.Value = mixer is WalkingTraining ? Pose.PaoBu : Pose.JuZhong;
        pmono.Object.Position = mixer.Object.Position;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // Comes after the base update, which may have mirrored the figure or ended the work.
        if (state.Value == State.Working && pmono != null)
            spm?.skeleton?.Mirrored = false;
    }
}
