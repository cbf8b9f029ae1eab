using Kelvory.Engine.Content;
using Kelvory.Engine.Input;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Storage;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Platform;
using Kelvory.Game.Platform.Payments;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell.Debugging;
using Kelvory.Game.Shell.Purchases;
using Kelvory.Game.Shop.NoAdverts;
using Kelvory.Game.Ui;

namespace Kelvory.Game.Tests.Platform;

public class CashierTests : PlayTest
{
    private int delivered;

    public CashierTests() => Boot();

    private static int Jewels => SaveMgr.It.InventoryCtrl.GetCountByID(Const.JewelID);

    [Fact]
    public void A_purchase_is_asked_about_paid_once_and_saved_with_what_it_brought()
    {
        const int pack = 22;
        var button = Templates.Load("Gallery/Offers").Copy(UI.GetLayerRoot(UILayer.front)).GetBelow<BuyButton>()!;
        button.SetProductId(pack);
        button.Completed = () => SaveMgr.It.stats.Add("packs");
        Frames(1);
        Click(button);
        Assert.False(UI.IsOpen<CashierContent>(), "A new player is too poor for it.");

        DebugOptions.It.AddGem();
        int jewels = Jewels;
        Click(button);
        Settle();
        Picture("cashier");
        var buy = UI.Find<CashierContent>()!.btnBuy.button;
        buy.Click();
        buy.Click();
        Boot();
        int price = int.Parse(TableManager.It.table.ShopDataByID[pack].Price, provider: null);
        Assert.Equal((jewels - price, 1), (Jewels, SaveMgr.It.stats.Get("packs")));
    }

    [Fact]
    public void A_double_click_on_a_price_only_asks()
    {
        DebugOptions.It.AddGem();
        int jewels = Jewels;
        var offer = UI.Open<NoAdContent>()!;
        Settle();
        var place = PlaceOf(offer.Object.GetBelow<BuyButton>()!);
        for (int i = 0; i < 3; i++)
        {
            Click(place);
            Play(.25);
        }

        var button = UI.Find<CashierContent>()!.btnBuy;
        Assert.Equal((true, jewels), (UI.IsOpen<CashierContent>(), Jewels));
        Play(.5);
        Assert.Same(button.Object, PointerEvents.FindHandler(Pointer.Over, PointerEventKind.Click));
        Click(place);
        Assert.True(Jewels < jewels);
    }

    [Fact]
    public void The_cashier_names_the_amount_that_then_comes()
    {
        const int jewelPack = 2;
        RewardSystem.perMinIncoming = 0;
        int jewels = Jewels;
        BuyButton.Buy(TableManager.It.table.ShopDataByID[jewelPack], null);
        Settle();
        var cashier = UI.Find<CashierContent>()!;
        string named = cashier.goodCountT.Text;
        Click(cashier.btnBuy);
        Assert.Equal($"x{Jewels - jewels}", named);
    }

    [Theory]
    [InlineData("day", .4, 1)]
    [InlineData("week", 2, 5)]
    [InlineData("month", 29, 2)]
    public void Only_so_many_pieces_are_sold_in_their_time(string period, double daysWithin, double daysMore)
    {
        Settings.Set("payments", "unattended");
        var good = new ShopData { ID = 1, PayKey = period, CountLimit = 2 };
        foreach (var (days, expected) in new[] { (0, 2), (daysWithin, 2), (daysMore, 4) })
        {
            DebugOptions.It.Skip(TimeSpan.FromDays(days));
            Play(6, framesPerSecond: 4);
            for (int i = 0; i < 3; i++)
                Services.Payments.Buy(good, () => delivered++);
            Assert.Equal((expected, true), (delivered, Services.Payments.PriceOf(good).IsSoldOut));
        }
    }

    [Theory]
    [InlineData(399, 399, 0)]
    [InlineData(400, 0, 1)]
    public void Minutes_of_income_are_paid_in_coins(double coins, double left, int pieces)
    {
        Settings.Set("payments", "unattended");
        (RewardSystem.perMinIncoming, SaveMgr.It.mainFactory.Coin.Value) = (10, coins);
        Services.Payments.Buy(new ShopData { Price = "(1m,40)" }, () => delivered++);
        Assert.Equal((left, pieces), (SaveMgr.It.mainFactory.Coin.Value, delivered));
    }
}
