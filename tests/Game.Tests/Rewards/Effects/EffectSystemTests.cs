using Kelvory.Game.Areas;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Effects;
using Kelvory.Game.Shell;
using static Kelvory.Game.Activities.RandomBonus.RandomBuff;

namespace Kelvory.Game.Tests.Rewards.Effects;

public class EffectSystemTests : GameTest
{
    private readonly Table tables = TableManager.Read();

    public EffectSystemTests()
    {
        TableManager.It.table = tables;
        tables.DoubleRewardsData[0] = new() { OnceTime = 1800, MaxTime = 7200 };
        tables.RandomRewardData[0] = new()
        {
            AccelerateTrainingTimeReduction = .2f,
            AccelerateDuration = 30,
            DoubleRate = 2,
            DoubleDuration = 60,
            CarnivalRate = .3f,
            CarnivalTime = 90,
        };
        GameClock.syncInternetTime();
    }

    private static EffectSystem Effects => GameApp.GetSystem<EffectSystem>();

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    private static TimeUtility GameClock => GameApp.GetUtility<TimeUtility>();

    /// <summary>Training time saved, income added, and doubled payments in tenths.</summary>
    private static (float, float, int) Bonus => (
        FactoryBoost.It.AD_randomReward_TrainTimeRate.Value,
        FactoryBoost.It.AD_randomReward_IncomeRate.Value,
        (Enumerable.Range(0, 1000).Count(_ => Effects.CheckCarnivalRunning()) + 50) / 100);

    [Fact]
    public void Adverts_lengthen_the_double_income_up_to_its_limit_and_begin_anew_after_its_end()
    {
        long start = GameClock.currentTime;
        Assert.Equal(1800, Advert());
        Pass(60);
        Assert.Equal([3600, 5400, 7200, 7260], [Advert(), Advert(), Advert(), Advert()]);
        Assert.Equal(1, FactoryBoost.It.ADIncomeRate.Value);
        Pass(7240);
        Assert.Equal(0, FactoryBoost.It.ADIncomeRate.Value);
        Assert.Equal(7300 + 1800, Advert());

        long Advert()
        {
            GameApp.SendCommand(new Command_adIncome2x_time_start());
            return Save.ADIncomex2EndTime - start;
        }
    }

    [Theory]
    [InlineData(E_randombuff.add_speed, 30, .2f, 0, 0)]
    [InlineData(E_randombuff.add_income_percent, 60, 0, 2, 0)]
    [InlineData(E_randombuff.carnival, 90, 0, 0, 7)]
    public void A_bonus_lasts_its_time_also_over_a_restart_and_ends_with_its_era(
        E_randombuff bonus, int seconds, float training, float income, int doubled)
    {
        GameApp.SendCommand(new Command_randomBuff_seeAd_end { buff = bonus });
        Pass(seconds - 1);
        Assert.Equal((training, income, doubled), Bonus);
        Effects.ResetRandomReward();
        Effects.Deinit();
        Assert.Equal((training, income, doubled), Bonus);
        Pass(1);
        Assert.Equal((0, 0, 0), Bonus);

        GameApp.SendCommand(new Command_randomBuff_seeAd_end { buff = bonus });
        GameApp.SendCommand(new Command_evolutionLevel_change());
        Effects.Deinit();
        Assert.Equal((0, 0, 0), Bonus);
    }

    [Fact]
    public void Strongholds_of_one_effect_give_its_area_one_boost_of_their_sum()
    {
        tables.EffectDataByKey["tavern"] = new() { StaticParams = "income_jg" };
        tables.Map_WorldBuffData.AddRange(
            Enumerable.Range(1, 3).Select(id => new Map_WorldBuffData
            {
                ID = id,
                BuffType = "tavern",
                BuffValue = id / 10f,
            }));
        Save.battle_own_case_id = [1, 2];
        Effects.Deinit();
        Effects.Deinit();
        Assert.Equal(.3, FactoryBoost.It.MachineAreaIncomeAddRate[121], 1e-6);
    }

    private void Pass(int seconds)
    {
        Wall.Advance(TimeSpan.FromSeconds(seconds - .25));
        Frames(1, .25f);
    }
}
