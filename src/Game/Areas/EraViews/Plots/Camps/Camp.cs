using Kelvory.Engine.Animation;
using Kelvory.Game.Areas.EraViews.Props;
using Kelvory.Game.Areas.Kinds;
using Kelvory.Game.Areas.Training.Scenes;
using Kelvory.Game.Areas.Views;
using Kelvory.Game.BaseMap;
using Kelvory.Game.Shell.Culling;

namespace Kelvory.Game.Areas.EraViews.Plots.Camps;

/// <summary>A yard with one queue and a piece of gear at each training place.</summary>
internal class Camp<TConfig> : Plot<TConfig>
    where TConfig : FactoryView.SingleQueueTrainingConfig, new()
{
    /// <summary>The offset from a station's gear to its trainee.</summary>
    protected Vector2 Trainee => EraLayouts.Place(Plan.Trainee);

    /// <summary>Builds the part of a station that runs only near the camera.</summary>
    protected static SceneObject Staged(SceneObject station)
    {
        var scene = station.Mark("scene");
        scene.Active = false;
        station.Add(new ViewBinding { ViewPrefab = scene });
        return scene;
    }

    /// <summary>Gives a scene an animator that works while a walker trains at the station.</summary>
    protected static Animator Animate(
        SceneObject station, SceneObject scene, MapParam.E_study_pos camp, int index, AnimatorState working)
    {
        working.When = AnimationMixer.Working;
        var resting = new AnimatorState
        {
            Name = AnimationMixer.Rest,
            When = AnimationMixer.Relaxing,
            Shows = working.Shows,
        };
        var animator = scene.With(new Animator { States = [resting, working, new() { Name = "Idle" }] });
        station.Add(new Map_training_animator { training_type = camp, training_index = index, anim = animator });
        station.Add(new AnimMachineView { anim = animator });
        return animator;
    }

    /// <summary>Creates a hidden hit effect.</summary>
    protected static SceneObject HitEffect(SceneObject scene, string name, Vector2 at)
    {
        var effect = FactoryEffectManager.NewEffect(name, scene);
        (effect.LocalPosition, effect.LocalScale) = (at, new Vector2(.36f));
        return effect;
    }

    protected sealed override void Furnish(TConfig config)
    {
        config.queuePoint = Root.Mark("queuePoint", Required(Plan.Queues, "queues")[0]);
        config.instructorStandPoint = Root.Mark("instructorStandPoint", Required(Plan.Manager, "manager")[0]);
        Effect(AreaTraining.SlotEffect);
        Effect(AreaTraining.SpeedEffect).Get<Figure>()!.Loops = true;
        foreach (var (i, place) in Required(Plan.Stations, "stations").Index())
        {
            var station = Model.Mark($"station{i}", place);
            Equip(station, i);
            config.stations.Add(new() { model = station, standPoint = Root.Mark("standPoint", place + Trainee) });
        }

        Finish(config);
    }

    protected virtual void Equip(SceneObject station, int index)
    {
        foreach (string gear in Plan.GearAt(index))
            station.Thing(gear);
    }

    /// <summary>Adds what belongs to no single station.</summary>
    protected virtual void Finish(TConfig config) => Model.Things(Plan.Props);

    /// <summary>The name of one piece of a station's gear.</summary>
    protected string Gear(int station, int piece = 0) => Plan.GearAt(station).ElementAtOrDefault(piece)
        ?? throw Lacks("gear");

    /// <summary>Creates the hidden figure that replaces a walker while he trains.</summary>
    protected Figure Double(SceneObject scene, string figure)
    {
        var soldier = scene.Figure(figure, Trainee, Era);
        soldier.Object.Active = false;
        return soldier;
    }
}
