using Kelvory.Game.Config.Functions.Boosts;

namespace Kelvory.Game.Config.Functions;

/// <summary>Makes the function for a rule call such as "MachineIncomeAddPercent((21,31),0.1)".</summary>
public static class FunctionConfigFactory
{
    /// <summary>The function class for each keyword.</summary>
    public static IReadOnlyDictionary<string, Func<FunctionCanFromConfig>> allTypes { get; } =
        new Dictionary<string, Func<FunctionCanFromConfig>>
        {
            ["RunAll"] = () => new RunAll(),
            ["FactoryIncome"] = () => new FactoryIncome(),
            ["FactorySpeed"] = () => new FactorySpeed(),
            ["IndentIncomeAddPercent"] = () => new IndentIncomeAddPercent(),
            ["IndentInstructorRankCoinAddPercent"] = () => new IndentInstructorRankCoinAddPercent(),
            ["IndentCoolTimeReduce"] = () => new IndentCoolTimeReduce(),
            ["MachineIncomeAddPercent"] = () => new MachineIncomeAddPercent(),
            ["MachineWorkTimeReducePercent"] = () => new MachineWorkTimeReducePercent(),
            ["MachineUpgradeSpendReduce"] = () => new MachineUpgradeSpendReduce(),
            ["MachineUpgradeTimeReduce"] = () => new MachineUpgradeTimeReduce(),
        };

    /// <summary>An unknown keyword is logged and returns null.</summary>
    public static FunctionBase? Create(ConfigClassData config) => ConfigClassDataUtil.Create(config, allTypes);

    /// <summary>A function that runs the action and has nothing to undo.</summary>
    public static FunctionBase CreateByAction(Action act) => new FunctionByAction(act);

    private sealed class FunctionByAction(Action act) : FunctionBase
    {
        public override void Apply(object? owner) => act();
    }

    /// <summary>Lets one owner hold several functions: each argument is a call.</summary>
    private sealed class RunAll : FunctionCanFromConfig
    {
        private readonly List<FunctionBase> children = [];

        public override void ParseFrom(Params ccd, IReadOnlyDictionary<string, object>? binds)
        {
            for (int i = 0; i < ccd.Length; i++)
            {
                if (Create(ConfigClassData.Parse(ccd.GetString(i))) is { } child)
                    children.Add(child);
            }
        }

        public override void Apply(object? owner) => children.ForEach(child => child.Apply(owner));

        protected override void TakeBack() => children.ForEach(child => child.Dispose());
    }
}
