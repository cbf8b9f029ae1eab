using Kelvory.Engine.Animation;

namespace Kelvory.Game.Areas.Training.Scenes;

/// <summary>A warrior beats a post. The animator plays his blows; the post rocks under each.</summary>
public sealed class SoldierTrainingAnimationIII : AnimationMixer
{
    public Figure _soldier = null!;
    public SceneObject _soldierTarget = null!;

    /// <summary>Shown again at each blow.</summary>
    [Optional] public SceneObject? hitEffect;

    public enum State
    {
        Idle,
        Working,
    }

    public State curState => anim?.State == Working ? State.Working : State.Idle;

    protected override void OnStart() =>
        _soldier.Object.GetOrAdd<SkeletonEventHelper>().AddCustomEventHandler("Atk", Hit);

    private void Hit()
    {
        _soldierTarget.KillTweens(complete: true);
        _soldierTarget.PunchRotation(-16, .45f, vibrato: 9);
        hitEffect?.Active = false;
        hitEffect?.Active = true;
    }
}
