/*
 * Turns the advert boost and the random bonuses on and off by writing rates into FactoryBoost; the
 * carnival is instead a flag kept here. The commands that start a boost write its end time to the
 * save themselves. OnDeinit restarts what those end times show as still running. It sums the
 * stronghold effects first, because AD_DoubleIncome_start and TrainingReduction add them to their
 * rates.
 */
using Kelvory.Game.Areas;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;
using static Kelvory.Game.Activities.RandomBonus.RandomBuff;

namespace Kelvory.Game.Rewards.Effects;

/// <summary>
/// Switches the timed boosts on and off in <see cref="FactoryBoost"/>, which the base reads. The saved game holds their
/// end times; the game clock ends them.
/// </summary>
public sealed partial class EffectSystem : GameSystem
{
    private const float LeastTrainingReduction = .1f;

    private bool carnivalRunning;

    private static RandomRewardData Bonuses => TableManager.It.table.RandomRewardData[0];

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    /// <summary>
    /// The rate uses the stronghold sum of this moment: a sum of 0.5 gives 1.5. A stronghold gained
    /// later does not change it until this runs again.
    /// </summary>
    public void AD_DoubleIncome_start() =>
        FactoryBoost.It.ADIncomeRate.Value = 1 + GetTechEffect(E_tech_effect.case_doubleIncome_percent);

    public void AD_DoubleIncome_end() => FactoryBoost.It.ADIncomeRate.Value = 0;

    public void RandomRaward_trainSpeed_start(float rate) => FactoryBoost.It.AD_randomReward_TrainTimeRate.Value = rate;

    public void RandomRaward_doubleIncome_start(float rate) => FactoryBoost.It.AD_randomReward_IncomeRate.Value = rate;

    public void RandomRaward_kuanghuan_start() => carnivalRunning = true;

    /// <summary>Whether the carnival doubles this one payment. The table gives the chance that it does not.</summary>
    public bool CheckCarnivalRunning() => carnivalRunning && Chance.Value > Bonuses.CarnivalRate;

    public void ResetRandomReward()
    {
        carnivalRunning = false;
        RandomRaward_doubleIncome_start(0);
        RandomRaward_trainSpeed_start(0);
    }

    /// <summary>Starts a bonus, replacing a running one, and returns its duration in seconds.</summary>
    internal int StartRandomBonus(E_randombuff bonus)
    {
        // Clearing first keeps at most one random bonus active. A kind without a case, such as
        // money, leaves none running and returns 0.
        ResetRandomReward();
        switch (bonus)
        {
            case E_randombuff.add_speed:
                RandomRaward_trainSpeed_start(TrainingReduction());
                return Bonuses.AccelerateDuration;
            case E_randombuff.add_income_percent:
                RandomRaward_doubleIncome_start(Bonuses.DoubleRate);
                return Bonuses.DoubleDuration;
            case E_randombuff.carnival:
                RandomRaward_kuanghuan_start();
                return Bonuses.CarnivalTime;
            default:
                return 0;
        }
    }

    protected override void OnDeinit()
    {
        SumStrongholds();
        long now = GameApp.GetUtility<TimeUtility>().currentTime;
        if (now < Save.ADIncomex2EndTime)
            AD_DoubleIncome_start();
        if (now < Save.randomBuffEndTime)
        {
            Log.Info("加速BUFF生效恢复");
            // The returned duration is dropped because the saved end time still holds, so a
            // restart does not lengthen the bonus.
            StartRandomBonus(Save.randomBuff_type);
        }
    }

    private float TrainingReduction()
    {
        // A table value of 0.2 and a stronghold sum of 0.05 give 0.25; a total of zero or less
        // logs an error and yields 0.1.
        float rate = Bonuses.AccelerateTrainingTimeReduction
            + GetTechEffect(E_tech_effect.case_randomAward_speed_percent);
        if (rate > 0)
            return rate;
        Log.Error("【警告】随机奖励士兵升级百分比减少到0了，触发保底0.1");
        return LeastTrainingReduction;
    }
}
