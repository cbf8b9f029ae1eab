using Kelvory.Game.Areas;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Rewards.Effects;

/// <summary>Switches the timed boosts on and off.</summary>
public sealed class EffectSystem : GameSystem
{
    public void AD_DoubleIncome_start() => FactoryBoost.It.ADIncomeRate.Value = 1;

    public void AD_DoubleIncome_end() => FactoryBoost.It.ADIncomeRate.Value = 0;

    public void ResetRandomReward()
    {
        FactoryBoost.It.AD_randomReward_IncomeRate.Value = 0;
        FactoryBoost.It.AD_randomReward_TrainTimeRate.Value = 0;
    }

    protected override void OnDeinit()
    {
        if (GameApp.GetUtility<TimeUtility>().currentTime < GameApp.GetModel<SaveModel>().ADIncomex2EndTime)
            AD_DoubleIncome_start();
    }
}
