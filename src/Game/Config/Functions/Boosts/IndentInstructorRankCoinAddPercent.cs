/*
 * Points the base class at IndentInstructorRankCoinIncrease; disposing one function leaves the
 * bonuses of the others in the total.
 */
using Kelvory.Game.Areas;

namespace Kelvory.Game.Config.Functions.Boosts;

/// <summary>Orders pay more rank coins.</summary>
public sealed class IndentInstructorRankCoinAddPercent : ChangeValueFunction
{
    protected override double target
    {
        get => FactoryBoost.It.IndentInstructorRankCoinIncrease;
        set => FactoryBoost.It.IndentInstructorRankCoinIncrease = (float)value;
    }
}
