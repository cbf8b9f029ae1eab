/*
 * Ties the home screen's mail button to the saved mails: one that is unread or uncollected gives
 * both the red point and the wobble. Draw passes that state on, and the wobble field remembers
 * whether the animation is already running.
 */
using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Rewards.Mail;

/// <summary>Opens the mailbox. Its icon wobbles while a mail waits.</summary>
public sealed class MailHomeButton() : HomeButton(E_unlock.邮件)
{
    private const float WobbleDegrees = 15;
    private const float WobbleSeconds = .5f;
    private const float RestSeconds = 1;

    private Sequence? wobble;

    public override Button Button => Home.btnMail;

    public override bool HasRedPoint => MailCheckRedPoint();

    public override void Draw() => _setMailTween(MailCheckRedPoint());

    protected override void Enter() => UIManager.It.Open<MailView>();

    private static bool MailCheckRedPoint() =>
        GameApp.GetModel<SaveModel>().mails.Exists(static mail => !mail.read || !mail.getAward);

    private void _setMailTween(bool canOpenAny)
    {
        // Nothing to do while the animation matches the state, so repeated draws do not restart
        // it.
        if (canOpenAny == (wobble != null))
            return;
        var icon = Home.mail_icon;
        wobble?.Kill();
        // A killed wobble may stop in mid-swing, so the icon is set upright first.
        icon.LocalRotation = 0;
        wobble = canOpenAny
            ? icon.Sequence().Append(icon.PunchRotation(WobbleDegrees, WobbleSeconds)).Interval(RestSeconds).Forever()
            : null;
    }
}
