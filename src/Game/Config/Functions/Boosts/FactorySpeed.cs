/*
 * Points the base class at TimeRatio; the total is summed as double and narrowed only when stored.
 */
using Kelvory.Game.Areas;

namespace Kelvory.Game.Config.Functions.Boosts;

/// <summary>All areas work faster.</summary>
public sealed class FactorySpeed : ChangeValueFunction
{
    protected override double target
    {
        get => FactoryBoost.It.TimeRatio.Value;
        set => FactoryBoost.It.TimeRatio.Value = (float)value;
    }
}
