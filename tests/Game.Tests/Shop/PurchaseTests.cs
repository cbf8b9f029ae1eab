using Kelvory.Engine.Time;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Platform;
using Kelvory.Game.Platform.Payments;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Purchases;
using Kelvory.Game.Shop.ChainPacks;
using Kelvory.Game.Shop.DailyPacks;
using Kelvory.Game.Shop.Goods;
using Kelvory.Game.Shop.HeroPacks;
using Kelvory.Game.Shop.JewelJar;
using Kelvory.Game.Shop.NewcomerPacks;
using Kelvory.Game.Shop.SelfSelect;
using Kelvory.Game.Shop.ThreeDayGift;
using Kelvory.Game.Shop.Vip;
using Kelvory.Game.Ui;

namespace Kelvory.Game.Tests.Shop;

/// <summary>The flow of a purchase, for every row that the shop's own rules sell.</summary>
public class PurchaseTests : ShopTest
{
    private const int Rich = 100_000;
    private const int GoldPass = 5001;

    private static List<ShopData> Rows => TableManager.It.table.ShopData;

    private static IndentJewelPackageSystem Jars => GameApp.GetSystem<IndentJewelPackageSystem>();

    [Fact]
    public void Every_row_has_rules() =>
        Assert.All(Rows, good => Assert.True(ShopGoods.Of(good.ID) != null, $"No class covers {good.ID}."));

    [Theory]
    [InlineData(2, 43)]
    [InlineData(1001, 1509)]
    [InlineData(4001, 5006)]
    public void A_row_takes_its_price_grants_once_survives_a_kill_and_is_then_refused(int first, int last)
    {
        var goods = Rows.FindAll(good => good.ID >= first && good.ID <= last && good.PayType.Contains(PayType.IAP)
            && good.ID != GoldPass);
        Assert.NotEmpty(goods);
        foreach (var good in goods)
        {
            var expected = PutOnOffer(good);
            if (good.Price != "")
            {
                Pay(jewels: 0, coins: 0);
                Assert.True(Buy(good) is (0, []), $"{good.ID} is sold to a player who has nothing.");
            }

            Pay(Rich, coins: 1e9);
            var (coins, change) = Buy(good);
            if (int.TryParse(good.Price, out int price))
                expected.Add(new(Const.JewelID, -price));
            else if (good.Price != "")
                expected.Add(RewardSystem.Coins(-RewardSystem.Parse(good.Price).BigCount));
            Assert.Equal(expected.Sum(entry => entry.BigCount), coins, 3);
            Assert.Equal(Summary(expected), Summary(change));

            var held = Summary(Holdings());
            Start();
            Assert.Equal(held, Summary(Holdings()));
            Assert.True(Buy(good) is (0, []), $"{good.ID} is sold twice.");
        }
    }

    [Fact]
    public void An_offer_that_ends_while_the_cashier_asks_costs_nothing()
    {
        Services.Payments = new Cashier(asks: true);
        Hold(Const.JewelID, Rich);
        LevelPackageCtrl.OnTriggerByBattleFail();
        Rest();
        var cashier = Enter<CashierContent>(OnTop<Popup_LevelPackageContent>()!.btnFunc);
        Skip(hours: 25);
        Tap(cashier.btnBuy);
        Assert.Equal((Rich, UIBase.LL("礼包_已结束")), (Jewels, Toast));
    }

    [Fact]
    public void Goods_that_come_afterwards_are_mailed_and_counted()
    {
        Assert.Equal("(2,60)|(2,60)", Compensate(3));
        Assert.Equal("(2,60)", Compensate(3));
        Assert.Equal("(2,300)", Compensate(5000));
        Assert.True(GameApp.GetSystem<VIPSystem>().IsVip());
        Assert.Equal("(2,60)", Compensate(5006));
        Assert.Equal(2, Jars.Jar!.ID);
        Assert.DoesNotContain("(212,", Compensate(1105), StringComparison.Ordinal);
        for (int i = 0; i < 12; i++)
            Compensate(1506);
        Assert.Equal(9, ChainPackageCtrl.AlreadyBuyIndex(2));
        Assert.Equal(102, Save.mails[0].id);

        Compensate(1403);
        ExpectError("未找到要购买的东西的处理:1403");
    }

    private static string Compensate(int shopId)
    {
        GameApp.SendCommand(new Command_pay_buyItemById { goodId = shopId, isBuDan_buy = true, isBuchang = true });
        return Save.mails[0].specialAwardStr;
    }

    private static void Pay(int jewels, double coins)
    {
        Hold(Const.JewelID, jewels);
        Base.Coin.Value = coins;
    }

    /// <summary>Brings the row on offer and returns what it should give.</summary>
    private static List<RewardSystem.RewardData> PutOnOffer(ShopData good)
    {
        switch (ShopGoods.Of(good.ID))
        {
            case NewcomerGoods:
                LevelPackageCtrl.OnTriggerByBattleFail();
                break;
            case ChainGoods:
                while (ChainPackageCtrl.OnOffer(2) != good.ID)
                    ChainPackageCtrl.Buy(2);
                break;
            case HeroPackGoods:
                InstructorPackageCtrl.Unlock(good.ID - 4000);
                break;
            case JarGoods:
                Jars.debug_addValue();
                break;
            case DailyGoods when SelfSelectShopCtrl.IsSelfSelectShop(good.ID, out var positions):
                positions.ForEach(position => SelfSelectShopCtrl.Pick(good.ID, position, 2));
                return RewardSystem.ParseArray(good.Rewards)
                    .ConvertAll(reward => SelfSelectShopCtrl.OptionsOf(reward).ElementAtOrDefault(2) ?? reward);
            case SubscriptionGoods when good.ID == GameApp.GetSystem<VIPSystem>().ShopId:
                // With a ticket for each challenge.
                return RewardSystem.ParseArray($"{good.Rewards}|(96,1)|(97,1)");
            case ThreeDayGoods:
                return [];
        }

        return RewardSystem.ParseArray($"{good.Rewards}|{good.FirstBuyAppendRewards}");
    }

    /// <summary>Buys as a button does, and returns what that changed.</summary>
    private static (double Coins, List<RewardSystem.RewardData> Items) Buy(ShopData good)
    {
        double coins = Base.Coin.Value;
        List<RewardSystem.RewardData> changes = [];
        var listening = new Life();
        SaveMgr.It.InventoryCtrl.AddListener((_, item) => changes.Add(new(item.id, item.change)), listening);
        BuyButton.Buy(good, ShopGoods.Of(good.ID)!.IsGrantedByShopId ? null : () => ShopGoods.Take(good.ID));
        listening.End();
        return (Base.Coin.Value - coins, changes);
    }

    private static IEnumerable<RewardSystem.RewardData> Holdings() =>
        SaveMgr.It.InventoryCtrl.GetAll().Values.Select(pile => new RewardSystem.RewardData(pile.id, pile.count));

    /// <summary>The sum for each item. Chips that complete a hero are spent at once: only gains count.</summary>
    private static string Summary(IEnumerable<RewardSystem.RewardData> entries) => string.Join(' ', entries
        .Where(entry => entry.Count > 0 || entry.ID == Const.JewelID)
        .GroupBy(entry => entry.ID).OrderBy(item => item.Key)
        .Select(item => $"{item.Key}:{item.Sum(entry => entry.Count)}"));
}
