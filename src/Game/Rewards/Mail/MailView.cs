/*
 * Draws the saved mails as rows and lays the detail and the collect-all preview over them. The
 * mail commands change the saved list or its mails and then raise events, on which the view
 * redraws from the save; collecting everything raises none, so CollectAll redraws by itself.
 * OnInit connects the buttons and events, and OnOpen starts with both overlays hidden.
 */
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Lists;

namespace Kelvory.Game.Rewards.Mail;

/// <summary>The mailbox: a list of mails, newest first, and one of them in full on top of it.</summary>
public sealed partial class MailView : UIPanelModule, StatusBar_dynamic.IStatusBarShow, IBackHandler
{
    public FuncButton Button_ClaimAll = null!;
    public FuncButton Button_Delete = null!;
    public ScrollView list = null!;
    public PB_mail PB_mail = null!;
    public Mail_detail Mail_detail = null!;
    public Mail_getAllAward Mail_getAllAward = null!;
    public SceneObject emptyNote = null!;

    /// <summary>The rows that show a mail.</summary>
    public IEnumerable<PB_mail> Rows => rows.Shown;

    /// <summary>
    /// Created on first use, because the template PB_mail is not yet assigned when the view is
    /// constructed.
    /// </summary>
    private CopyList<PB_mail> rows => field ??= new(PB_mail);

    public override void OnInit()
    {
        Button_ClaimAll.AddListener(CollectAll);
        Mail_getAllAward.getAllAward_getBtn.AddListener(CollectAll);
        Button_Delete.AddListener(static () => GameApp.SendCommand(new Command_mail_delete_all_readyAndGetAward()));
        EventManager.instance.AddListener<Event_deleteAllMail>(_ => RefreshView(), Life);
        EventManager.instance.AddListener<Event_arrived>(_ => RefreshView(), Life);
        EventManager.instance.AddListener<Event_openMail>(ShowDetail, Life);
    }

    public override void OnOpen()
    {
        Mail_detail.Hide();
        Mail_getAllAward.Hide();
        list.NormalizedPosition = Vector2.UnitY;
    }

    public override void RefreshView()
    {
        var mails = GameApp.GetModel<SaveModel>().mails;
        rows.Show(mails, static (row, mail) => row.Show(mail));
        emptyNote.Active = mails.Count == 0;
    }

    public E_status_dynamic Status_show() => E_status_dynamic.none;

    /// <summary>Escape closes an open mail first.</summary>
    public bool OnBack()
    {
        // Must be read before the two Hide calls, which clear these flags. The result is true if
        // an overlay was closed, and false if only the list was showing.
        bool isCovered = Mail_detail.Object.Active || Mail_getAllAward.Object.Active;
        Mail_detail.Hide();
        Mail_getAllAward.Hide();
        return isCovered;
    }

    private void CollectAll()
    {
        Mail_getAllAward.Hide();
        GameApp.SendCommand(new Command_mail_open_all());
        RefreshView();
    }

    /// <summary>
    /// Command_mail_open has already set the read flag when it raises this event, so the redraw
    /// shows the row as read.
    /// </summary>
    private void ShowDetail(Event_openMail e)
    {
        Mail_detail.SetMail(e.mail);
        RefreshView();
    }

    /// <summary>A mail has been opened.</summary>
    public sealed class Event_openMail : BaseEvent
    {
        public required class_mail mail;
    }

    /// <summary>The finished mails have been deleted.</summary>
    public sealed class Event_deleteAllMail : BaseEvent;

    /// <summary>A new mail is in the mailbox.</summary>
    public sealed class Event_arrived : BaseEvent;
}
