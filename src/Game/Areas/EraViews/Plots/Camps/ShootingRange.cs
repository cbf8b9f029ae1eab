/*
 * Equips each station with a target, a hidden shooter and a bullet set to fly from him to it. The
 * target hangs on the station itself, while the shooter, bullet and hit effect sit in the staged
 * scene, where TrainingGroundAnimation ties them together.
 */
using Kelvory.Engine.Animation;
using Kelvory.Game.Areas.EraViews.Props;
using Kelvory.Game.Areas.Training.Scenes;
using Kelvory.Game.BaseMap;

namespace Kelvory.Game.Areas.EraViews.Plots.Camps;

/// <summary>Shooters aim at targets.</summary>
internal sealed class ShootingRange : Camp<FactoryView.SingleQueueTrainingConfig>
{
    protected override void Equip(SceneObject station, int index)
    {
        var target = station.Figure(Gear(index), Vector2.Zero);
        // At its own size it would hide the shooter behind it.
        target.Object.LocalScale = new Vector2(.75f);
        var scene = Staged(station);
        var soldier = Double(scene, "camp_ss");
        var bullet = scene.Bullet(Era, seconds: .12f);
        (bullet._from, bullet._to, bullet.offset) = (soldier.Object, target.Object, new Vector2(0, .5f));
        // Animate copies Shows into the resting state too, so the shooter is also shown between
        // exercises; its Idle state shows nothing.
        var working = new AnimatorState { Name = "working", Shows = soldier.Object };
        scene.Add(new TrainingGroundAnimation
        {
            anim = Animate(station, scene, MapParam.E_study_pos.射手1, index, working),
            _soldier = soldier,
            _soldierTarget = target,
            Bullet = bullet,
            _effect_Attack = HitEffect(scene, "攻击特效", new Vector2(0, .55f)),
            _waitTime = .6f,
        });
    }
}
