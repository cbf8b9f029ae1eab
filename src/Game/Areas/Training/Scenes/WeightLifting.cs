using Kelvory.Engine.Animation;

namespace Kelvory.Game.Areas.Training.Scenes;

/// <summary>A place to lift weights.</summary>
public sealed class WeightLifting : AnimationMixer
{
    /// <summary>None where the walker lifts in person.</summary>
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

    private void Show(string state)
    {
        bool rests = state == "rest";
        if (!rests)
            curState = state == Working ? State.Working : State.Idle;
        _character?.Object.Active = curState == State.Working;
        _character?.Play(rests ? "Rest" : "JuZhong");
    }
}
