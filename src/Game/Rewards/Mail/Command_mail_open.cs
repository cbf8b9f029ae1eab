namespace Kelvory.Game.Rewards.Mail;

/// <summary>Marks a mail as read and makes the mailbox show it.</summary>
public sealed class Command_mail_open : Command
{
    public required MailView.class_mail mail;

    protected override void OnExecute()
    {
        mail.read = true;
        mail.CheckNeedDeleteNextDay();
        EventManager.instance.Raise(new MailView.Event_openMail { mail = mail });
    }
}
