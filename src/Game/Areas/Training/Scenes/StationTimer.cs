/*
 * Counts down one station's training time, set by the training event for its camp and index, and
 * calls Show when training begins and when the time runs out.
 */
using Kelvory.Game.BaseMap;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Areas.Training.Scenes;

/// <summary>Tracks whether a walker trains at one station of a camp. It pauses when the walkers do.</summary>
public abstract class StationTimer : Component
{
    public MapParam.E_study_pos training_type;
    public int training_index;

    private float _playTime;

    protected abstract void Show(bool training);

    /// <summary>
    /// A subclass that overrides this must call it, or it receives no training events.
    /// </summary>
    protected override void OnCreate() =>
        GameApp.RegisterEvent<Map_training_animator.Event_play_training_animator>(Begin, Life);

    protected override void OnUpdate()
    {
        if (_playTime <= 0 || MapParam.s_pause_person_action)
            return;
        _playTime -= Clocks.FrameTime;
        if (_playTime <= 0)
            Show(false);
    }

    private void Begin(Map_training_animator.Event_play_training_animator e)
    {
        if (e.type != training_type || e.index != training_index)
            return;
        // A new event replaces the time left; it does not add to it.
        _playTime = e.playTime;
        Show(_playTime > 0);
    }
}
