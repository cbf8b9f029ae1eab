using Kelvory.Engine.Content;
using Kelvory.Engine.Scene;
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.EraViews;
using Kelvory.Game.Areas.Kinds;
using Kelvory.Game.Areas.Rules;

namespace Kelvory.Game.Tests.Areas.EraViews;

/// <summary>Base of the tests of the real factory on the real map of an era, without walkers.</summary>
public abstract class MapTest : AreaTest
{
    protected static FactoryView View => Factory.It!.view!;

    protected static AreaTraining Camp(int id) => (AreaTraining)Factory.It!.machines[id];

    protected static FactoryView.StationConfig Station(int area, int index) =>
        ((FactoryView.SingleQueueTrainingConfig)View.Get(area)!).stations[index];

    protected static void Build(int area) => TrainingUtil.Unlock(Home, area, free: true);

    protected void Enter(int era = 2)
    {
        Home.EvolutionLv.Value = era;
        var factory = Stage.Add(Templates.Load(Factory.Address).Copy()).Get<Factory>()!;
        factory.Init(Home);
        var view = EraView.Build(era);
        view.Init();
        factory.SetView(view);
        Frames(2);
    }
}
