using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Managers.Statues;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop.Vip;

namespace Kelvory.Game.Home.Overview;

/// <summary>Where the income of the base comes from. Sums are coins a minute, before all other boosts.</summary>
public static class IncomeSources
{
    public static double Plain => IncomeUtil.GetAllMachineIncome_PerMin(Base, calc_boost: false);

    public static double Total => IncomeUtil.GetAllMachineIncome_PerMin(Base, calc_boost: true);

    /// <summary>By how much all boosts together multiply the income.</summary>
    public static double Factor => Plain is > 0 and var plain ? Total / plain : 1;

    public static double Managers => AreaBoosts(managed: true);

    /// <summary>The landmark's levels, and the boosts of areas that do not come from a hero.</summary>
    public static double Landmark => AreaBoosts(managed: false) + FactoryBoost.It.GetLandmarkTotalAddIncome();

    /// <summary>The bonus that the statue adds, as a fraction.</summary>
    public static double Statue => GameApp.GetSystem<InstructorBlessSystem>().GetInstructorPropertyAppend(1);

    public static double AdvertFactor => FactoryBoost.It.ADIncomeRate.Value + 1;

    public static double EraFactor => FactoryBoost.It.EvolutionIncomeRate.Value;

    public static bool IsVip => GameApp.GetSystem<VIPSystem>().IsVip();

    public static double VipFactor => IsVip ? GameApp.GetSystem<VIPSystem>().VipIncomeRadio : 1;

    private static FactoryData Base => SaveMgr.It.mainFactory;

    /// <summary>Such as "1.20K/min".</summary>
    public static string PerMinute(double coins) => NumberSuffix.GetDoubleString(coins) + LanguageConfig.Get("每分钟");

    public static string Percent(double share) => $"{share * 100:0.#}%";

    private static double AreaBoosts(bool managed) => FactoryBoost.It.MachineAreaIncomeAddRate
        .Where(boost => boost.Value > 0 && Base.RankOf(boost.Key) > 0
            && Base.managerPlanDatas.Value.Exists(plan => plan.areaId == boost.Key) == managed)
        .Sum(static boost => boost.Value * IncomeUtil.GetMachineIncome_PerMin(Base, boost.Key, calc_boost: false));
}
