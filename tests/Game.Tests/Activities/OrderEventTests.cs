/*
 * Plays the order-score event through the running game: the rivals' scoring, milestones, packs,
 * adverts, the announcement and the payment after the end. Each play test calls Begin first and
 * then works on the state behind Contest. GetData() gives the live record, so a test writes scores
 * or end_time straight into it to set up a situation. Time passes only through Play, Restart and
 * Wall, so what happens at the end of an event is reached by moving the clock or the end.
 */
using Kelvory.Game.Activities.OrderEvent;
using Kelvory.Game.Activities.OrderEvent.Windows;
using Kelvory.Game.BaseMap.Orders;
using Kelvory.Game.Config;
using Kelvory.Game.Core;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Platform.Adverts;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Ads;
using Kelvory.Game.Shop.Goods;
using Kelvory.Game.Tests.BaseMap.Orders;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Panels;

namespace Kelvory.Game.Tests.Activities;

public sealed class OrderEventTests : OrdersPlayTest
{
    private static IndentActiveSystem Contest => GameApp.GetSystem<IndentActiveSystem>();

    /// <summary>
    /// A score is the gain times the share in percent, plus the unscaled base, moved up to the next
    /// multiple of five. 200 at 50% is 100, plus 10 is 110, and that gives 115: an exact multiple
    /// still moves on, and so even a gain of 0 scores 5.
    /// </summary>
    [Theory]
    [InlineData(0, 50, 0, 5)]
    [InlineData(200, 50, 10, 115)]
    [InlineData(100, 100, 0, 105)]
    public void A_rival_scores_the_next_multiple_of_five(int gain, int share, int basePoints, int points) =>
        Assert.Equal(points, RivalScores.Points(gain, share, basePoints, pacePercent: 100));

    [Fact]
    public void An_event_pays_its_band_by_one_mail_and_the_next_starts_on_the_grid()
    {
        Begin(E_unlock.限时活动_订单积分);
        long start = Contest.GetData()!.start_time;
        // The orders are drawn again after the event has begun, because only then is the score
        // item expected as the last reward of the first order.
        IndentCore.Reset();
        Assert.Equal(IndentActiveSystem.ScoreItemID, IndentCore.Data.indents[0].rewards[^1].ID);

        // Fifth, out of the rivals' reach in either direction.
        Contest.GetData()!.items.Take(4).ToList().ForEach(rival => rival.score = 900_000);
        GameApp.GetSystem<RewardSystem>().AddReward(IndentActiveSystem.ScoreItemID, 500);
        Contest.GetData()!.my_last_score = 500;
        // The first restart comes after the event's end and settles it. The second one must not
        // settle it again, which Assert.Single on the mails would catch.
        Restart(TimeSpan.FromDays(4));
        Restart();
        Assert.False(Contest.IsOpen);
        Assert.False(ShopGoods.Take(TableManager.It.table.IndentActive_Package[0].ShopID));
        var mail = Assert.Single(Save.mails, mail => mail.id == 510);
        Assert.Equal(("5", "(11,2)|(998,12)|(2,90)"), (mail.param0, mail.specialAwardStr));

        Restart(TimeSpan.FromDays(18));
        // By now 22 days have passed, yet the new event starts 21 days after the old one: its
        // start is reckoned from the grid and not from the moment the player returns.
        Assert.Equal(start + 21 * TimeSpan.SecondsPerDay, Contest.GetData()!.start_time);
        Assert.Equal((true, 0, 50), (Contest.IsOpen, Contest.GetMyScore(), Contest.GetData()!.items.Count));
    }

