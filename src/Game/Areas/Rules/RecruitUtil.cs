using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using static Kelvory.Game.Areas.ProductLine.MachineAreaID;

namespace Kelvory.Game.Areas.Rules;

/// <summary>The values of the recruitment office.</summary>
public static class RecruitUtil
{
    /// <summary>What one recruit pays.</summary>
    public static double GetIncomeOnce(FactoryData factory, bool calc_boost) =>
        TrainingUtil.GetIncomeOnce(factory, 征兵处, calc_boost);

    public static double GetIncome_PerMin(FactoryData factory, bool calc_boost)
    {
        int desks = factory.MachineDatas[征兵处].slots.Count;
        return IncomeUtil.PerMinute(征兵处, GetIncomeOnce(factory, calc_boost), desks, Speed(factory))
            * Const.GetDoubleFromParamater("每分钟收益系数_招募处", 1);
    }

    /// <summary>How many people arrive in a minute.</summary>
    public static float ComingSpeed(FactoryData factory) => ComingSpeed(factory.FactoryLevel.Value);

    /// <inheritdoc cref="ComingSpeed(FactoryData)"/>
    public static float ComingSpeed(int factoryLv) =>
        AreaRows.Recruit(factoryLv) is { SpawnSpeed: > 0 } row ? row.SpawnCount * 60 / row.SpawnSpeed : 0;

    /// <summary>Seconds at a desk.</summary>
    public static float Speed(FactoryData factory) => AreaRows.Recruit(factory.FactoryLevel.Value).Speed;

    /// <summary>How many people the map may hold: what the speed level means for this one area.</summary>
    public static int FactoryMaxPersonNums() =>
        (int)(AreaRows.Level(征兵处, SaveMgr.It.mainFactory.MachineDatas[征兵处].speedLevel)?.Speed ?? 0);
}
