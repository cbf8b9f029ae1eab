using Kelvory.Game.BaseMap;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Areas.Training.Scenes;

/// <summary>Shows one prop for each station of a camp while a walker trains there.</summary>
public sealed class Map_training_ds2 : Component
{
    public MapParam.E_study_pos training_type;
    public List<SceneObject> visible_go = [];

    private float[] visible_time = [];

    protected override void OnCreate()
    {
        visible_time = new float[visible_go.Count];
        visible_go.ForEach(prop => prop.Active = false);
        GameApp.RegisterEvent<Map_training_animator.Event_play_training_animator>(Begin, Life);
    }

    protected override void OnUpdate()
    {
        // The prop stands for the hidden walker: it must last as long as he does, also through a battle.
        if (MapParam.s_pause_person_action)
            return;
        for (int i = 0; i < visible_time.Length; i++)
        {
            visible_time[i] -= Clocks.FrameTime;
            visible_go[i].Active = visible_time[i] > 0;
        }
    }

    private void Begin(Map_training_animator.Event_play_training_animator e)
    {
        if (e.type != training_type)
            return;
        if (e.index < 0 || e.index >= visible_go.Count)
            Log.Error($"设置可显训练动画不存在 {e.index}");
        else
            (visible_go[e.index].Active, visible_time[e.index]) = (true, e.playTime);
    }
}
