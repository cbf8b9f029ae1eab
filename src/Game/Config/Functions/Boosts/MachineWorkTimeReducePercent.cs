/*
 * Changes each listed area's entry in MachineWorktimeReduceRate when applied, and again when
 * disposed.
 */
using Kelvory.Game.Areas;

namespace Kelvory.Game.Config.Functions.Boosts;

/// <summary>The areas work faster.</summary>
public sealed class MachineWorkTimeReducePercent : ChangeAreasFunction<float>
{
    protected override Dictionary<int, float> Rates => FactoryBoost.It.MachineWorktimeReduceRate;
}
