/*
 * Draws one mail as a row and sends Command_mail_open for it on a tap. Being read and being
 * collected are separate states: the first drives the red point and the envelope, the second the
 * item icon.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Rewards.Mail;

/// <summary>A row of the mailbox.</summary>
public sealed class PB_mail : Component
{
    [Node(".")] public Button button = null!;
    [Node(".")] public Image ground = null!;
    public Image mail_icon = null!;
    public SceneObject red = null!;
    public Label title_txt = null!;
    public Label day_txt = null!;

    /// <summary>Shown while there is something to collect.</summary>
    public SceneObject item_icon = null!;

    public void Show(MailView.class_mail mail)
    {
        button.SetListener(() => GameApp.SendCommand(new Command_mail_open { mail = mail }));
        // A mail that was read but not collected keeps the plain row; the done look needs both.
        ground.Sprite = SpriteHelper.GetSprite(mail.read && mail.getAward ? "row_done" : "row");
        mail_icon.Sprite = SpriteHelper.GetSprite(mail.read ? "mail_icn_email1" : "mail_icn_email2");
        (red.Active, item_icon.Active) = (!mail.read, !mail.getAward);
        title_txt.Text = mail.Title();
        day_txt.Text = LanguageConfig.Format("邮件自动删除时限", mail.DaysLeft());
    }
}
