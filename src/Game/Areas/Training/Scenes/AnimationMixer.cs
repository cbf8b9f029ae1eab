using Kelvory.Engine.Animation;

namespace Kelvory.Game.Areas.Training.Scenes;

/// <summary>The staged scene of a station. It follows an animator, whose flags are set from several places.</summary>
public abstract class AnimationMixer : Component
{
    public const string Working = "Working";
    public const string Relaxing = "Relaxing";

    /// <summary>The animator's state while <see cref="Relaxing"/> is set.</summary>
    public const string Rest = "rest";

    /// <summary>The animator; by default the one on its own object.</summary>
    [Optional] public Animator? anim;

    /// <summary>Tells it how long one training takes.</summary>
    public virtual void SetDuration(float duration)
    {
    }

    public virtual void Idle() => anim?.SetFlag(Working, false);

    public virtual void Work()
    {
        anim?.SetFlag(Working, true);
        anim?.SetFlag(Relaxing, false);
    }

    public virtual void Pause() => anim?.SetFlag(Relaxing, true);

    protected override void OnCreate() => anim ??= Object.Get<Animator>();
}
