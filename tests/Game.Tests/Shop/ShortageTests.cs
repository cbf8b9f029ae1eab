using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Panels;
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop;
using Kelvory.Game.Shop.Shortage;
using Kelvory.Game.Ui;

namespace Kelvory.Game.Tests.Shop;

public class ShortageTests : ShopTest
{
    [Fact]
    public void Coin_help_pays_a_share_of_the_price_five_times_a_day_and_a_look_is_free()
    {
        CoinNotEnoughCtrl.Handle(1e9);
        Back();
        for (int help = 0; help < 5; help++)
        {
            Base.Coin.Value = 0;
            CoinNotEnoughCtrl.Handle(1e9);
            Play(2.5, framesPerSecond: 10);
            Picture("coin-help");
            Collect(OnTop<CoinNotEnoughContent>()!.btnAd);
            Assert.InRange(Base.Coin.Value, 5e8, 1.01e9);
        }

        CoinNotEnoughCtrl.Handle(1e9);
        Assert.NotNull(OnTop<HomeContent>());
    }

    [Fact]
    public void A_click_on_an_upgrade_that_is_too_dear_brings_the_help()
    {
        Factory.It!.machines[ProductLine.MachineAreaID.初级训练].OnClick();
        Rest();
        Base.Coin.Value = 0;
        Enter<CoinNotEnoughContent>(OnTop<MachineAreaContent>()!.incomeContent.btnFuncUpgrade);
    }

    [Fact]
    public void Time_cards_come_for_adverts_and_then_for_jewels_that_are_really_there()
    {
        SaveMgr.It.dailyStats.Set("每日广告兑换时间卡次数", Const.GetIntFromParamater("每日广告兑换时间卡次数") - 1);
        Tap(Lack<UseADExchangeContent>(Const.TimeCardID, 40).btnAd);
        Assert.Equal(15, Held(Const.TimeCardID));

        Hold(Const.JewelID, 40);
        var offer = Lack<UseJewelExchangeContent>(Const.TimeCardID, 40);
        Hold(Const.JewelID, 39);
        Tap(offer.btnFunc);
        Assert.Equal((15, UIBase.LL("钻石不足")), (Held(Const.TimeCardID), Toast));
        Hold(Const.JewelID, 40);
        Tap(offer.btnFunc);
        Assert.Equal((55, 0), (Held(Const.TimeCardID), Jewels));
    }

    [Theory]
    [InlineData(Const.ManagerRankCoinID, 30, 40, 0)]
    [InlineData(Const.ManagerRankCoinID, 29, 10, 29)]
    [InlineData(Const.ManagerCoinID, 0, 40, 0)]
    public void Exactly_the_shortfall_is_sold(int item, int jewels, int heldAfter, int jewelsAfter)
    {
        Hold(item, 10);
        Hold(Const.JewelID, jewels);
        Tap(Lack<CoinExchangePanel>(item, 40).buyBtn);
        Assert.Equal((heldAfter, jewelsAfter), (Held(item), Jewels));
    }

    [Fact]
    public void The_way_to_missing_chips_leads_to_the_shop_once_that_is_taught()
    {
        var offer = Lack<CoinExchangePanel>(1005, 10);
        Tap(offer.getBtn);
        Assert.Equal(LanguageConfig.Format("商城开启条件", 3), Toast);
        Open(E_unlock.引导_经理抽奖);
        Enter<Panel_Shop>(offer.getBtn);
    }

    private T Lack<T>(int item, int count)
        where T : class
    {
        Assert.False(GameApp.GetUtility<UIUtility>().UseCoin(item, count));
        Rest();
        return Assert.IsType<T>(OnTop<T>());
    }
}
