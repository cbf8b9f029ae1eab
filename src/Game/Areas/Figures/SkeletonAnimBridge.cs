using Kelvory.Engine.Animation;
using Kelvory.Game.Home;

namespace Kelvory.Game.Areas.Figures;

/// <summary>Plays animation keys on a figure in the era's skin. Animations that the figure lacks are ignored.</summary>
public sealed class SkeletonAnimBridge : Component, IAnimBridge
{
    /// <summary>The first figure on or below its object, unless given.</summary>
    [Optional] public Figure? skeleton;

    public void Play(string key, bool loop)
    {
        if (skeleton == null)
            return;
        string name = key switch
        {
            "Stand" or "Idle" => skeleton.Unarmed("Idle", "Idle_noArmed"),
            "Move" or "MoveForward" or "MoveBack" or "Walk" => skeleton.Unarmed("Walk", "Walk_noArmed"),
            "Fire" => "Attack",
            "Hurt" => "Hited",
            _ => key,
        };
        if (skeleton.HasAnimation(name))
            skeleton.Play(name, loop);
    }

    public void SetPlaySpeed(float speed) => skeleton?.Speed = speed;

    protected override void OnCreate()
    {
        skeleton ??= Object.GetBelow<Figure>();
        skeleton?.WearEra(UIUtility.GetAge());
    }
}
