/*
 * Sets up a yard where shooters at the stations face dummies on a path. Equip gives each station
 * its gear and a hidden shooter with his bullet, and Finish adds the anchors for the dummies and
 * one hidden dummy as their prefab.
 */
using Kelvory.Game.Areas.EraViews.Props;
using Kelvory.Game.Areas.Figures;
using Kelvory.Game.Areas.Training.Battles;

namespace Kelvory.Game.Areas.EraViews.Plots.Camps;

/// <summary>Shooters hold a palisade against dummies that come walking.</summary>
internal sealed class Palisade : Camp<FactoryView.ShooterTrainingConfig2>
{
    /// <summary>High enough that some dummies reach the palisade even when it is fully manned.</summary>
    private const int DummyLife = 8;

    protected override void Equip(SceneObject station, int index)
    {
        base.Equip(station, index);
        var scene = station.Mark("shooter");
        scene.Active = false;
        scene.Add(new ShooterAttackAnimation
        {
            attackr = scene.Figure("camp_ss", Trainee, Era),
            Bullet = station.Bullet(Era, seconds: .25f),
        });
    }

    /// <summary>
    /// Replaces the base method without calling it, so the plan's props are not placed in this
    /// yard. Both names must have places in the layout, or Points throws.
    /// </summary>
    protected override void Finish(FactoryView.ShooterTrainingConfig2 config)
    {
        config.enemy_move_paths = Points("enemy_move_paths");
        config.enemy_attack_points = Points("enemy_attack_points");
        var figure = Root.Figure("gear_dummy", Vector2.Zero);
        figure.Object.Active = false;
        figure.Object.Add(new SkeletonAutoDirection { skeleton = figure });
        config.enemyPrefab = figure.Object.With(new TrainingBattleRole { anim = figure, hp = DummyLife });
    }
}
