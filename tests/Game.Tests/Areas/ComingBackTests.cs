/*
 * Checks what a save carries over when the game is left and started again: a building under
 * construction, a soldier on the way and a star just earned. Restart closes the game for a given
 * time, while a second Boot stands for a killed game.
 */
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Tests.Areas;

public sealed class ComingBackTests : PlayTest
{
    private static FactoryData Home => SaveMgr.It.mainFactory;

    [Fact]
    public void Building_goes_on_while_the_game_is_closed_and_soldiers_under_way_come_home()
    {
        Boot();
        Home.Coin.Value = 1e6;
        // A paid unlock takes time, so the camp is still a building site when the game closes and
        // must be finished by the hour away.
        TrainingUtil.Unlock(Home, 22, free: false);
        GameApp.GetModel<SaveModel>().barrack_ds = 2;
        BarrackNewUtil.SendOff(SoldierType.Knight);
        double income = IncomeUtil.current_income;

        Restart(away: TimeSpan.FromHours(1));
        Assert.Equal((1, 2), (Home.RankOf(22), GameApp.GetModel<SaveModel>().barrack_ds));
        Assert.True(Factory.It!.machines[23].Object.Active);
        Assert.True(IncomeUtil.current_income > income);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_star_of_a_rank_is_given_once_when_a_save_follows_the_last_purchase_at_once(bool isKilled)
    {
        Boot();
        Home.Coin.Value = 1e6;
        while (TrainingUtil.RankFinishProgress(Home, 1) < 1)
        {
            TrainingUtil.UpgradeIncome(Home, 1);
            TrainingUtil.UpgradeSpeed(Home, 1);
        }

        // No frame runs between the last purchase and the save, so the star is still owed. It must
        // come once, whether the same run goes on or a new one loads the save.
        GameControl.It.ForceSave();
        if (isKilled)
            Boot();
        Frames(2);

        Assert.Equal(2, Home.FactoryLevel.Value);
    }
}
