using Kelvory.Engine.Animation;
using Kelvory.Game.Areas.EraViews.Props;
using Kelvory.Game.Areas.Training.Scenes;
using Kelvory.Game.BaseMap;

namespace Kelvory.Game.Areas.EraViews.Plots.Camps;

/// <summary>Shield bearers push blocks. The scene moves the gear itself, so it also runs off-screen.</summary>
internal sealed class BlockYard : Camp<FactoryView.SingleQueueTrainingConfig>
{
    protected override void Equip(SceneObject station, int index)
    {
        var scene = station.Mark("scene");
        // A walker's work ring finds this object by its name.
        var group = scene.Mark("训练动画组");
        var block = group.Figure(Gear(index), Vector2.Zero);
        var soldier = Double(group, "camp_ds");
        var working = new AnimatorState
        {
            Name = "Working",
            Shows = soldier.Object,
            Length = DunTrainingGroundAnimation.CanScaleDuration + DunTrainingGroundAnimation.CantScaleDuration,
            Cues = DunTrainingGroundAnimation.Cycle,
        };
        scene.Add(new DunTrainingGroundAnimation
        {
            anim = Animate(station, scene, MapParam.E_study_pos.盾兵1, index, working),
            group = group,
            _soldier = soldier,
            _soldierRest = Double(group, "camp_ds"),
            _soldierTarget = block,
        });
    }
}
