using R3;

namespace Kelvory.Game.Areas.Pipeline;

/// <summary>A numbered person that areas can hand on to each other. Views animate it by its state.</summary>
public sealed class Product : Component
{
    public enum State
    {
        Idle = 0,
        Moving = 1,
        Dash = 2,
        Hurt = 3,
        Jump = 4,
        Jump_SingleLeg = 5,
        Cheer = 6,
        Drink = 7,
        ReadBook = 8,

        /// <summary>Lifts weights.</summary>
        JuZhong = 9,

        /// <summary>Runs on the treadmill.</summary>
        PaoBu = 10,
    }

    public int productId { get; set; }

    public ReactiveProperty<State> state { get; } = new(State.Idle);

    /// <summary>Set when it wants to say <see cref="talkStr"/>; its view clears the flag.</summary>
    public bool triggerTalk { get; set; }

    public string talkStr { get; private set; } = "";

    public float talkDuration { get; private set; }

    public void SetTalk(string talkStr, float duration) =>
        (this.talkStr, talkDuration, triggerTalk) = (talkStr, duration, true);

    /// <summary>Holds a state for this many seconds of work, and then moves on.</summary>
    public void SetState(State state, float duration)
    {
        TimelineTool.Kill(this);
        this.state.Value = state;
        TimelineTool.DelayRun(duration * FactoryBoost.It.GetFactorySpeedRate(), () => this.state.Value = State.Moving)
            .SetId(this);
    }

    public void Dash(float duration) => SetState(State.Dash, duration);

    public void Jump(float duration) => SetState(State.Jump, duration);

    public void Hurt(float duration) => SetState(State.Hurt, duration);
}
