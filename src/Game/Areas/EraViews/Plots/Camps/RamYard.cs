/*
 * Equips each station with a frame and a log, and with a staged scene that holds the trainee and
 * his hit effect. Equip collects the trainee objects, and Finish hands them to one component for
 * the whole yard, so it relies on the base class equipping the stations first.
 */
using Kelvory.Game.Areas.EraViews.Props;
using Kelvory.Game.Areas.Training.Scenes;
using Kelvory.Game.BaseMap;

namespace Kelvory.Game.Areas.EraViews.Plots.Camps;

/// <summary>Shield bearers stand against swinging logs.</summary>
internal sealed class RamYard : Camp<FactoryView.KnightTrainingConfig2>
{
    private readonly List<SceneObject> props = [];

    protected override void Equip(SceneObject station, int index)
    {
        var frame = station.Mark("ram");
        frame.Add<SortingGroup>();
        frame.Picture(Gear(index));
        // The log is the second piece of gear; a station that lists just one makes Gear throw.
        var log = frame.Picture(Gear(index, piece: 1)).Object;
        var prop = Staged(station).Mark("training");
        prop.Add(new RamTraining
        {
            trainee = prop.Figure("camp_ds", Trainee, Era),
            log = log,
            hitEffect = HitEffect(prop, "撞击", new Vector2(-.55f, .65f)),
        });
        props.Add(prop);
    }

    protected override void Finish(FactoryView.KnightTrainingConfig2 config)
    {
        base.Finish(config);
        Model.Add(new Map_training_ds2 { training_type = MapParam.E_study_pos.盾兵2, visible_go = props });
    }
}
