using Kelvory.Engine.Content;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Time;
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Home.Pools;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop;
using Kelvory.Game.Ui.Messages;
using Kelvory.Game.Ui.Panels;

namespace Kelvory.Game.Tests.Home;

public sealed class UtilityTests : GameTest
{
    private static UIUtility Utility => GameApp.GetUtility<UIUtility>();

    [Fact]
    public void Paying_takes_all_or_nothing_and_names_what_is_short()
    {
        var inventory = SaveMgr.It.InventoryCtrl;
        var screen = UI.Object;
        inventory.AppendByID(Const.JewelID, 5);
        Assert.True(Utility.UseCoin(Const.JewelID, 3) && Utility.UseCoin(Const.MineID, 0));
        Assert.Null(screen.GetBelow<TipsContent>());

        Assert.False(Utility.UseCoin(Const.JewelID, 3));
        Assert.Equal(2, inventory.GetCountByID(Const.JewelID));
        Assert.Contains(LanguageConfig.Get("物品_2"), screen.GetBelow<TipsContent>()!.tipsT.Text);
    }

    [Theory]
    [InlineData(Const.CoinID, 2000, "<color=#ffffff>2.00K</color>")]
    [InlineData(Const.CoinID, 2001, "<color=#f54b4c>2.00K</color>")]
    [InlineData(Const.JewelID, 1234, "<color=#ffffff>1234</color>")]
    [InlineData(Const.MineID, 1234, "<color=#f54b4c>1.23K</color>")]
    public void A_price_is_red_when_it_cannot_be_paid(int item, double price, string text)
    {
        SaveMgr.It.mainFactory.Coin.Value = 2000;
        SaveMgr.It.InventoryCtrl.AppendByID(Const.JewelID, 1234);
        Assert.Equal(text, Utility.CheckCoinEnough(item, price));
    }

    [Theory]
    [InlineData("PublishPanel", .6, 0)]
    [InlineData("Nothing", 1.4, 1)]
    public void A_window_closes_when_the_next_has_opened_or_after_a_second(string next, double seconds, int warnings)
    {
        Utility.UIUtility_init();
        var window = UI.Open<Panel_Shop>()!;
        Settle();
        Clocks.Scale = 0;
        UI.OpenPublishPanel("title");
        _ = Utility.OpenNewUIEndCloseSelf(window, next);
        Play(seconds - .5);
        Assert.Equal(UIPanel.PanelState.Opened, window.Panel.State);
        Play(.5);
        Assert.Equal((UIPanel.PanelState.Closed, warnings), (window.Panel.State, Logged.Count));
    }

    [Fact]
    public void An_area_is_tracked_by_how_far_it_has_come()
    {
        const int Camp = 21;
        var factory = SaveMgr.It.mainFactory;
        Assert.Equal(UIUtility.BuildingStatus.NotBuilt, Utility.CheckBuildingStatus(Camp));
        factory.RankDatas[Camp] = new() { rank = 1 };
        (factory.FactoryLevel.Value, factory.EvolutionLv.Value) = (0, 0);
        Assert.Equal(UIUtility.BuildingStatus.Held, Utility.CheckBuildingStatus(Camp));
        (factory.FactoryLevel.Value, factory.EvolutionLv.Value) = (100, 4);
        Assert.Equal(UIUtility.BuildingStatus.LevelsToRaise, Utility.CheckBuildingStatus(Camp));

        Utility.GetNameOpenHandleStruct(Camp).openHandle();
        ExpectError("追踪打开失败21");
    }

    [Fact]
    public void A_pool_takes_back_once_what_it_gave_out_and_nothing_else()
    {
        var pools = GameApp.GetUtility<PoolUtility>();
        var parent = UI.canvas.Object;
        var one = pools.Spawner(E_Pool.award_icon, parent);
        var foreign = Templates.Load(Templates.Named("UI_award_icon")!).Copy(parent);
        var use = one.Use;
        pools.Despawner(one);
        pools.Despawner(one);
        pools.Despawner(foreign);
        Assert.Equal((false, true, true), (one.IsActiveInTree, use.IsOver, foreign.IsActiveInTree));

        Assert.Same(one, pools.Spawner(E_Pool.award_icon, parent));
        Assert.NotSame(one, pools.Spawner(E_Pool.award_icon, parent));
        Assert.Equal(("UI_award_icon", true), (one.Name, one.IsActiveInTree));
    }
}
