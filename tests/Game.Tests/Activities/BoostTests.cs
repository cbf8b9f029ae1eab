using Kelvory.Game.Activities.DoubleIncome;
using Kelvory.Game.Activities.RandomBonus;
using Kelvory.Game.Areas;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Effects;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Tests.BaseMap.Orders;
using static Kelvory.Game.Activities.RandomBonus.RandomBuff;

namespace Kelvory.Game.Tests.Activities;

public sealed class BoostTests : OrdersPlayTest
{
    private static double IncomeRate => FactoryBoost.It.GetIncomeRate(21);

    [Fact]
    public void Adverts_double_the_income_across_a_restart_and_three_open_the_chest_once()
    {
        Begin(E_unlock.双倍收益);
        double plain = IncomeRate;
        int jewels = Items.GetCountByID(Const.JewelID);
        var window = Enter<ADIncomex2>(HomeScreen.btnAdDoubleIncome);
        for (int adverts = 1; adverts <= 4; adverts++)
        {
            Tap(window.ad_getBtn);
            Picture($"double-{adverts}");
            Tap(window.getBoxBtn);
            Assert.Equal(jewels + (adverts >= 3 ? 10 : 0), Items.GetCountByID(Const.JewelID));
        }

        Restart(TimeSpan.FromMinutes(115));
        Assert.Equal(2 * plain, IncomeRate);
        Restart(TimeSpan.FromMinutes(6));
        Assert.Equal(plain, IncomeRate);
    }

    [Fact]
    public void A_bonus_replaces_the_one_before_and_outlasts_a_restart_but_not_its_time()
    {
        Begin();
        double plain = IncomeRate;
        GameApp.SendCommand(new Command_randomBuff_seeAd_end { buff = E_randombuff.add_speed });
        GameApp.SendCommand(new Command_randomBuff_seeAd_end { buff = E_randombuff.add_income_percent });
        Assert.Equal((2 * plain, 1f), (IncomeRate, FactoryBoost.It.GetFactorySpeedRate()));
        Restart(TimeSpan.FromSeconds(30));
        Assert.Equal(2 * plain, IncomeRate);
        Wall.Advance(TimeSpan.FromSeconds(RandomOffers.SecondsLeft));
        Play(1, 10);
        Assert.Equal(plain, IncomeRate);
    }

    [Fact]
    public void The_buttons_offer_for_a_while_pay_what_they_show_and_leave_with_their_bonus()
    {
        var (coins, speed) = BeginWithQuickOffers();
        PlayUntil(() => speed.RandomBuff_btn.Object.Active && coins.RandomBuff_btn.Object.Active);
        Settle();
        Picture("bonus-buttons");
        LanguageConfig.UserSetLanguage(SystemLanguage.English);
        Assert.Equal("Faster training", speed.buff_name_txt.Text);
        LanguageConfig.UserSetLanguage(SystemLanguage.ChineseSimplified);
        var offer = Enter<RandomBuffPanel>(coins.RandomBuff_btn);
        Picture("bonus-coins");
        Assert.Equal("+" + coins.buff_name_txt.Text, offer.money_txt.Text);
        double before = SaveMgr.It.mainFactory.Coin.Value;
        Click(offer.ad_getBtn);
        Frames(3);
        Tap(offer.ad_getBtn);
        Assert.InRange(SaveMgr.It.mainFactory.Coin.Value - before, 2630, 4500);
        Assert.Equal(1, Save.randomBuff_addMoneyTimes);
        Save.randomBuff_addMoneyTimes = 4;

        Enter<RandomBuffPanel>(speed.RandomBuff_btn);
        Picture("bonus-speed");
        Tap(offer.ad_getBtn);
        Play(15, 4);
        Picture("bonus-running");
        Assert.Equal(.7f, FactoryBoost.It.GetFactorySpeedRate());
        Assert.Equal((false, true), (coins.RandomBuff_btn.Object.Active, speed.RandomBuff_btn.Object.Active));

        GameApp.SendCommand(new Command_evolutionLevel_change());
        Settle();
        Assert.False(speed.RandomBuff_btn.Object.Active);
    }

    [Fact]
    public void The_carnival_is_offered_by_the_debug_console_and_doubles_only_some_payments()
    {
        Begin();
        new BonusDebugEntries { Bonus = (int)E_randombuff.carnival }.OfferBonus();
        Settle();
        Tap(UI.Find<RandomBuffPanel>()!.ad_getBtn);

        var effects = GameApp.GetSystem<EffectSystem>();
        Assert.InRange(Enumerable.Range(0, 200).Count(_ => effects.CheckCarnivalRunning()), 1, 199);
    }

    private (RandomBuff Coins, RandomBuff Speed) BeginWithQuickOffers()
    {
        Begin();
        var rule = RandomOffers.Rule;
        (rule.CooldownTime, rule.CoolingTimeAdjustment, rule.EntryDuration) = (4, 0, 10);
        GameApp.GetUtility<UnlockUtility>().SetForceUnlock(E_unlock.右侧随机广告奖励);
        GameApp.GetUtility<UnlockUtility>().CheckForceOpenSoon();
        var buttons = HomeScreen.Object.AllBelow<RandomBuff>();
        return (buttons[0], buttons[1]);
    }
}
