using Kelvory.Engine.Animation;

namespace Kelvory.Game.Areas.Training.Scenes;

/// <summary>A treadmill, which runs while somebody trains on it.</summary>
public sealed class WalkingTraining() : GymTraining(exercise: "PaoBu", pause: "Idle_noAemed")
{
    public Figure _machine = null!;

    protected override void Show(string state)
    {
        base.Show(state);
        _machine.Play(state == Working ? "Working" : "Idle");
    }
}
