using Kelvory.Game.Activities.Landmarks;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Managers.Statues;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Effects;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop.Vip;
using R3;

namespace Kelvory.Game.Areas;

/// <summary>
/// Holds everything that makes the base earn more, work faster or upgrade for less; the base reads its multipliers from
/// here. Bonuses are fractions: 0.1 is ten per cent.
/// </summary>
public sealed class FactoryBoost : SingleTon<FactoryBoost>
{
    /// <summary>Reductions never make work or an upgrade take less than this fraction of its time.</summary>
    private const float LeastTimeRate = .1f;

    /// <summary>The era's factor on all income; 0 until the base is first entered.</summary>
    public ReactiveProperty<double> EvolutionIncomeRate { get; } = new(0);

    /// <summary>A bonus added to all income.</summary>
    public ReactiveProperty<double> FactoryIncomeRate { get; } = new(0);

    /// <summary>A bonus added while the double income of adverts runs.</summary>
    public ReactiveProperty<float> ADIncomeRate { get; } = new(0);

    /// <summary>The income added by a random bonus.</summary>
    public ReactiveProperty<float> AD_randomReward_IncomeRate { get; } = new(0);

    /// <summary>The fraction of the work time that a random bonus saves.</summary>
    public ReactiveProperty<float> AD_randomReward_TrainTimeRate { get; } = new(0);

    /// <summary>All work times are divided by this.</summary>
    public ReactiveProperty<float> TimeRatio { get; } = new(1);

    // Bonuses by area id; a missing entry is 0.
    public readonly Dictionary<int, double> MachineAreaIncomeAddRate = [];
    public readonly Dictionary<int, float> MachineWorktimeReduceRate = [];
    public readonly Dictionary<int, float> MachineSpendReduceRate = [];
    public readonly Dictionary<int, float> MachineUpgradeTimeReduceRate = [];

    // Bonuses added to what orders pay, and the seconds taken off their expeditions.
    public float IndentIncomeIncrease;
    public float IndentInstructorRankCoinIncrease;
    public float IndentCoolingTimeReduce;

    /// <summary>An entry of <see cref="MachineAreaIncomeAddRate"/> changed: the income shown is out of date.</summary>
    public event Action? AreaIncomeChanged;

    /// <summary>The factor on everything that an area earns.</summary>
    public double GetIncomeRate(int machineID)
    {
        double rate = 1 + MachineAreaIncomeAddRate.GetValueOrDefault(machineID);
        rate *= GameApp.GetSystem<LandmarkSystem>().GetIncomeRate(machineID) + 1;
        rate *= 1 + FactoryIncomeRate.Value;
        rate *= 1 + ADIncomeRate.Value + AD_randomReward_IncomeRate.Value;
        var vip = GameApp.GetSystem<VIPSystem>();
        if (vip.IsVip())
            rate *= Math.Max(1, vip.VipIncomeRadio);
        rate *= EvolutionIncomeRate.Value;
        return rate * (GameApp.GetSystem<InstructorBlessSystem>().GetInstructorPropertyAppend(1) + 1);
    }

    /// <summary>The factor on an area's work time: below 1 is faster.</summary>
    public float GetSpeedRate(int machineID) =>
        Math.Max(LeastTimeRate, (1 - MachineWorktimeReduceRate.GetValueOrDefault(machineID)) * GetFactorySpeedRate());

    /// <summary>The part of <see cref="GetSpeedRate"/> that all areas share.</summary>
    public float GetFactorySpeedRate() =>
        Math.Max(LeastTimeRate, (1 - AD_randomReward_TrainTimeRate.Value) / Math.Max(LeastTimeRate, TimeRatio.Value));

    /// <summary>The factor on the price of a rank. Reductions that would make it free are ignored.</summary>
    public float GetUpgradeSpendRate(int machineID)
    {
        float rate = 1 - MachineSpendReduceRate.GetValueOrDefault(machineID);
        if (rate > 0)
            return rate;
        Log.Error($"The price reductions of area {machineID} add up to the whole price; none is given");
        return 1;
    }

    /// <summary>The factor on the time that a rank takes.</summary>
    public float GetUpgradeTimeRate(int machineID)
    {
        float rate = 1 - MachineUpgradeTimeReduceRate.GetValueOrDefault(machineID)
            - GameApp.GetSystem<EffectSystem>().GetTechEffect(EffectSystem.E_tech_effect.case_upRankTime_percent);
        if (rate > 0)
            return rate;
        Log.Error("【警告】升级rank时间减少到0了，触发保底0.1");
        return LeastTimeRate;
    }

    /// <summary>
    /// The coins a minute that the landmark adds to the camps of tiers 1 to 3, before all other boosts.
    /// </summary>
    public double GetLandmarkTotalAddIncome() => TrainingUtil.AllTrainingIDs
        .Where(id => id < ProductLine.MachineAreaID.图书馆)
        .Sum(id => IncomeUtil.GetMachineIncome_PerMin(SaveMgr.It.mainFactory, id, calc_boost: false)
            * GameApp.GetSystem<LandmarkSystem>().GetIncomeRate(id));

    internal void ReportAreaIncomeChanged() => Failures.Raise(AreaIncomeChanged);
}
