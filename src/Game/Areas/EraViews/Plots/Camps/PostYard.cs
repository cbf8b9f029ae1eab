/*
 * Equips each station with a post or dummy and a hidden warrior who beats it. The camp kind comes
 * from the constructor and is passed on to the animator, so one class can serve more than one
 * yard.
 */
using Kelvory.Game.Areas.EraViews.Props;
using Kelvory.Game.Areas.Training.Scenes;
using Kelvory.Game.BaseMap;

namespace Kelvory.Game.Areas.EraViews.Plots.Camps;

/// <summary>Warriors beat dummies or posts.</summary>
internal sealed class PostYard(MapParam.E_study_pos camp) : Camp<FactoryView.SingleQueueTrainingConfig>
{
    protected override void Equip(SceneObject station, int index)
    {
        var post = station.Thing(Gear(index));
        var scene = Staged(station);
        var soldier = Double(scene, "camp_zs");
        var animator = Animate(
            station, scene, camp, index, new() { Name = "Working", Animation = "Attack", Shows = soldier.Object });
        // Animate sets no figure, but the working state names the animation "Attack", so the
        // animator is given the soldier here.
        animator.Figure = soldier;
        scene.Add(new SoldierTrainingAnimationIII
        {
            anim = animator,
            _soldier = soldier,
            _soldierTarget = post.Object,
            hitEffect = HitEffect(scene, "攻击特效", new Vector2(-.05f, .6f)),
        });
    }
}
