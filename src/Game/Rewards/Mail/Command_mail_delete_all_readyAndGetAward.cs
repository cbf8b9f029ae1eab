/*
 * Filters the saved mail list in place and shows a toast when nothing matched; MailView redraws
 * its rows on the event, which is raised in either case.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Rewards.Mail;

/// <summary>Removes the mails that have been read and collected.</summary>
public sealed class Command_mail_delete_all_readyAndGetAward : Command
{
    protected override void OnExecute()
    {
        if (GameApp.GetModel<SaveModel>().mails.RemoveAll(mail => mail.read && mail.getAward) == 0)
            UIManager.It.ShowTips(LanguageConfig.Get("没有可删除的邮件"));
        EventManager.instance.Raise(new MailView.Event_deleteAllMail());
    }
}
