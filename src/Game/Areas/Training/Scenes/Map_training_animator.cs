using Kelvory.Engine.Animation;
using Kelvory.Game.BaseMap;

namespace Kelvory.Game.Areas.Training.Scenes;

/// <summary>Sets a station's animator to work while a walker trains there.</summary>
public sealed class Map_training_animator : StationTimer
{
    [Optional] public Animator? anim;

    protected override void Show(bool training)
    {
        anim?.SetFlag(AnimationMixer.Working, training);
        if (!training)
            return;
        anim?.Speed = 1;
        anim?.SetFlag(AnimationMixer.Relaxing, false);
    }

    /// <summary>A walker begins to train.</summary>
    /// <param name="type">The camp.</param>
    /// <param name="index">The station's index in it.</param>
    /// <param name="playTime">For how many seconds.</param>
    public readonly record struct Event_play_training_animator(MapParam.E_study_pos type, int index, float playTime);
}
