namespace Kelvory.Game.Rewards.Mail;

/// <summary>Grants and shows the rewards of a mail, once.</summary>
public sealed class Command_mail_getAward : Command
{
    public required MailView.class_mail mail;

    protected override void OnExecute()
    {
        if (mail.getAward)
            return;
        UIManager.It.ShowRewards(mail.Collect());
        mail.CheckNeedDeleteNextDay();
        EventManager.instance.Raise(new Mail_detail.Event_getAward());
    }
}
