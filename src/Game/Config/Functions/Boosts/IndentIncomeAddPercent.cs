/*
 * Points the base class at IndentIncomeIncrease, so several applied bonuses add up instead of
 * multiplying each other.
 */
using Kelvory.Game.Areas;

namespace Kelvory.Game.Config.Functions.Boosts;

/// <summary>Orders pay more coins.</summary>
public sealed class IndentIncomeAddPercent : ChangeValueFunction
{
    protected override double target
    {
        get => FactoryBoost.It.IndentIncomeIncrease;
        set => FactoryBoost.It.IndentIncomeIncrease = (float)value;
    }
}
