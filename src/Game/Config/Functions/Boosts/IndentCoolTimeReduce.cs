using Kelvory.Game.Areas;

namespace Kelvory.Game.Config.Functions.Boosts;

/// <summary>Expeditions come home sooner, by so many seconds.</summary>
public sealed class IndentCoolTimeReduce : ChangeValueFunction
{
    protected override double target
    {
        get => FactoryBoost.It.IndentCoolingTimeReduce;
        set => FactoryBoost.It.IndentCoolingTimeReduce = (float)value;
    }
}
