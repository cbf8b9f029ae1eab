using System.Text.RegularExpressions;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Rewards.Mail;

/// <summary>Puts a mail on top of the mailbox.</summary>
public sealed partial class Command_mail_send : Command
{
    private const int DaysKept = 31;

    /// <summary>Its row in the table of mails.</summary>
    public int mailId;

    /// <summary>Its reward text; empty to use the row's.</summary>
    public string awardStr = "";

    /// <summary>A line below the rewards.</summary>
    public string desStr = "";

    // What fills the placeholders of the row's description.
    public string param0 = "";
    public string param1 = "";
    public string param2 = "";

    [GeneratedRegex(@"\{\d+\}")]
    private static partial Regex Placeholder { get; }

    protected override void OnExecute()
    {
        var mail = new MailView.class_mail
        {
            id = mailId,
            deleteDay = GameApp.GetUtility<TimeUtility>().GetRealTimeDate().AddDays(DaysKept),
            specialAwardStr = awardStr,
            desAwardStr = desStr,
            param0 = param0,
            param1 = param1,
            param2 = param2,
        };
        mail.getAward = mail.GetAwardStr() == "";
        var save = GameApp.GetModel<SaveModel>();
        save.ReceiveMail = true;
        save.mails.Insert(0, mail);
        CheckParameters();
        EventManager.instance.Raise(new MailView.Event_arrived());
    }

    private void CheckParameters()
    {
        if (!TableManager.It.table.GameMailDataByMailID.TryGetValue(mailId, out var row))
            return;
        string[] given = [param0, param1, param2];
        int needed = Placeholder.Count(LanguageConfig.Get(row.MailDec));
        if (needed <= given.Length && given.Take(needed).Any(string.IsNullOrEmpty))
            Log.Error($"【发送邮件错误】{mailId}需要{needed}个参数");
    }
}
