using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Rewards.Mail;

/// <summary>Removes the mails that have less than a whole day left.</summary>
public sealed class Command_mail_check_timePass : Command
{
    protected override void OnExecute() => GameApp.GetModel<SaveModel>().mails.RemoveAll(mail => mail.DaysLeft() <= 0);
}
