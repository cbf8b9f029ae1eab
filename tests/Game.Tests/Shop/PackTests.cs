using Kelvory.Engine.Drawing;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.BaseMap.Orders;
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Managers;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop;
using Kelvory.Game.Shop.ChainPacks;
using Kelvory.Game.Shop.DailyPacks;
using Kelvory.Game.Shop.Goods;
using Kelvory.Game.Shop.HeroPacks;
using Kelvory.Game.Shop.JewelJar;
using Kelvory.Game.Shop.NewcomerPacks;
using Kelvory.Game.Shop.NoAdverts;
using Kelvory.Game.Shop.SelfSelect;
using Kelvory.Game.Shop.ThreeDayGift;
using Kelvory.Game.Shop.Vip;
using Kelvory.Game.Ui;

namespace Kelvory.Game.Tests.Shop;

/// <summary>Each pack and subscription, from its home button through its life.</summary>
public class PackTests : ShopTest
{
    public PackTests() => Hold(Const.JewelID, 5000);

    [Fact]
    public void A_chain_is_taken_in_order_and_starts_again_the_next_day()
    {
        var chain = Enter<ChainPackageContent>(Lobby.btnChainPackage);
        Assert.True(ChainPackageCtrl.CheckRedpoint());
        Tap(chain.items.Shown.ElementAt(2).btnGroup);
        Assert.Equal((UIBase.LL("需要先购买前一个礼包"), 5000), (Toast, Jewels));
        for (int i = 0; i < 3; i++)
            Collect(chain.items.Shown.ElementAt(i).btnGroup);
        Assert.Equal((4960, 1504), (Jewels, ChainPackageCtrl.OnOffer(2)));
        Skip(hours: 24);
        Assert.True(chain.items.Shown.ElementAt(1).btnLocked.Object.Active);
    }

    [Fact]
    public void A_weekly_pack_asks_for_its_picks_and_comes_back_when_its_countdown_ends()
    {
        var packs = Enter<DailyPackgeContent>(Lobby.btnDailyPackage);
        Tap(packs.btnWeek);
        var row = packs.weekContent.packageItems[3];
        // The first of them points past the options.
        SaveMgr.It.ShopSelectCaches[row.ID] = [9];
        var choice = Enter<ShopItemSelectContent>(row.btnGroup);
        Tap(choice.downItemList.itemUIs[1]);
        Tap(choice.btnGroup);
        Assert.Equal((UIBase.LL("请先选择奖励"), 5000), (Toast, Jewels));
        Tap(choice.btnNext);
        Tap(choice.downItemList.itemUIs[0]);
        Collect(choice.btnGroup);
        Assert.Equal((4560, 60), (Jewels, Held(Const.MineID)));
        Rest();
        Picture("weekly");
        Assert.Equal(Look.Grey, row.btnGroup.btnIap.face.bgImg.Look);

        Skip(DailyGoods.SecondsLeft(DailyPackgeContent.PackageType.Week) / 3600.0 - .1);
        Assert.False(row.btnGroup.enable);
        Skip(hours: .2);
        Collect(row.btnGroup);
        Assert.Equal(120, Held(Const.MineID));
    }

    [Fact]
    public void The_three_day_gift_pauses_returns_and_pays_a_buyer_once_a_day()
    {
        Assert.True(Lobby.btnIAPReward.Object.Active);
        ComeBack(hours: 40);
        Assert.Equal((false, false), (Lobby.btnIAPReward.Object.Active, IAPRewardCtrl.NeedPop()));
        Assert.False(ShopGoods.Take(IAPRewardCtrl.ShopId));
        ComeBack(hours: 9);
        var gift = Enter<IAPRewardContent>(Lobby.btnIAPReward);
        Tap(gift.btnIap);
        Tap(gift.btnFunc);
        Assert.True(InstructorUtil.IsOwned(2));
        GoHome();
        Tap(Lobby.btnIAPReward);
        Tap(gift.btnFunc);
        Assert.Equal((1, UIBase.LL("请明日再来")), (IAPRewardCtrl.NextDay, Toast));

        string[][] titles = [["已领取", "立即获得", "次日获得"], ["已领取", "已领取", "立即获得"]];
        foreach (int day in (int[])[2, 3])
        {
            GoHome();
            Skip(hours: 72);
            GoHome();
            gift = Enter<IAPRewardContent>(Lobby.btnIAPReward);
            Assert.Equal(titles[day - 2].Select(UIBase.LL), gift.dayItems.Select(item => item.titleT.Text));
            Collect(gift.btnFunc);
            Assert.Equal(day, IAPRewardCtrl.NextDay);
        }

        GoHome();
        Assert.False(Lobby.btnIAPReward.Object.Active);
    }

