/*
 * Points the base class at FactoryIncomeRate, which Apply and TakeBack overwrite with the newly
 * summed total.
 */
using Kelvory.Game.Areas;

namespace Kelvory.Game.Config.Functions.Boosts;

/// <summary>All areas earn more.</summary>
public sealed class FactoryIncome : ChangeValueFunction
{
    protected override double target
    {
        get => FactoryBoost.It.FactoryIncomeRate.Value;
        set => FactoryBoost.It.FactoryIncomeRate.Value = value;
    }
}
