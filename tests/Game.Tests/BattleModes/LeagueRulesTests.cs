using Kelvory.Game.Battle;
using Kelvory.Game.BattleModes.Arena;
using Kelvory.Game.BattleModes.Arena.Rules;
using Kelvory.Game.BattleModes.Arena.Shop;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Tests.BattleModes;

public class LeagueRulesTests : GameTest
{
    public LeagueRulesTests()
    {
        _ = UI;
        Home.EvolutionLv.Value = 2;
        SetHeroLevels(10);
        Arena.Open();
    }

    private static FactoryData Home => SaveMgr.It.mainFactory;

    private static InventoryCtrl Inventory => SaveMgr.It.InventoryCtrl;

    private static ArenaSystem Arena => GameApp.GetSystem<ArenaSystem>();

    private static ArenaSystem.Data League => Arena.GetData();

    private static IEnumerable<ArenaSystem.ItemData> Rivals => League.items.Where(entry => !entry.is_self);

    [Theory]
    [InlineData(1, 20, 105, 125)]
    [InlineData(3, 20, 75, 90)]
    [InlineData(5, 19, 45, 60)]
    public void Rivals_are_scaled_to_the_five_best_heroes(int band, int count, int least, int most)
    {
        double best = ArenaPower.GetMyBestPower(out var ids);
        var shares = Rivals.Where(rival => rival.group == band).Select(rival => 100 * ArenaPower.Of(rival) / best);
        Assert.Equal((5, count), (ids.Count, shares.Count()));
        Assert.All(shares, share => Assert.InRange(share, least - .5, most));
        Assert.Equal(99, Rivals.DistinctBy(rival => rival.robotId).Count());
    }

    [Fact]
    public void Rivals_grow_with_the_defence_but_not_because_the_first_one_is_set()
    {
        var rival = Rivals.First();
        int power = ArenaPower.Of(rival), defence = ArenaPower.Defence();
        ArenaPower.GetMyBestPower(out var best);
        GameApp.GetModel<SaveModel>().battle_drag_pos_defence = [best[0], best[1], -1, -1, -1];
        LeagueDay.OnDayChanged(League, isFirst: true);
        Assert.Equal(power, ArenaPower.Of(rival));

        SetHeroLevels(30);
        LeagueDay.OnDayChanged(League, isFirst: true);
        int grown = ArenaPower.Of(rival);
        Assert.InRange((double)(grown - power) / (ArenaPower.Defence() - defence), .39, .7);

        SetHeroLevels(5);
        LeagueDay.OnDayChanged(League, isFirst: true);
        Assert.Equal(grown, ArenaPower.Of(rival));
    }

    [Fact]
    public void Targets_come_one_from_each_band_and_avoid_those_met_today()
    {
        var fresh = League.items[7];
        League.today_challenged = [.. Rivals.Where(rival => rival != fresh).Select(rival => rival.id)];
        for (int draw = 0; draw < 40; draw++)
        {
            var targets = Arena.RefreshChallegeTargets().ConvertAll(Arena.GetEnemyData);
            Assert.Equal([0, 1, 2, 3, 4], targets.Select(target => League.items.IndexOf(target) / 20));
            Assert.Same(fresh, targets[0]);
            Assert.DoesNotContain(Arena.GetMyData(), targets);
        }

        Assert.False(Arena.HasFreeRedraw);
    }

    [Fact]
    public void The_log_keeps_ten_fights_of_the_last_three_days()
    {
        for (int rival = 1; rival <= 11; rival++)
            Arena.ChallegeResulet(Arena.GetEnemyData(rival), Arena.GetMyData(), isWin: true);
        Assert.Equal(Enumerable.Range(2, 10), League.records.Select(fight => fight.id1));
        Assert.True(League.record_red_point);

        Wall.Advance(TimeSpan.FromDays(3));
        Arena.ChallegeResulet(Arena.GetMyData(), Arena.GetEnemyData(1), isWin: true);
        Assert.Single(League.records);
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, 2)]
    [InlineData(10, 4)]
    [InlineData(11, 11)]
    [InlineData(100, 61)]
    public void A_rank_is_paid_by_the_band_that_contains_it(int rank, int firstOfBand) =>
        Assert.Equal(firstOfBand, RankRewards.GetRewardCfg(rank - 1, group: 3).Sort);

    [Fact]
    public void The_shop_sells_its_stock_for_its_price_and_nothing_that_is_off_the_offer()
    {
        var goods = TableManager.It.table.Arena_Shop.FindAll(good => good.Index == 2);
        var offered = goods.Single(good => League.shop_buy_data.ContainsKey(good.ID));
        Assert.Empty(ArenaShop.BuyShopItem(offered.ID));

        Inventory.AppendByID(ArenaSystem.ArenaID, 1000);
        Assert.Empty(ArenaShop.BuyShopItem(goods.First(good => good != offered).ID));
        for (int attempt = 0; attempt <= offered.LimitCount; attempt++)
            ArenaShop.BuyShopItem(offered.ID);
        var reward = RewardSystem.Parse(offered.Reward);
        Assert.Equal(1000 - offered.LimitCount * offered.Cost, Inventory.GetCountByID(ArenaSystem.ArenaID));
        Assert.Equal(offered.LimitCount * reward.Count, Inventory.GetCountByID(reward.ID));
    }

    [Theory]
    [InlineData(29, 1, 29)]
    [InlineData(100, 2, 70)]
    [InlineData(500, 3, 370)]
    public void The_first_redraw_is_free_and_there_are_three(int jewels, int redraws, int left)
    {
        Inventory.AppendByID(Const.JewelID, jewels);
        for (int attempt = 0; attempt < 5; attempt++)
            ArenaShop.RefreshShop();
        Assert.Equal((redraws, left), (League.shop_refresh_count, Inventory.GetCountByID(Const.JewelID)));
    }

    private static void SetHeroLevels(int level)
    {
        for (int id = 1; id <= 7; id++)
            Home.ManagerDatas[id] = new(rank: 0, level);
        GameApp.GetSystem<FightSystem>().FlushManager();
    }
}
