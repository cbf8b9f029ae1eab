using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Rewards.Mail;

/// <summary>Puts a mail on top of the mailbox.</summary>
public sealed class Command_mail_send : Command
{
    private const int DaysKept = 31;

    public int mailId;
    public string awardStr = "";

    protected override void OnExecute()
    {
        var save = GameApp.GetModel<SaveModel>();
        var expiry = Clocks.Wall.GetLocalNow().DateTime.AddDays(DaysKept);
        save.ReceiveMail = true;
        save.mails.Insert(0, new MailView.class_mail { id = mailId, deleteDay = expiry, specialAwardStr = awardStr });
    }
}
