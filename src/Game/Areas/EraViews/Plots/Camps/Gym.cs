/*
 * Equips each station with its gear and a scene that is staged near the camera. The type of the
 * gear object picks the training: a Figure becomes the machine of a WalkingTraining, and anything
 * else gets WeightLifting.
 */
using Kelvory.Engine.Animation;
using Kelvory.Game.Areas.EraViews.Props;
using Kelvory.Game.Areas.Training.Scenes;
using Kelvory.Game.BaseMap;

namespace Kelvory.Game.Areas.EraViews.Plots.Camps;

/// <summary>Treadmills and weights, which the walkers use themselves, without a stand-in.</summary>
internal sealed class Gym : Camp<FactoryView.SingleQueueTrainingConfig>
{
    protected override void Equip(SceneObject station, int index)
    {
        var gear = station.Thing(Gear(index));
        var scene = Staged(station);
        var animator = Animate(station, scene, MapParam.E_study_pos.盾兵4, index, new() { Name = "Working" });
        scene.Add(gear is Figure treadmill
            ? new WalkingTraining { anim = animator, _machine = treadmill }
            : new WeightLifting { anim = animator });
    }
}
