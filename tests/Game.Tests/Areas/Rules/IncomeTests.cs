using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Persistence.Records;

namespace Kelvory.Game.Tests.Areas.Rules;

public sealed class IncomeTests : CampTest
{
    [Theory]
    [InlineData(0, 1, 1, 0)]
    [InlineData(1, 1, 1, 240)]
    [InlineData(1, 2, 3, 1440)]
    public void A_camp_earns_what_its_busy_slots_would(int rank, int income, int speed, double perMinute)
    {
        Set(Camp, rank, income, speed, slots: 2);
        Boost.MachineAreaIncomeAddRate[Camp] = .5;
        Boost.MachineWorktimeReduceRate[Camp] = .5f;
        Assert.Equal(perMinute, IncomeUtil.Calc(Home, calc_boost: false));
        Assert.Equal(perMinute * 1.5, IncomeUtil.Calc(Home, calc_boost: true));
    }

    [Fact]
    public void The_offices_earn_by_the_rows_of_the_home_level_and_a_time_of_zero_earns_nothing()
    {
        Parameter("每分钟收益系数_招募处", ".5");
        Parameter("每分钟收益系数_分配处", "2");
        Parameter("每分钟收益系数_退伍处", "3");
        Tables.AreaRecruitByFactoryLevel[1] = new() { Speed = 4, SpawnCount = 2, SpawnSpeed = 30 };
        Tables.AreaDistributeByFactoryLevel[1] = new() { Income = "7", Speed = 6, GatherStorageCount = 3 };
        Tables.VeteranBuildingDataByFactoryLevel[1] = new() { VeteranIncome = "9", VeteranTime = 20 };
        AreaRows.Level(1, 1)!.Income = "8";
        AreaRows.Level(Camp, 1)!.Speed = 0;
        Set(1, rank: 1, slots: 2);
        Set(Camp, rank: 1);

        int[] areas = [1, 15, 195, 10, Camp];
        Assert.Equal([120, 420, 81, 0, 0], areas.Select(id => IncomeUtil.GetMachineIncome_PerMin(Home, id, false)));
        Assert.Equal(4, RecruitUtil.ComingSpeed(Home));
        ExpectError("建筑速度为0");
    }

    [Fact]
    public void The_total_is_kept_follows_every_boost_and_is_announced_once_however_many_eras_began()
    {
        List<(double Now, double Before)> news = [];
        IncomeUtil.OnIncomeChange += (now, before) => news.Add((now, before));
        Set(Camp, rank: 1);
        IncomeUtil.Init();
        IncomeUtil.Init();
        Set(Camp, rank: 1, slots: 2);
        Assert.Equal(120, IncomeUtil.GetAllMachineIncome_PerMin(Home, calc_boost: true));

        IncomeUtil.ForceRefresh();
        IncomeUtil.ForceRefresh();
        Boost.ADIncomeRate.Value = 1;
        Boost.AD_randomReward_IncomeRate.Value = .5f;
        Boost.FactoryIncomeRate.Value = .5;
        Boost.MachineAreaIncomeAddRate[Camp] = 1;
        Boost.ReportAreaIncomeChanged();
        Assert.Equal([(240, 120), (480, 240), (600, 480), (900, 600), (1800, 900)], news);
    }

    [Theory]
    [InlineData("2", 8)]
    [InlineData("0", 4)]
    public void Era_and_vip_multiply_the_income_and_vip_never_lowers_it(string vipFactor, double rate)
    {
        Parameter("VIP收益倍数", vipFactor);
        SaveMgr.It.stats.Set("vip_is_permanent", 1);
        Boost.EvolutionIncomeRate.Value = 4;
        Assert.Equal(rate, Boost.GetIncomeRate(Camp));
    }

    [Theory]
    [InlineData(0, .25f)]
    [InlineData(.5f, .125f)]
    [InlineData(1.5f, .1f)]
    public void Work_gets_faster_but_always_takes_time(float reduction, float rate)
    {
        (Boost.TimeRatio.Value, Boost.AD_randomReward_TrainTimeRate.Value) = (2, .5f);
        Boost.MachineWorktimeReduceRate[Camp] = reduction;
        Assert.Equal(rate, Boost.GetSpeedRate(Camp));
    }

    [Fact]
    public void Reductions_beyond_the_whole_are_errors_and_never_pay_the_player()
    {
        Boost.MachineSpendReduceRate[Camp] = Boost.MachineUpgradeTimeReduceRate[Camp] = 1.1f;
        Assert.Equal((1, .1f), (Boost.GetUpgradeSpendRate(Camp), Boost.GetUpgradeTimeRate(Camp)));
        ExpectError("whole price");
        ExpectError("触发保底");
    }

    private static void Parameter(string key, string value) =>
        Tables.ParameterDataByParameterType[key].ParameterValue = value;
}
