using R3;

namespace Kelvory.Game.Areas;

/// <summary>
/// Whatever makes the factory earn more, work faster or upgrade for less is written here, and the factory reads its
/// multipliers from here. Shares are fractions: 0.1 is ten per cent.
/// </summary>
public sealed class FactoryBoost : SingleTon<FactoryBoost>
{
    /// <summary>A share added to all income.</summary>
    public ReactiveProperty<double> FactoryIncomeRate { get; } = new(0);

    /// <summary>A share added while the double income of adverts runs.</summary>
    public ReactiveProperty<float> ADIncomeRate { get; } = new(0);

    /// <summary>A share added by a random bonus.</summary>
    public ReactiveProperty<float> AD_randomReward_IncomeRate { get; } = new(0);

    /// <summary>The share of the work time that a random bonus saves.</summary>
    public ReactiveProperty<float> AD_randomReward_TrainTimeRate { get; } = new(0);

    /// <summary>All work times are divided by this.</summary>
    public ReactiveProperty<float> TimeRatio { get; } = new(1);

    // Shares by area; an area without an entry has none.
    public readonly Dictionary<int, double> MachineAreaIncomeAddRate = [];
    public readonly Dictionary<int, float> MachineWorktimeReduceRate = [];
    public readonly Dictionary<int, float> MachineSpendReduceRate = [];
    public readonly Dictionary<int, float> MachineUpgradeTimeReduceRate = [];

    // Shares added to what orders pay, and the seconds taken off their expeditions.
    public float IndentIncomeIncrease;
    public float IndentInstructorRankCoinIncrease;
    public float IndentCoolingTimeReduce;

    /// <summary>An entry of <see cref="MachineAreaIncomeAddRate"/> changed: the income shown is out of date.</summary>
    public event Action? AreaIncomeChanged;

    internal void ReportAreaIncomeChanged() => Failures.Raise(AreaIncomeChanged);
}
