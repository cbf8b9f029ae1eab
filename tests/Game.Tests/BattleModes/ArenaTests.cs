using Kelvory.Engine.Input;
using Kelvory.Game.Battle;
using Kelvory.Game.BattleModes.Arena;
using Kelvory.Game.BattleModes.Arena.Shop;
using Kelvory.Game.BattleModes.Arena.Windows;
using Kelvory.Game.Config;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Tests.BattleModes;

public class ArenaTests : BattleModeTest
{
    private const int DailyMail = 501, FinalMail = 500;

    private static ArenaSystem Arena => GameApp.GetSystem<ArenaSystem>();

    private static ArenaSystem.Data League => Arena.GetData();

    /// <summary>The arena's mails, the oldest first.</summary>
    private static int[] Mails =>
        [.. Save.mails.Select(mail => mail.id).Where(id => id is DailyMail or FinalMail).Reverse()];

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Each_midnight_mails_once_and_each_Monday_begins_a_league(bool staysOpen)
    {
        // The game starts on a Wednesday.
        BootWithArmy();
        List<int> expected = [];
        for (int day = 1; day <= 14; day++)
        {
            long end = League.end_time;
            Inventory.TryReduceByID(ArenaSystem.ChallengeID, 3);
            League.today_ad_use_count = League.shop_refresh_count = 1;
            League.shop_buy_data[League.shop_buy_data.Keys.Max()] = 1;
            if (staysOpen)
                Wall.Advance(TimeSpan.FromDays(1));
            else
                Restart(TimeSpan.FromDays(1));
            Play(.5, framesPerSecond: 10);

            bool isMonday = day % 7 == 5;
            expected.AddRange(isMonday ? [DailyMail, FinalMail] : [DailyMail]);
            Assert.Equal(expected, Mails);
            Assert.Equal(end + (isMonday ? 7 * TimeSpan.SecondsPerDay : 0), League.end_time);
            Assert.Equal(Enumerable.Range(1, 100), League.items.Select(entry => entry.id).Order());
            Assert.Equal(League.items.OrderByDescending(entry => entry.score), League.items);
            Assert.Equal((5, 2, 0), (Arena.Tickets, Arena.AdvertsLeft, ArenaShop.RedrawPrice));
            Assert.Equal(0, League.shop_buy_data.Values.Sum());
        }
    }

    [Fact]
    public void Weeks_away_pay_the_rest_of_the_old_league_and_a_clock_set_back_and_forth_pays_nothing()
    {
        BootWithArmy();
        Restart(TimeSpan.FromDays(20));
        Play(.5, framesPerSecond: 10);
        int[] mails = [.. Enumerable.Repeat(DailyMail, 5), FinalMail];
        Assert.Equal(mails, Mails);
        Assert.Equal((true, 1000), (Arena.IsOpenNew, Arena.GetMyData().score));

        Inventory.TryReduceByID(ArenaSystem.ChallengeID, 5);
        foreach (int days in (int[])[-3, 3])
        {
            Wall.AdjustTime(Wall.GetUtcNow().AddDays(days));
            Restart();
            Play(.5, framesPerSecond: 10);
        }

        Assert.Equal(mails, Mails);
        Assert.Equal(0, Arena.Tickets);
    }

    [Fact]
    public void A_challenge_costs_a_ticket_and_is_lost_when_it_is_left_or_the_game_is_killed()
    {
        BootWithArmy();
        Click(OpenActivities().arenaItem);
        Click(Await<ArenaContent>().wecomeUI.btnClose);
        ChallengeWeakest();
        Decide(isWin: true);
        var result = Await<ArenaResultContent>();
        Arena.Fight_back(isWin: true);
        int gain = Assert.Single(League.records).scoreChange;
        Assert.InRange(gain, 20, 30);
        Assert.Equal((1000 + gain, gain, 4), (Arena.GetMyData().score, Held(ArenaSystem.ArenaID), Arena.Tickets));
        Assert.Equal($"1000   <color=green>+{gain}</color>", result.myResult.Text);
        Click(result.btnBack);

        // Midnight passes during this one, which waits for its end.
        ChallengeWeakest();
        var battle = Await<BattleView>();
        Wall.Advance(TimeSpan.FromDays(1));
        Play(1, framesPerSecond: 10);
        Assert.Empty(Mails);
        battle.Exit();
        Click(Await<ArenaResultContent>().btnBack);
        Assert.InRange(League.records[1].scoreChange, -20, -10);
        Assert.Equal([DailyMail], Mails);

        int fights = League.records.Count;
        ChallengeWeakest();
        for (int start = 0; start < 2; start++)
        {
            Boot();
            Play(.5, framesPerSecond: 10);
            Assert.Equal((fights + 1, false, 4), (League.records.Count, League.records[^1].isWin, Arena.Tickets));
        }
    }

    [Fact]
    public void Without_a_ticket_or_a_hero_the_player_is_told_and_loses_nothing()
    {
        BootWithArmy(heroLevel: 0);
        Arena.IsOpenNew = false;
        Click(OpenActivities().arenaItem);
        var window = Await<ArenaContent>();
        Click(window.btnFunc);
        var weakest = Await<ArenaChallegeSelectContent>().guide_getLastPerson()!;
        AssertRefused(weakest.btnFunc, LanguageConfig.Get("起码上阵一个"));
        Assert.Equal((5, 0), (Arena.Tickets, League.challege_team_id));

        Inventory.TryReduceByID(ArenaSystem.ChallengeID, 5);
        League.today_ad_use_count = Arena.DailyAdCount;
        Arena.Save();
        Press(Key.Escape);
        Settle();
        AssertRefused(window.btnFunc, LanguageConfig.Get("无竞技场门票"));
    }

    [Fact]
    public void A_double_click_on_the_free_redraw_pays_for_no_second_one()
    {
        BootWithArmy();
        Arena.IsOpenNew = false;
        Inventory.AppendByID(Const.JewelID, 1000);
        int jewels = Held(Const.JewelID);
        Click(OpenActivities().arenaItem);
        Click(Await<ArenaContent>().btnShop);
        var redraw = Await<ArenaShopContent>().btnRefresh;
        Click(redraw);
        Play(.2);
        Click(redraw);
        Assert.Equal((1, jewels), (League.shop_refresh_count, Held(Const.JewelID)));
        Play(1.1);
        Click(redraw);
        Assert.Equal((2, true), (League.shop_refresh_count, Held(Const.JewelID) < jewels));
    }

    private void ChallengeWeakest()
    {
        Click(Await<ArenaContent>().btnFunc);
        Click(Await<ArenaChallegeSelectContent>().guide_getLastPerson()!.btnFunc);
    }
}