    [Fact]
    public void The_jar_is_sold_only_when_full_and_an_expired_one_is_replaced_at_a_start()
    {
        var jars = GameApp.GetSystem<IndentJewelPackageSystem>();
        foreach (int quality in (int[])[1, 3, 0, 4])
        {
            var order = new IndentCore.Indent { diff = (IndentCore.IndentQuality)quality };
            GameApp.SendEvent(new IndentCore.Event_IndentReward { indent = order });
        }

        Assert.Equal(24, jars.Jewels);
        var jar = Enter<Popup_IndentJewelPackage>(Lobby.IndentJewelUI);
        Tap(jar.btnFunc);
        Assert.Equal(UIBase.LL("存满后才可购买"), Toast);
        Back();
        jars.debug_addValue();
        Tap(Lobby.IndentJewelUI);
        Collect(jar.btnFunc);
        Assert.Equal((5060, 2, 30), (Jewels, jars.Jar!.ID, jars.Jewels));

        ComeBack(hours: 13 * 24);
        Assert.Equal(2, GameApp.GetSystem<IndentJewelPackageSystem>().Jar!.ID);
        ComeBack(hours: 2 * 24);
        Assert.Equal(1, GameApp.GetSystem<IndentJewelPackageSystem>().Jar!.ID);
    }

    [Fact]
    public void A_new_hero_opens_a_pack_whose_follower_takes_its_place_and_returns_after_a_rest()
    {
        GameApp.GetSystem<RewardSystem>().AddReward(RewardSystem.ParseArray("(1101,1)|(1107,1)"));
        Rest();
        GoHome();
        Picture("home-packs");
        Skip(hours: 5);
        var popup = Enter<Popup_InstructorPackageContent>(Lobby.btnInstructorPackage);
        Tap(popup.allHeads[1].tog);
        Collect(popup.btnFunc);
        var hoursLeft = InstructorPackageCtrl.GetShowPackages()
            .ToDictionary(pack => pack.packageID, pack => InstructorPackageCtrl.SecondsLeft(pack) / 3600);
        Assert.Equal(new() { [1] = 66, [7] = 71 }, hoursLeft);

        Tap(Lobby.btnInstructorPackage);
        Skip(hours: 73);
        Assert.Null(OnTop<Popup_InstructorPackageContent>());
        ComeBack(hours: 15);
        Assert.False(Lobby.btnInstructorPackage.Object.Active);
        ComeBack(hours: 5);
        Assert.True(Lobby.btnInstructorPackage.Object.Active);
    }

    [Fact]
    public void A_defeat_offers_a_newcomer_pack_for_a_day_in_its_popup_and_in_the_shop()
    {
        LevelPackageCtrl.OnTriggerByBattleFail();
        LevelPackageCtrl.OnTriggerByBattleFail();
        Rest();
        Collect(OnTop<Popup_LevelPackageContent>()!.btnFunc);
        GoHome();
        var shop = Enter<Panel_Shop>(Lobby.btnShop);
        Picture("shop-pack");
        Collect(Assert.Single(shop.packageContent.items).btnIap);
        Assert.Equal((4650, 1003), (Jewels, Assert.Single(shop.packageContent.items).ID));

        Skip(hours: 25);
        Assert.False(shop.packageContent.Object.Active);
        GoHome();
        Assert.False(Lobby.btnNewplayerPackage.Object.Active);
        LevelPackageCtrl.OnTriggerByBattleFail();
        Rest();
        Assert.Equal(1003, OnTop<Popup_LevelPackageContent>()!.shopID);
    }

    [Fact]
    public void A_vip_earns_more_and_claims_once_a_day_until_the_thirty_days_are_over()
    {
        double income = Income();
        var vip = Enter<VIPContent>(Lobby.btnVip).content;
        Collect(vip.iapHandle);
        Collect(vip.btnFunc);
        Tap(vip.btnFunc);
        Picture("vip");
        Assert.Equal(5000 - 900 + 300 + 20, Jewels);
        Assert.Equal(income * 1.5, Income(), 3);
        var bonus = GameApp.GetSystem<VIPSystem>();
        Assert.Equal((3600, 7200), (bonus.GetOfflineAppendTime(), bonus.GetBattleOfflineAppendTime()));

        Skip(hours: 30 * 24);
        Assert.Equal(income, Income(), 3);
        Assert.True(vip.iapHandle.Object.Active);

        static double Income() => IncomeUtil.GetAllMachineIncome_PerMin(Base, calc_boost: true);
    }

    [Fact]
    public void Removing_adverts_closes_its_offer_for_good()
    {
        Tap(Enter<NoAdContent>(Lobby.btnFreeAd).btnIap);
        Assert.NotNull(OnTop<HomeContent>());
        Assert.Equal((4500, true, false), (Jewels, SaveMgr.It.adFree.Value, Lobby.btnFreeAd.Object.Active));
    }
}
