using Kelvory.Engine.Animation;

namespace Kelvory.Game.Areas.Training.Scenes;

/// <summary>A station in the gym. Its figure is shown while the station works, and stays there to rest.</summary>
/// <param name="exercise">The animation of the figure at work.</param>
/// <param name="pause">The animation of its rest.</param>
public abstract class GymTraining(string exercise, string pause) : AnimationMixer
{
    /// <summary>Null if the walker trains without a stand-in.</summary>
    [Optional] public Figure? _character;

    public enum State
    {
        Idle,
        Working,
    }

    public State curState { get; private set; }

    public override void Idle()
    {
        anim?.SetFlag(Relaxing, false);
        base.Idle();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        _character?.Object.Active = false;
        anim?.Entered += Show;
    }

    /// <summary>Follows the animator into a state.</summary>
    protected virtual void Show(string state)
    {
        if (state != Rest)
            curState = state == Working ? State.Working : State.Idle;
        _character?.Object.Active = curState == State.Working;
        _character?.Play(state == Rest ? pause : exercise);
    }
}
