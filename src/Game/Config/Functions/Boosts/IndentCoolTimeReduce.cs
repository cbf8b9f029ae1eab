using Kelvory.Game.Areas;

namespace Kelvory.Game.Config.Functions.Boosts;

/// <summary>Shortens the cool-down of orders by this many seconds.</summary>
public sealed class IndentCoolTimeReduce : ChangeValueFunction
{
    protected override double target
    {
        get => FactoryBoost.It.IndentCoolingTimeReduce;
        set => FactoryBoost.It.IndentCoolingTimeReduce = (float)value;
    }
}
