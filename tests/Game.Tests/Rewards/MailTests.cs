/*
 * Sends mails by command and follows them through the mail window: reading, claiming singly or
 * together, previewing, deleting and expiring. Jewel counts taken before a claim show what was
 * paid, and repeated claim commands must add nothing. Mails with an unreadable reward, an unknown
 * item or an unknown id are mixed in to show that the rest still pay.
 */
using Kelvory.Engine.Input;
using Kelvory.Game.Config;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Rewards.Mail;
using Kelvory.Game.Shell;
using Kelvory.Game.Tests.BaseMap.Orders;

namespace Kelvory.Game.Tests.Rewards;

public sealed class MailTests : OrdersPlayTest
{
    [Fact]
    public void Mails_pay_once_and_a_broken_one_holds_no_other_back()
    {
        Begin(E_unlock.邮件);
        Send(101, "(2,100)");
        Send(102, "(2,oops)");
        Send(400, "(123456,1)|(2,3)");
        Send(7777, "(2,4)");
        // The latest mail comes first in the list and in Save.mails, so this one is the first row
        // below, and its rank 3 must appear in the detail text.
        Send(510, "(2,50)|(10,2)", rank: "3");
        int jewels = Items.GetCountByID(Const.JewelID);
        var box = Enter<MailView>(HomeScreen.btnMail);
        Picture("mail-list");

        Tap(box.Rows.First());
        Assert.Contains("3", box.Mail_detail.detail_des_txt.Text);
        Picture("mail-detail");
        Tap(box.Mail_detail.detail_getBtn);
        // Claims the same mail again by command; the total must still rise by just 50.
        GameApp.SendCommand(new Command_mail_getAward { mail = Save.mails[0] });
        Assert.Equal(jewels + 50, Items.GetCountByID(Const.JewelID));
        GoHome();

        Enter<MailView>(HomeScreen.btnMail);
        Tap(box.Rows.ElementAt(1));
        Press(Key.Escape);
        Tap(box.Button_ClaimAll);
        GameApp.SendCommand(new Command_mail_open_all());
        // 157 is the 50 already claimed plus 100 from mail 101, 3 from the known part of 400 and 4
        // from 7777, whose id is reported as an error but which still pays. The second command
        // adds nothing.
        Assert.Equal(jewels + 157, Items.GetCountByID(Const.JewelID));
        GameApp.SendCommand(new Command_mail_delete_all_readyAndGetAward());
        // Mail 102 could not be claimed because its count is unreadable, so the deletion of
        // claimed mails leaves it.
        Assert.Equal(102, Assert.Single(Save.mails).id);
        Assert.Single(box.Rows);
        // The list is still open and has to gain the row without being entered again.
        Send(101, "(2,5)");
        Assert.Equal(2, box.Rows.Count());
        ExpectError("7777");
        ExpectError("123456");
        ExpectError("mail 102");
    }

    [Fact]
    public void The_preview_adds_up_what_waits_and_a_mail_of_unknown_items_is_finished_by_reading_it()
    {
        Begin(E_unlock.邮件);
        var console = new MailDebugEntries();
        console.SendMail();
        console.SendMail();
        Send(101, "(123456,1)");
        int jewels = Items.GetCountByID(Const.JewelID);
        var box = Enter<MailView>(HomeScreen.btnMail);
        Tap(box.Rows.First());
        Tap(box.Mail_detail.detail_getBtn);
        // Claiming a mail with nothing but an unknown item marks it as done, so it cannot stay
        // unclaimed for good. The two console mails are still waiting.
        Assert.Equal([true, false, false], Save.mails.Select(mail => mail.getAward));

        console.PreviewGifts();
        Frames(1);
        Picture("mail-preview");
        Assert.Equal(2, box.Mail_getAllAward.getAllAwardAwardContainer.itemUIs.Count);
        Tap(box.Mail_getAllAward.getAllAward_getBtn);
        Assert.Equal(jewels + 200, Items.GetCountByID(Const.JewelID));
        ExpectError("123456");
    }

    [Theory]
    [InlineData(101, false, 29 * 24, true)]
    [InlineData(101, false, 30 * 24 + 1, false)]
    [InlineData(501, false, 13, true)]
    [InlineData(501, true, 11, true)]
    [InlineData(501, true, 13, false)]
    public void A_mail_sent_at_noon_expires_after_a_month_or_the_night_after_its_use(
        int id, bool isCollected, int hours, bool stays)
    {
        Boot();
        Send(id, "(2,1)", rank: "1");
        if (isCollected)
            GameApp.SendCommand(new Command_mail_open_all());
        // From noon, 11 hours end at 23:00 and 13 hours at 01:00 the next day, so a collected mail
        // goes with that midnight while an uncollected one stays. Mail 101 stays after 29 days and
        // is gone an hour past 30.
        Wall.Advance(TimeSpan.FromHours(hours));
        GameApp.SendCommand(new Command_mail_check_timePass());
        Assert.Equal(stays, Save.mails.Exists(mail => mail.id == id));
    }

    private static void Send(int id, string reward, string rank = "") =>
        GameApp.SendCommand(new Command_mail_send { mailId = id, awardStr = reward, param0 = rank });
}
