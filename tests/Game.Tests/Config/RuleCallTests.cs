using Kelvory.Engine;
using Kelvory.Game.Areas;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Conditions;
using Kelvory.Game.Config.Functions;
using Kelvory.Game.Core.Calls;

namespace Kelvory.Game.Tests.Config;

public sealed class RuleCallTests : LoopTest
{
    private readonly object owner = new();

    /// <summary>Every value that a function can change; of those by area, area 21.</summary>
    private static double[] Boosts =>
    [
        Boost.FactoryIncomeRate.Value, Boost.TimeRatio.Value, Boost.IndentIncomeIncrease,
        Boost.IndentInstructorRankCoinIncrease, Boost.IndentCoolingTimeReduce,
        Boost.MachineAreaIncomeAddRate.GetValueOrDefault(21), Boost.MachineWorktimeReduceRate.GetValueOrDefault(21),
        Boost.MachineSpendReduceRate.GetValueOrDefault(21), Boost.MachineUpgradeTimeReduceRate.GetValueOrDefault(21),
    ];

    private static FactoryBoost Boost => FactoryBoost.It;

    [Theory]
    [InlineData("FactoryIncome(0.25)", 0)]
    [InlineData("FactorySpeed(0.25)", 1)]
    [InlineData("IndentIncomeAddPercent(0.25)", 2)]
    [InlineData("IndentInstructorRankCoinAddPercent(0.25)", 3)]
    [InlineData("IndentCoolTimeReduce(0.25)", 4)]
    [InlineData("MachineIncomeAddPercent(21,0.25)", 5)]
    [InlineData("MachineWorkTimeReducePercent((31,21),0.25)", 6)]
    [InlineData("MachineUpgradeSpendReduce((21),0.25)", 7)]
    [InlineData("RunAll(MachineUpgradeTimeReduce((21,31),0.125),MachineUpgradeTimeReduce(21,0.125))", 8)]
    public void A_call_raises_its_own_value_once_for_each_owner(string call, int changed)
    {
        double[] before = Boosts, raised = Boosts;
        raised[changed] += 0.25;

        Give(owner, call);
        Give(owner, call);
        Assert.Equal(raised, Boosts);

        FunctionBase.Ctrl.Add(owner, null);
        Assert.Equal(before, Boosts);
    }

    [Fact]
    public void Thousands_of_replacements_leave_no_rounding_behind()
    {
        Give(owner, "RunAll(FactorySpeed(0.1),MachineIncomeAddPercent(21,0.3))");
        double[] before = Boosts;
        object[] others = [new(), new(), new()];

        for (int i = 0; i < 3000; i++)
        {
            double share = Chance.Range(1, 100_000) / 7001.0;
            Give(others[i % 3], $"RunAll(FactorySpeed({share}),MachineIncomeAddPercent(21,{share}))");
        }

        foreach (object other in others)
            FunctionBase.Ctrl.Add(other, null);
        Assert.Equal(before, Boosts);
    }

    [Fact]
    public void Unknown_keywords_and_areas_below_one_change_nothing()
    {
        Give(owner, "RunAll(FactoryIncome(0.1),Shares(1),MachineIncomeAddPercent((0,-1),1))");

        ExpectError("找不到 Shares(1)");
        Assert.Equal(0.1, Boost.FactoryIncomeRate.Value);
        Assert.Empty(Boost.MachineAreaIncomeAddRate);
    }

    [Theory]
    [InlineData("Or", false)]
    [InlineData("All", true)]
    [InlineData("Or(False,And(True,FactoryLevel(1)))", true)]
    [InlineData("All(True,FactoryLevel(2))", false)]
    public void Conditions_combine(string call, bool holds)
    {
        TableManager.It.InitAllTable();

        Assert.Equal(holds, ConditionConfigFactory.Create(ConfigClassData.Parse(call)).IsAchieved());
    }

    [Fact]
    public void An_unknown_condition_never_holds()
    {
        Assert.False(ConditionConfigFactory.Create(ConfigClassData.Parse("true")).IsAchieved());
        ExpectError("找不到");
    }

    private static void Give(object owner, string call) =>
        FunctionBase.Ctrl.Add(owner, FunctionConfigFactory.Create(ConfigClassData.Parse(call)));
}
