/*
 * Translates each state that MachineView passes on into the animator's Working and Relaxing flags,
 * except Lazying, which it leaves to the mixer.
 */
using Kelvory.Engine.Animation;
using Kelvory.Game.Areas.Stations;
using Kelvory.Game.Areas.Training.Scenes;

namespace Kelvory.Game.Areas.Views;

/// <summary>Shows a station's state through the flags of an animator.</summary>
public sealed class AnimMachineView : MachineView
{
    [Optional] public Animator? anim;

    protected override void OnStateChange(MachineBase.State state)
    {
        if (anim == null)
            return;
        switch (state)
        {
            // Both flags are cleared here, whereas Finish clears Working alone and leaves Relaxing
            // as it was.
            case MachineBase.State.None:
                anim.SetFlag(AnimationMixer.Working, false);
                anim.SetFlag(AnimationMixer.Relaxing, false);
                break;
            case MachineBase.State.Working:
                anim.Speed = 1;
                anim.SetFlag(AnimationMixer.Working, true);
                anim.SetFlag(AnimationMixer.Relaxing, false);
                break;
            // The mixer is looked up below this object; without one, the state changes nothing on
            // screen.
            case MachineBase.State.Lazying:
                Object.GetBelow<AnimationMixer>()?.Pause();
                break;
            case MachineBase.State.Finish:
                anim.SetFlag(AnimationMixer.Working, false);
                break;
        }
    }
}
