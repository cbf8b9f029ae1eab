using Kelvory.Game.Areas;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Effects;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Tests.Rewards;

public class RewardsInPlayTests : PlayTest
{
    [Fact]
    public void A_level_opens_its_feature_and_an_advert_doubles_the_income_and_both_outlast_a_restart()
    {
        const E_unlock feature = E_unlock.跳过券和广告跳过;
        bool opened = false;
        Boot();
        GameApp.GetUtility<UnlockUtility>().Registor(feature, () => opened = true);
        Play(2);
        Assert.False(opened);

        GameApp.GetSystem<RewardSystem>().AddReward(Const.StarID, 4);
        Play(2);
        Assert.True(opened);
        double income = RewardSystem.Parse("(1m,1)").BigCount;
        Assert.True(income > 0);
        GameApp.SendCommand(new Command_adIncome2x_time_start());

        Restart(TimeSpan.FromSeconds(5));
        Play(2);
        Assert.Contains(feature, GameApp.GetModel<SaveModel>().unlock_hash);
        Assert.Equal(1, FactoryBoost.It.ADIncomeRate.Value);
        Assert.Equal(2 * income, RewardSystem.Parse("(1m,1)").BigCount, 1e-6);
    }
}
