/*
 * Checks which windows come up by themselves over the home screen, and in what order: at the start
 * of a session, after a box was opened and after a level-up. Time away is simulated by restarting
 * with a time span. AssertWindows then walks through the expected sequence with Escape and ends by
 * demanding the home screen itself.
 */
using Kelvory.Engine.Input;
using Kelvory.Game.Activities.SignIn;
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Home.Levels;
using Kelvory.Game.Home.Offers;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Rewards.Offline;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop.NoAdverts;
using Kelvory.Game.Shop.ThreeDayGift;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Panels;

namespace Kelvory.Game.Tests.Home;

public class OfferTests : HomeTest
{
    [Fact]
    public void A_session_begins_with_the_offline_income_and_then_one_offer_after_the_other()
    {
        Boot();
        Open(E_unlock.离线收益, E_unlock.签到, E_unlock.去广告, E_unlock.特惠礼包);
        Restart(TimeSpan.FromHours(3));
        AssertWindows(typeof(OfflinePanel), typeof(Daily7DayContent), typeof(RewardResultContent));

        // After the longer absence the two purchase offers come between the offline income and the
        // sign-in.
        Restart(TimeSpan.FromHours(12));
        AssertWindows(
            typeof(OfflinePanel), typeof(NoAdContent), typeof(IAPRewardContent), typeof(Daily7DayContent),
            typeof(RewardResultContent));
    }

    [Fact]
    public void The_first_day_does_not_come_again_a_month_later()
    {
        Boot();
        Assert.True(Save.CheckIsFirstDay());
        GameApp.SendCommand(new Command_appenUI_afterOpenAnyBox());
        Assert.False(Save.PopChainePackage1);

        // The span leads to the same day of the next month, whatever the month's length, so a
        // check that compared only the day number would take it for the first day again.
        Restart(Wall.GetUtcNow().AddMonths(1) - Wall.GetUtcNow());
        GameApp.SendCommand(new Command_appenUI_afterOpenAnyBox());
        Assert.True(Save.PopChainePackage1);
    }

    [Fact]
    public void Home_level_7_is_followed_by_the_offer_to_remove_the_adverts()
    {
        Boot();
        Open(E_unlock.去广告);
        Base.FactoryLevel.Value = 6;
        // The single star lifts the home from level 6 to 7.
        GameApp.GetSystem<RewardSystem>().AddReward(Const.StarID, 1);
        Play(2, 20);
        Picture("level up");
        AssertWindows(typeof(HomeLevelUpgradeContent), typeof(NoAdContent));
    }

    /// <summary>
    /// Each opens alone over the home screen; Escape goes to the next, and finally to the home screen.
    /// </summary>
    private void AssertWindows(params Type[] windows)
    {
        foreach (var window in windows)
        {
            Play(1, 20);
            // A window can carry several handlers, so the expected type may be any of them.
            Assert.Contains(window, UIPanelStack.It.Top()!.handlers.Select(logic => logic.GetType()));
            // The home screen and one offer; a third entry would mean that offers pile up.
            Assert.Equal(2, UIPanelStack.It.StackPanels.Count);
            Press(Key.Escape);
        }

        Play(1, 20);
        Assert.NotNull(OnTop<HomeContent>());
    }
}
