using Kelvory.Game.Areas;

namespace Kelvory.Game.Config.Functions.Boosts;

/// <summary>The areas' ranks are built sooner.</summary>
public sealed class MachineUpgradeTimeReduce : ChangeAreasFunction<float>
{
    protected override Dictionary<int, float> Rates => FactoryBoost.It.MachineUpgradeTimeReduceRate;
}
