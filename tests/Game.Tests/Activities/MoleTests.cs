using Kelvory.Engine.Input;
using Kelvory.Game.Activities.Exchange;
using Kelvory.Game.Activities.Moles;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shop.Goods;
using Kelvory.Game.Tests.Home;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Panels;

namespace Kelvory.Game.Tests.Activities;

public class MoleTests : HomeTest
{
    private const int PassExperience = 94;

    private static InventoryCtrl Inventory => SaveMgr.It.InventoryCtrl;

    [Fact]
    public void Three_hits_at_the_high_stake_pay_150_of_the_games_own_item()
    {
        Boot();
        Inventory.AppendByID(MoleCtrl.CoinID, 5);
        new MoleDebugEntries().OpenMoleGame();
        Settle();
        var window = OnTop<MoleContent>()!;
        Click(window.togMulti);
        Click(window.btnFunc);
        for (int hit = 0; hit < 3; hit++)
        {
            PlayUntil(() => window.items.Exists(hole => hole.IsShowing()), 5);
            Play(.2);
            Picture("moles");
            var hole = window.items.First(hole => hole.IsShowing());
            Click(hole);
            Click(hole);
        }

        PlayUntil(() => OnTop<RewardResultContent>() != null, 11);
        int[] items = [MoleCtrl.CoinID, MoleCtrl.ScoreID, PassExperience];
        Assert.Equal([0, 150, 0], items.Select(Inventory.GetCountByID));
        Settle();
        Press(Key.Escape);
        Play(2, 20);
        Click(window.btnExchange);
        Settle();
        Picture("exchange");
        Click(UIPanelStack.It.Top()!.Object.AllBelow<ExchangeUIItem>(hidden: false)[0].funcButton);
        Assert.Contains(ItemRows.Of(MoleCtrl.ScoreID).ColouredName(), Toast);
    }

    [Fact]
    public void The_free_pack_can_be_taken_only_once()
    {
        Boot();
        Assert.True(ShopGoods.Take(MoleGoods.packageIds[0]));
        Restart(TimeSpan.FromDays(8));
        Assert.False(ShopGoods.Take(MoleGoods.packageIds[0]));
        Assert.Equal(5, Inventory.GetCountByID(MoleCtrl.CoinID));
    }

    [Fact]
    public void An_exchange_ends_at_its_limit_and_takes_nothing_when_it_refuses()
    {
        Boot();
        Assert.Null(ExchangeShop.Exchange(5));
        Inventory.AppendByID(MoleCtrl.ScoreID, 9000);
        Assert.NotNull(ExchangeShop.Exchange(5));
        Assert.NotNull(ExchangeShop.Exchange(5));
        Restart(TimeSpan.FromDays(8));
        Assert.Null(ExchangeShop.Exchange(5));
        Assert.Equal(3000, Inventory.GetCountByID(MoleCtrl.ScoreID));
    }
}
