using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using static Kelvory.Game.Areas.ProductLine.MachineAreaID;

namespace Kelvory.Game.Areas.Rules;

/// <summary>The values of the distribution office, which grows with the home level alone.</summary>
public static class DistributeUtil
{
    /// <summary>What one person pays.</summary>
    public static double GetIncomeOnce(FactoryData factory, bool calc_boost) =>
        IncomeUtil.Boosted(AreaRows.Coins(AreaRows.Distribute(factory.FactoryLevel.Value).Income), 分配处, calc_boost);

    public static double GetIncome_PerMin(FactoryData factory, bool calc_boost)
    {
        var row = AreaRows.Distribute(factory.FactoryLevel.Value);
        return IncomeUtil.PerMinute(分配处, GetIncomeOnce(factory, calc_boost), row.GatherStorageCount, row.Speed)
            * Const.GetDoubleFromParamater("每分钟收益系数_分配处");
    }
}
