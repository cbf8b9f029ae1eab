using Kelvory.Engine.Animation;

namespace Kelvory.Game.Areas.Training.Scenes;

/// <summary>A treadmill, which runs while somebody trains on it.</summary>
public sealed class WalkingTraining : AnimationMixer
{
    /// <summary>None where the walker runs on it in person.</summary>
    [Optional] public Figure? _character;

    public Figure _machine = null!;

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

    private void Show(string state)
    {
        bool rests = state == "rest";
        if (!rests)
            curState = state == Working ? State.Working : State.Idle;
        _character?.Object.Active = curState == State.Working;
        _character?.Play(rests ? "Idle_noAemed" : "PaoBu");
        _machine.Play(state == Working ? Working : "Idle");
    }
}
