/*
 * Shows the mail given to SetMail and lets the player collect its rewards. SetMail fills the texts
 * and builds the icons, then RefreshView sets what collecting can change: the days left, the
 * button's caption and the taken marks. The button sends Command_mail_getAward, whose event leads
 * back to RefreshView.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Rewards.Mail;

/// <summary>One mail in full, with its attachments.</summary>
public sealed class Mail_detail : UIBase
{
    public Label detail_title_txt = null!;
    public Label detail_des_txt = null!;
    public Label passday_txt = null!;
    public SceneObject award_node = null!;
    public ScrollView scrollRect = null!;
    public SceneObject AwardContainer = null!;
    public Label strAward_des_txt = null!;
    public FuncButton detail_getBtn = null!;
    public Button detail_clickBgBtn = null!;
    public Button detail_clickMask = null!;

    private MailView.class_mail? _mail;
    private List<UI_award_icon> icons = [];

    public void SetMail(MailView.class_mail mail)
    {
        (_mail, Object.Active) = (mail, true);
        detail_title_txt.Text = mail.Title();
        detail_des_txt.Text = mail.Description();
        strAward_des_txt.Text = mail.desAwardStr;
        var awards = GameApp.GetUtility<AwardUtility>();
        awards.Despawner(AwardContainer);
        // Unreadable rewards come back as null and count as none, which hides the award node. The
        // icons must be built before RefreshView, which picks the caption by their number.
        icons = awards.ParseAwardsForUI(mail.ReadRewards() ?? [], AwardContainer);
        award_node.Active = icons.Count > 0;
        scrollRect.NormalizedPosition = Vector2.UnitY;
        RefreshView();
    }

    public void Hide() => Object.Active = false;

    public override void RefreshView()
    {
        if (_mail is not { } mail)
            return;
        // Days are cut to whole ones: 33 hours left show as 1.
        passday_txt.Text = LanguageConfig.Format("邮件自动删除时限", mail.DaysLeft());
        detail_getBtn.SetMainText(icons.Count == 0 ? LL("确定") : mail.getAward ? LL("关闭") : LL("领取"));
        foreach (var icon in icons)
            icon.SetTaken(mail.getAward);
    }

    protected override void OnCreate()
    {
        detail_getBtn.AddListener(() =>
        {
            // A mail of unknown items only is collected too, or it would keep its red point.
            if (_mail!.getAward || icons.Count == 0)
                Hide();
            // This is sent even after hiding; for a collected mail the command returns at once, so
            // nothing is granted twice.
            GameApp.SendCommand(new Command_mail_getAward { mail = _mail });
        });
        detail_clickBgBtn.Clicked += Hide;
        detail_clickMask.Clicked += Hide;
        EventManager.instance.AddListener<Event_getAward>(_ => RefreshView(), Life);
    }

    /// <summary>A mail's rewards have been collected.</summary>
    public sealed class Event_getAward : BaseEvent;
}