    [Fact]
    public void Milestones_and_packs_are_taken_once_and_the_window_follows_a_new_event()
    {
        Begin(E_unlock.限时活动_订单积分);
        // 120 points are more than the first milestone's 100, so the milestone can be claimed and
        // its progress text must stop at 100/100.
        Contest.AddMyScore(120);
        Wall.Advance(TimeSpan.FromMinutes(10));
        Play(1, 10);
        Contest.GetData()!.AutoAddRobotScore();
        GoHome();
        // Counted before both the milestone and the free pack are taken, so the +2 below covers
        // the two together.
        int keys = Items.GetCountByID(Const.SilverKey);
        var window = Open();
        Tap(window.rewardContent.FirstCell!.btnFunc);
        // The tap has already taken this milestone, so claiming the same row again yields null.
        Assert.Null(Contest.Claim(TableManager.It.table.IndentActive_ScoreReward[0]));
        Open();
        Assert.Equal("100/100", window.rewardContent.FirstCell!.progressT.Text);
        for (int tab = 0; tab < window.togs.Count; tab++)
        {
            Tap(window.togs[tab]);
            Play(1, 10);
            Picture($"event-{tab}");
            var list = window.tog2Panels[tab].itemList;
            // A refresh of the top panel must not throw the list back to its head, so each list is
            // scrolled by one row and its position compared before and after.
            list.ShowIndexInScreen(1);
            var place = list.RT.AnchoredPosition;
            UIPanelStack.It.RefreshStackTopPanel();
            Assert.Equal(place, list.RT.AnchoredPosition);
            list.ShowIndexInScreen(0);
        }

        var free = window.tog2Panels[3].itemList.m_InstantiateItems[0].GO.Get<IndentActiveShopListItem>()!;
        Tap(free.btnGroup);
        Assert.True(free.soldOutShow.Active);
        Assert.Equal(keys + 2, Items.GetCountByID(Const.SilverKey));

        // A new event replaces the running one. The earlier window reference is read after Open,
        // so the check relies on the panel being the same instance, now showing last place and no
        // points.
        Contest.StartNew(Time.Ticks, 600);
        Tap(Open().togs[2]);
        var mine = ((IndentAciveSortContent)window.tog2Panels[2]).myItem;
        Assert.Equal(("50", "0"), (mine.indexT.Text, mine.scoreT.Text));
    }

    [Fact]
    public void An_advert_for_a_pack_pays_after_the_events_end_only_if_it_was_begun_before()
    {
        Begin(E_unlock.限时活动_订单积分);
        // With adverts switched off by purchase, the tap would not have to wait for one, and the
        // event could not end in between.
        SaveMgr.It.adFree.Value = false;
        int cards = Items.GetCountByID(Const.TimeCardID);
        var window = Open();
        Tap(window.togs[3]);
        Play(1, 10);
        var pack = window.tog2Panels[3].itemList.m_InstantiateItems[1].GO.Get<IndentActiveShopListItem>()!;
        Tap(pack.btnGroup);
        // Ends the event while the advert is still running. The pack was begun in time, so its 15
        // cards are still paid once the advert has played out.
        Contest.GetData()!.end_time = Time.Ticks;
        Play(TownCrier.Seconds + 1, 20);
        Assert.Equal(cards + 15, Items.GetCountByID(Const.TimeCardID));

        // The reward window is closed first, so that the second tap meets the pack itself. With
        // the event over, that tap must start no advert.
        UI.Close<RewardResultContent>();
        Play(1, 10);
        Tap(pack.btnGroup);
        Assert.False(SDK_Ads.It.IsShowing);
    }

    [Fact]
    public void The_announcement_counts_up_to_a_new_score_and_leads_to_the_event()
    {
        Begin(E_unlock.限时活动_订单积分);
        var console = new OrderEventDebugEntries();
        console.AnnounceEvent();
        Settle();
        var window = UI.Find<IndentActiveBeginContent>()!;
        console.AddScore();
        Play(.5, 20);
        // Half a second in, the text must be on its way, with two digits, before it arrives at
        // 100. The score may pass the target of 40, unlike the capped milestone text.
        Assert.Matches(@"^\d\d/40$", window.progress.scoreT.Text);
        Play(1, 20);
        Assert.Equal("100/40", window.progress.scoreT.Text);
        Enter<Panel_IndentAcive>(window.btnFunc);
    }

    /// <summary>
    /// Goes home first, so it can also be called while the window or another one is open, and lets
    /// .6 seconds pass before the caller taps anything.
    /// </summary>
    private Panel_IndentAcive Open()
    {
        GoHome();
        var window = UI.Open<Panel_IndentAcive>()!;
        Play(.6, 20);
        return window;
    }
}
