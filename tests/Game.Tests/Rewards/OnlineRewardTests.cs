/*
 * Follows the series of gifts for time spent online, from the first claim to the reset on the next
 * day. Play time is added straight to the daily statistics, so the wall clock moves separately and
 * a test can place a claim close to midnight. Gifts are claimed through the list, its popup or the
 * system itself.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Platform.Adverts;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Rewards.Online;
using Kelvory.Game.Shell;
using Kelvory.Game.Tests.BaseMap.Orders;

namespace Kelvory.Game.Tests.Rewards;

public sealed class OnlineRewardTests : OrdersPlayTest
{
    private static OnlineRewardSystem Gifts => GameApp.GetSystem<OnlineRewardSystem>();

    [Fact]
    public void Each_gift_waits_from_the_last_claim_and_the_series_begins_again_next_day()
    {
        Begin(E_unlock.在线奖励);
        Assert.Null(Gifts.Claim(afterAdvert: false));
        HavePlayed(5000);
        var list = Enter<OnlineRewardContent>(HomeScreen.btnOnlineReward.btn);
        Tap(list.btnFree);
        // The 5000 seconds played exceed what the first gift needed, but the surplus does not
        // carry over: the second wait starts in full at the claim. Two seconds are allowed for
        // play in between.
        Assert.InRange(Gifts.NextRewardNeedTime(), Gifts.Steps[1].NeedTime - 2, Gifts.Steps[1].NeedTime);
        GoHome();

        HavePlayed(Gifts.Steps[1].NeedTime);
        int cards = Items.GetCountByID(Const.TimeCardID);
        Enter<OnlineRewardContent>(HomeScreen.btnOnlineReward.btn);
        Picture("online-list");
        var popup = Enter<OnlineRewardPopupContent>(list.itemUIs.Shown.ElementAt(1));
        Picture("online-popup");
        Tap(popup.btnAd);
        // Reports the advert's success a second time; the gift must still pay its 10 cards once.
        popup.btnAd.OnSeccessCustomEvent!();
        Assert.Equal(cards + 10, Items.GetCountByID(Const.TimeCardID));

        while (!Gifts.IsFinishAll())
        {
            HavePlayed(1000);
            // A refused claim fails here, so the loop cannot run on without end.
            Assert.NotNull(Gifts.Claim(afterAdvert: false));
        }

        GoHome();
        Assert.False(HomeScreen.btnOnlineReward.btn.Object.Active);
        Restart(TimeSpan.FromDays(1));
        Assert.Equal((0, false), (Gifts.GetRewardIndex(), Gifts.IsDue));
    }

    [Fact]
    public void An_advert_that_ends_after_midnight_pays_what_was_due_before()
    {
        Begin(E_unlock.在线奖励);
        // Without the ad-free state the tap has to play an advert, which lasts past midnight
        // below.
        SaveMgr.It.adFree.Value = false;
        HavePlayed(100);
        Gifts.Claim(afterAdvert: false);
        HavePlayed(1000);
        int cards = Items.GetCountByID(Const.TimeCardID);
        var list = Enter<OnlineRewardContent>(HomeScreen.btnOnlineReward.btn);
        Wall.Advance(TimeSpan.FromSeconds(Game.Core.Time.GetSecondsToTomorrow() - 2));
        Tap(list.btnAd);
        Play(TownCrier.Seconds + 1, 20);
        Assert.Equal(cards + 10, Items.GetCountByID(Const.TimeCardID));
        // A second login day proves that midnight passed during the advert. The late payment must
        // not use up the first gift of the new day.
        Assert.Equal((2, 0), (Save.task_history_loginNum, Gifts.GetRewardIndex()));
    }

    private static void HavePlayed(int seconds) => SaveMgr.It.dailyStats.Add("online_time", seconds);
}
