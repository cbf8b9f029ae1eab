/*
 * Checks the seven-day sign-in, first by claiming from Daily7DayCtrl directly and then through the
 * window in the lobby. Nothing can be claimed until Open has unlocked the feature. After that each
 * claim uses up the day, and only moving Wall to a later day makes the next card available.
 */
using Kelvory.Engine.Input;
using Kelvory.Game.Activities.SignIn;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Tests.Home;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Tests.Activities;

public class SignInTests : HomeTest
{
    private static int Jewels => SaveMgr.It.InventoryCtrl.GetCountByID(Const.JewelID);

    [Fact]
    public void One_card_is_paid_for_each_day_of_coming_and_the_second_week_pays_its_own_gifts()
    {
        Boot();
        Assert.Empty(Daily7DayCtrl.Claim());
        Open(E_unlock.签到);
        for (int day = 1; day <= Daily7DayCtrl.Days; day++)
        {
            Assert.NotEmpty(Daily7DayCtrl.Claim());
            Assert.Empty(Daily7DayCtrl.Claim());
            // The gaps grow from one day to seven, which shows that cards follow the days of
            // coming: a missed day skips no card.
            Wall.Advance(TimeSpan.FromDays(day));
            Play(.5, 10);
        }

        Assert.Equal("(2,30)", Daily7DayCtrl.Claim().Single().ToString());
    }

    [Fact]
    public void The_window_pays_on_closing_also_on_the_next_day_of_the_same_run()
    {
        Boot();
        Open(E_unlock.签到);
        int jewels = Jewels;
        for (int day = 0; day < 2; day++)
        {
            var window = Enter<Daily7DayContent>(Lobby.btn7Day);
            // The seventh card is not due in either round, so tapping it only brings up the
            // refusal toast.
            Click(window.item7);
            Assert.Equal(LanguageConfig.Get("不可领取"), Toast);
            Click(window.itemUIs[day]);
            Play(.6);
            Assert.NotNull(OnTop<RewardResultContent>());
            // The jewel count is taken before the loop, so the same +50 in both rounds means that
            // the first card pays the 50 jewels and the second pays none.
            Assert.Equal((day + 1, jewels + 50), (Daily7DayCtrl.CurrentIndex, Jewels));
            Press(Key.Escape);
            Wall.Advance(TimeSpan.FromDays(1));
            Play(2, 20);
        }
    }
}
