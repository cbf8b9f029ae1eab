/*
 * Changes each listed area's entry in MachineSpendReduceRate; an area without an entry starts from
 * 0.
 */
using Kelvory.Game.Areas;

namespace Kelvory.Game.Config.Functions.Boosts;

/// <summary>The areas' ranks cost less.</summary>
public sealed class MachineUpgradeSpendReduce : ChangeAreasFunction<float>
{
    protected override Dictionary<int, float> Rates => FactoryBoost.It.MachineSpendReduceRate;
}
