/*
 * Changes each listed area's entry in MachineAreaIncomeAddRate, then reports once, after the last
 * area is written.
 */
using Kelvory.Game.Areas;

namespace Kelvory.Game.Config.Functions.Boosts;

/// <summary>The areas earn more.</summary>
public sealed class MachineIncomeAddPercent : ChangeAreasFunction<double>
{
    protected override Dictionary<int, double> Rates => FactoryBoost.It.MachineAreaIncomeAddRate;

    protected override void OnChanged() => FactoryBoost.It.ReportAreaIncomeChanged();
}
