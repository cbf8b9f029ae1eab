/*
 * Puts a real Factory on the stage and gives the tests short ways to its areas. EnterFactory
 * initialises the factory from the Home records, then hands it a prepared view, either the
 * caller's or a tiny one built here. Tests may change the records before that call, to set the
 * starting state, or after it, to see the factory react.
 */
using Kelvory.Engine.Content;
using Kelvory.Engine.Input;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Text;
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Kinds;
using Kelvory.Game.Areas.Rules;

namespace Kelvory.Game.Tests.Areas;

/// <summary>Base of the tests of the real factory on a tiny map: the offices, the barracks and a few camps.</summary>
public abstract class FactoryTest : AreaTest
{
    /// <summary>
    /// Usable only while a factory is on the stage, that is, after EnterFactory and until the
    /// factory is destroyed.
    /// </summary>
    protected static Factory Root => Factory.It!;

    protected static T Area<T>(int id)
        where T : Area => (T)Root.machines[id];

    protected static AreaTraining Camp(int id) => Area<AreaTraining>(id);

    /// <summary>
    /// A free unlock is finished at once, whereas a paid one leaves a site until its time has come.
    /// The areas are unlocked in the order given.
    /// </summary>
    protected static void Build(params int[] areas) =>
        Array.ForEach(areas, area => TrainingUtil.Unlock(Home, area, free: true));

    /// <summary>
    /// The view must be complete and initialised before SetView. The two frames at the end let the
    /// areas take on their looks before the test reads them.
    /// </summary>
    protected void EnterFactory(FactoryView? view = null)
    {
        var factory = Stage.Add(Templates.Load(Factory.Address).Copy()).Get<Factory>()!;
        factory.Init(Home);
        view ??= TinyMap();
        view.Init();
        factory.SetView(view);
        Frames(2);
    }

    private static FactoryView TinyMap()
    {
        var view = Stage.Add(new SceneObject("view")).Add<FactoryView>();
        var counter = new SceneObject("counter").Add<Label>();
        Place(view, 1, new FactoryView.RecruitConfig { worldCountT = counter, stations = [new(), new(), new()] });
        Place(view, 11, new FactoryView.DistributeConfig());
        Place(view, 101, new FactoryView.BarrackConfig());
        Place(view, 191, new FactoryView.AreaVeteranConfig());
        Place(view, 201, new FactoryView.AreaLandmarkConfig());
        // Each camp gets a site, four gears and a speed effect. The effect is found by its name
        // under the root, so it must keep the constant as its name.
        foreach (int camp in (int[])[21, 22, 23, 151])
        {
            var config = Place(view, camp, new FactoryView.SingleQueueTrainingConfig());
            config.canUnlockShow = new SceneObject("site", config.root);
            for (int i = 0; i < 4; i++)
                config.stations.Add(new() { model = new SceneObject("gear", config.root) });
            _ = new SceneObject(AreaTraining.SpeedEffect, config.root);
        }

        return view;
    }

    /// <summary>
    /// Gives the area a root, a model and a tap shape and enters it under its id. The returned
    /// object is the one in the view, so parts added by the caller afterwards count too.
    /// </summary>
    private static T Place<T>(FactoryView view, int id, T config)
        where T : FactoryView.AreaConfig
    {
        config.root = new SceneObject($"area{id}", view.Object);
        config.model = new SceneObject("model", config.root);
        config.click = config.root.Add<TapShape>();
        view.areaConfigs[id] = config;
        return config;
    }
}
