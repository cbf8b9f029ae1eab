/*
 * Sends a test mail through Command_mail_send, whose non-empty awardStr replaces the row's reward
 * text, and shows the gift preview, which needs an existing MailView.
 */
using System.ComponentModel;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Debugging;

namespace Kelvory.Game.Rewards.Mail;

/// <summary>The debug console's entries for the mailbox.</summary>
public sealed class MailDebugEntries : IDebugEntries
{
    [Description("Send a mail with a gift")]
    public void SendMail() => GameApp.SendCommand(new Command_mail_send { mailId = 102, awardStr = "(2,100)|(10,1)" });

    [Description("Preview the gifts in the open mailbox")]
    public void PreviewGifts() => UIManager.It.Find<MailView>()!.Mail_getAllAward.Show();
}
