using Kelvory.Game.Config;
using Kelvory.Game.Core;
using Kelvory.Game.Managers;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Tests.Areas;
using static Kelvory.Game.Managers.InstructorUtil;

namespace Kelvory.Game.Tests.Managers;

public class HeroRulesTests : AreaTest
{
    private const int Hero = 1;
    private const int Card = 1101;
    private const int Chip = 1001;
    private const int TopRank = 15;

    public HeroRulesTests()
    {
        // As after a change of era.
        Init();
        Init();
    }

    [Theory]
    [InlineData(0, 1, "(1101,1)", 0)]
    [InlineData(0, 3, "(1101,3) (1001,20)", 20)]
    [InlineData(7, 2, "(1001,20)", 20)]
    public void The_first_card_gives_the_hero_and_every_other_gives_chips(int level, int cards, string shown, int chips)
    {
        Home.ManagerDatas[Hero] = new(0, level);
        int announced = 0;
        GameApp.RegisterEvent<Event_NewInstructor>(_ => announced++);

        var granted = GameApp.GetSystem<RewardSystem>().AddReward(Card, cards);

        Assert.Equal(shown, string.Join(' ', granted));
        Assert.Equal((Math.Max(1, level), chips), (GetLevel(Hero), GetChipCount(Hero)));
        Assert.Equal(level == 0 ? 1 : 0, announced);
        Assert.Equal(0, Inventory.GetCountByID(Card));
    }

    [Theory]
    [InlineData(5, 0, 0, true)]
    [InlineData(5, -1, 0, false)]
    [InlineData(5, 0, -1, false)]
    [InlineData(0, 0, 0, false)]
    public void A_rank_takes_both_prices_or_neither(int level, int spareChips, int spareCoins, bool succeeds)
    {
        Home.ManagerDatas[Hero] = new(0, level);
        CanUpgradeRank(Home, Hero, out int chips, out int coins);
        Inventory.AppendByID(Chip, chips += spareChips);
        Inventory.AppendByID(Const.ManagerRankCoinID, coins += spareCoins);

        Assert.Equal(succeeds, UpgradeRank(Home, Hero));

        Assert.Equal(new(succeeds ? 1 : 0, level), Home.ManagerDatas[Hero]);
        Assert.Equal(
            succeeds ? (0, 0) : (chips, coins), (GetChipCount(Hero), Inventory.GetCountByID(Const.ManagerRankCoinID)));
    }

    [Theory]
    [InlineData(0, 19, 0, CanUpgradeResult.Seccess, 20)]
    [InlineData(0, 19, -1, CanUpgradeResult.Seccess, 19)]
    [InlineData(0, 20, 0, CanUpgradeResult.RankLimit, 20)]
    [InlineData(TopRank, 160, 5, CanUpgradeResult.LevelMax, 160)]
    public void A_level_needs_coins_and_room(int rank, int level, int spare, CanUpgradeResult result, int reached)
    {
        Home.ManagerDatas[Hero] = new(rank, level);
        Assert.Equal(result, CanUpgrade(Home, Hero, out int price));
        Inventory.AppendByID(Const.ManagerCoinID, price + spare);
        Assert.Equal(reached > level, HasRedpoint(Hero));

        Assert.Equal(reached > level, Upgrade(Home, Hero));

        Assert.Equal(reached, GetLevel(Hero));
        Assert.Equal(reached > level ? 0 : price + spare, Inventory.GetCountByID(Const.ManagerCoinID));
    }

    [Fact]
    public void At_the_top_rank_left_over_and_new_chips_turn_into_jewels()
    {
        Home.ManagerDatas[Hero] = new(TopRank - 1, 1);
        CanUpgradeRank(Home, Hero, out int chips, out int coins);
        Inventory.AppendByID(Chip, chips + 3);
        Inventory.AppendByID(Const.ManagerRankCoinID, coins);
        Inventory.AppendByID(InstructorItems.UniversalChipOf(Hero), 4);

        UpgradeRank(Home, Hero);
        Assert.False(ExchangeChips(Hero, 5));
        Assert.True(ExchangeChips(Hero, 4));

        Assert.Equal(0, GetChipCount(Hero));
        Assert.Equal(7 * Tables.ItemDataByID[Chip].ManagerChipDiscount, Inventory.GetCountByID(Const.JewelID));
    }

    [Fact]
    public void Moving_a_hero_frees_both_places_first()
    {
        Set(21, rank: 1);
        Set(31, rank: 1);
        Home.ManagerDatas[1] = Home.ManagerDatas[3] = new(0, 1);
        Assign(1, 21);
        Assert.Equal((true, 31, 3), (TryGetCanPlan(out int area, out int idle), area, idle));
        Assign(3, 31);
        Assert.False(TryGetCanPlan(out _, out _));
        List<(int, int)> events = [];
        EventManager.instance.AddListener<InstructorPlanEvent>(e => events.Add((e.areaId, e.instructorId)));

        Assign(1, 31);

        Assert.Equal([(0, 3), (0, 1), (31, 1)], events);
        Assert.Equal([new(1, 31)], Home.managerPlanDatas.Value);
    }

    [Fact]
    public void The_list_begins_with_the_strongest_and_goes_on_with_those_nearest_to_joining()
    {
        (Home.ManagerDatas[1], Home.ManagerDatas[3]) = (new(0, 1), new(2, 30));
        Inventory.AppendByID(InstructorItems.ChipOf(6), InstructorRows.Base(6).UnlockNeedChipCount);
        Inventory.AppendByID(InstructorItems.ChipOf(2), InstructorRows.Base(2).UnlockNeedChipCount - 1);

        Assert.Equal([3, 1, 6, 2, 11], Sort(All()).Take(5));
    }
}
