using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;
using static Kelvory.Game.Areas.ProductLine.MachineAreaID;

namespace Kelvory.Game.Areas.Rules;

/// <summary>The values of the veterans' office, which grows with the home level alone.</summary>
public static class VeteranUtil
{
    private static VeteranBuildingData Row => AreaRows.Veteran(SaveMgr.It.mainFactory.FactoryLevel.Value);

    /// <summary>What one retiring soldier pays.</summary>
    public static double GetIncome(bool calc_boost) =>
        IncomeUtil.Boosted(AreaRows.Coins(Row.VeteranIncome), 退伍, calc_boost);

    public static double GetIncome_PerMin(bool calc_boost) =>
        IncomeUtil.PerMinute(退伍, GetIncome(calc_boost), 1, Row.VeteranTime)
        * Const.GetDoubleFromParamater("每分钟收益系数_退伍处", 1);
}
