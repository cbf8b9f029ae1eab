/*
 * Works through the gifts of the home screen, one kind for each Follow. Next picks the method for
 * the first gift that is waiting, IsDue only asks whether there is one, and Follow asks again and
 * runs it. The methods then open the window behind that button and mostly wait for the game's own
 * data to confirm the claim.
 */
using Kelvory.Game.Activities.Lists;
using Kelvory.Game.Activities.LuckySpin;
using Kelvory.Game.Activities.OrderEvent;
using Kelvory.Game.Activities.OrderEvent.Windows;
using Kelvory.Game.Activities.SignIn;
using Kelvory.Game.Rewards.Mail;
using Kelvory.Game.Rewards.Online;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop.DailyPacks;
using Kelvory.Game.Ui.Items;
using Kelvory.Play.Journey.Hands;

namespace Kelvory.Play.Journey.Habits;

/// <summary>Takes the gifts behind the red points of the home screen.</summary>
internal sealed class Gifts : Habit
{
    protected override bool IsDue => Next != null;

    /// <summary>
    /// The order is the priority, and the methods are only named here, not called. With both mail
    /// and a free spin waiting, the mail is read now and the spin is found by a later check.
    /// </summary>
    private Action? Next =>
        Beckons(Home.btn7Day) ? SignIn
        : Beckons(Home.btnOnlineReward.btn) ? TakeGiftForTimePlayed
        : Beckons(Home.btnMail) ? ReadMail
        : IsShown(Home.btnLuckySpin) && CanSpin ? Spin
        : Beckons(Home.btnDailyPackage) ? TakeFreePacks
        : IsShown(Home.btnLimitActive) && OrderEvent.TaskHasRedpoint() ? TakeMilestone
        : null;

    private static bool CanSpin => LuckySpinCtrl.can_use_by_free || LuckySpinCtrl.Tickets > 0;

    private static IndentActiveSystem OrderEvent => GameApp.GetSystem<IndentActiveSystem>();

    protected override void Follow() => Next!();

    private void SignIn()
    {
        var window = Hand.Open<Daily7DayContent>(Home.btn7Day);
        // An index past the end of the list yields null and so means the separate last item: with
        // six items in the list, index 6 falls through to item7.
        Hand.Click(window.itemUIs.ElementAtOrDefault(Daily7DayCtrl.CurrentIndex) ?? window.item7,
            () => Daily7DayCtrl.TodayRewarded);
    }

    private void TakeGiftForTimePlayed()
    {
        var gifts = GameApp.GetSystem<OnlineRewardSystem>();
        // Read before the click for two uses: it picks the gift in the list, and a change of it
        // proves the claim.
        int step = gifts.GetRewardIndex();
        var list = Hand.Open<OnlineRewardContent>(Home.btnOnlineReward.btn);
        // Both windows share a base type with the free button, so only the way there differs: the
        // first time through the popup of the single gift, later straight from the list.
        OnlineRewardWindow window = IsFirstTime("tap a gift")
            ? Hand.Open<OnlineRewardPopupContent>(list.itemUIs.Shown.ElementAt(step))
            : list;
        Hand.Click(window.btnFree, () => gifts.GetRewardIndex() != step);
    }

    private void ReadMail()
    {
        var window = Hand.Open<MailView>(Home.btnMail);
        // Claiming goes before deleting, and is complete only when all mails are both read and
        // rewarded.
        Hand.Click(window.Button_ClaimAll, () => Save.mails.TrueForAll(mail => mail.read && mail.getAward));
        Hand.Time.Frame();
        Hand.Click(window.Button_Delete, () => Save.mails.Count == 0);
    }

    private void Spin()
    {
        var window = Hand.Open<LuckySpinContent>(Home.btnLuckySpin);
        // A free spin goes before a ticket; CanSpin has made sure that one of them is there.
        Hand.Open<RewardResultContent>(LuckySpinCtrl.can_use_by_free ? window.btnFree : window.btnCost);
    }

    private void TakeFreePacks()
    {
        var window = Hand.Open<DailyPackgeContent>(Home.btnDailyPackage);
        bool isDaily = DailyGoods.DailyPackageRedPoint();
        // The check, the tab and the page must belong to the same kind of pack. If both kinds
        // wait, the daily one is taken and the weekly one is left for later.
        Func<bool> isLeft = isDaily ? DailyGoods.DailyPackageRedPoint : DailyGoods.WeekPackageRedPoint;
        var (tab, page) = isDaily ? (window.btnDaily, window.dailyContent) : (window.btnWeek, window.weekContent);
        Hand.Click(tab);
        Hand.Click(page.packageItems[0].btnGroup.btnFunc, () => !isLeft());
    }

    private void TakeMilestone()
    {
        var list = Hand.Open<LimitActiveListContent>(Home.btnLimitActive);
        var window = Hand.Open<Panel_IndentAcive>(list.indentActive);
        Hand.Open<RewardResultContent>(window.rewardContent.FirstCell!.btnFunc);
    }
}
