using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Rewards.Mail;

/// <summary>Removes the mails that have less than a whole day left.</summary>
public sealed class Command_mail_check_timePass : Command
{
    protected override void OnExecute()
    {
        var now = Clocks.Wall.GetLocalNow().DateTime;
        GameApp.GetModel<SaveModel>().mails.RemoveAll(mail => (mail.deleteDay - now).Days <= 0);
    }
}
