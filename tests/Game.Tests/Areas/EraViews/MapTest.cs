using Kelvory.Game.Areas;
using Kelvory.Game.Areas.EraViews;

namespace Kelvory.Game.Tests.Areas.EraViews;

/// <summary>Base of the tests of the real factory on the real map of an era, without walkers.</summary>
public abstract class MapTest : FactoryTest
{
    protected static FactoryView View => Root.view!;

    protected static FactoryView.StationConfig Station(int area, int index) =>
        ((FactoryView.SingleQueueTrainingConfig)View.Get(area)!).stations[index];

    protected void Enter(int era = 2)
    {
        Home.EvolutionLv.Value = era;
        EnterFactory(EraView.Build(era));
    }
}
