/*
 * Checks the income offered after an absence, whether the game was closed or the device slept.
 * Tests boot, move the wall clock and boot again, then read the offered money back as minutes. An
 * offer has to survive kills, restarts and clock changes until it is claimed, and has to be paid
 * once. The last test sets times on the panel directly to check its texts and bar.
 */
using Kelvory.Engine;
using Kelvory.Engine.Input;
using Kelvory.Engine.Storage;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Offline;
using Kelvory.Game.Tests.Home;
using Kelvory.Game.Ui;
using Kelvory.Game.Ui.Panels;
using static Kelvory.Game.Persistence.Cells.SaveDataBase;

namespace Kelvory.Game.Tests.Rewards.Offline;

public class OfflineIncomeTests : HomeTest
{
    /// <summary>
    /// Share of the normal income that is paid for time away; dividing by it turns an offer back
    /// into minutes.
    /// </summary>
    private const double Factor = .2;

    private static OfflinePanel? Offer => OnTop<OfflinePanel>();

    /// <summary>The minutes of income that are on offer. The seconds that a start takes do not show.</summary>
    private static int OfferedMinutes =>
        Offer == null ? 0 : (int)(Offer.getMoney / IncomeUtil.current_income / Factor + .1);

    /// <summary>
    /// Four minutes earn no offer, six are paid in full, and 200 hours are cut to the cap of 180
    /// minutes.
    /// </summary>
    [Theory]
    [InlineData(4, 0)]
    [InlineData(6, 6)]
    [InlineData(170, 170)]
    [InlineData(200 * 60, 180)]
    public void Time_away_is_paid_once_up_to_the_cap(int minutes, int paid)
    {
        Boot();
        Restart(TimeSpan.FromMinutes(minutes));
        Assert.Equal(paid, OfferedMinutes);
        if (Offer is { } offer)
        {
            // Worked out before the click, because claiming changes the coins. OnBack also closes
            // the panel, so calling it after the button must not pay a second time.
            double expected = Base.Coin.Value + offer.getMoney;
            offer.getBtn.button.Click();
            offer.OnBack();
            Assert.Equal(expected, Base.Coin.Value);
            Settle();
        }

        Assert.Null(Offer);
        Restart(TimeSpan.FromMinutes(2));
        Assert.Null(Offer);
    }

    [Fact]
    public void An_offer_that_was_not_claimed_outlives_saves_kills_restarts_and_a_clock_set_back_and_forth()
    {
        Boot();
        Restart(TimeSpan.FromHours(1));
        // Saves while the offer is still open. The Boot that follows has no Quit before it and so
        // acts as a kill; the hour must still be on offer.
        SaveHandler.Save();
        Boot();
        Assert.Equal(60, OfferedMinutes);

        Restart(TimeSpan.FromMinutes(30));
        // New time away is added to the unclaimed offer: 60 + 30 = 90.
        Assert.Equal(90, OfferedMinutes);

        Quit();
        // A clock two days behind must neither shrink the offer nor, once it is set right, count
        // as two days of absence, which would lift the 90 to the cap.
        Wall.AdjustTime(Wall.GetUtcNow().AddDays(-2));
        Boot();
        Assert.Equal(90, OfferedMinutes);

        // Set right again while that run is still on the screen.
        Wall.AdjustTime(Wall.GetUtcNow().AddDays(2));
        Restart();
        Assert.Equal(90, OfferedMinutes);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_kill_after_the_claim_leaves_either_the_coins_or_the_offer(bool saved)
    {
        Boot();
        Restart(TimeSpan.FromHours(2));
        double offered = Offer!.getMoney;
        // Leaving with Escape claims the offer as the button does.
        Press(Key.Escape);
        if (saved)
            SaveHandler.Save();

        Boot();

        // Coins and offer must reach the save together: with a save the coins are there and
        // nothing is offered, without one the full 120 minutes return.
        Assert.Equal((saved, saved ? 0 : 120), (Base.Coin.Value > offered, OfferedMinutes));
    }

    [Fact]
    public void The_advert_pays_four_times()
    {
        Boot();
        Quit();
        Wall.Advance(TimeSpan.FromHours(3));
        Boot(() => Settings.Set("adverts", "unattended"));
        double before = Base.Coin.Value, offered = Offer!.getMoney;

        Click(Offer.ad_getBtn);
        Settle();

        Assert.Null(Offer);
        // The tolerance leaves room for other coins that may come in while the advert plays.
        Assert.Equal(4, (Base.Coin.Value - before) / offered, .05);
    }

    [Fact]
    public void Sleep_is_offered_when_the_player_is_done_with_the_open_window_and_a_second_one_is_not_swallowed()
    {
        Boot();
        UIManager.It.OpenPublishPanel("at work");
        Sleep(minutes: 40);
        // The offer holds back while another window is open and appears once that is closed.
        Assert.Null(Offer);
        UIPanelStack.It.CloseStackTop();
        Settle();
        Assert.Equal(40, OfferedMinutes);

        // This sleep falls while the offer of 40 minutes is still showing. It is not merged into
        // it but follows as an offer of its own after the first is claimed.
        Sleep(minutes: 25);
        Click(Offer!.getBtn);
        Play(1);
        Assert.Equal(25, OfferedMinutes);

        Click(Offer!.getBtn);
        Play(1);
        Restart();
        Assert.Null(Offer);
    }

    [Fact]
    public void A_full_store_says_how_long_the_player_was_away_and_what_the_subscription_adds()
    {
        Boot();
        SaveMgr.It.stats.Set("vip_is_permanent", 1);
        var panel = UIManager.It.Open<OfflinePanel>(UILayer.front)!;

        // The cap is 3 hours plus 1 from the subscription, so 25 hours count as 4 while the full
        // absence is spelled out.
        panel.SetOfflineTime(25 * 3600 + 5);
        Assert.Equal(("4时(Max)", "最多累计 3时+1时"), (panel.time_txt.Text, panel.time_max_txt.Text));
        Assert.Contains(">25时0分钟5秒<", panel.time_out_txt.Text);

        // Exactly at the cap the bar is red, but no time is lost and the absence text stays empty.
        // One hour of four fills a quarter.
        panel.SetOfflineTime(4 * 3600);
        Assert.Equal(("ty_slider_red1", ""), (panel.Fill.Sprite!.Name, panel.time_out_txt.Text));

        panel.SetOfflineTime(3600);
        Assert.Equal(("ty_slider_green1", .25f), (panel.Fill.Sprite!.Name, panel.timeBar.Value));
    }

    private void Sleep(int minutes)
    {
        // Both steps need the same length: the wall clock moves on and the engine is told that
        // this time was slept, without a restart.
        Wall.Advance(TimeSpan.FromMinutes(minutes));
        Application.ReportSleep(TimeSpan.FromMinutes(minutes));
        Play(1);
    }
}
