using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Rewards.Mail;

/// <summary>Reads and collects every mail, and shows all rewards in one popup.</summary>
public sealed class Command_mail_open_all : Command
{
    protected override void OnExecute()
    {
        var waiting = GameApp.GetModel<SaveModel>().mails.FindAll(mail => !mail.read || !mail.getAward);
        if (waiting.Count == 0)
            UIManager.It.ShowTips(LanguageConfig.Get("没有可领取奖励的邮件"));

        // One by one, so that a mail that cannot be read does not block the others.
        List<RewardSystem.RewardData> granted = [];
        foreach (var mail in waiting)
        {
            mail.read = true;
            RewardSystem.Combine(granted, mail.Collect());
            mail.CheckNeedDeleteNextDay();
        }

        UIManager.It.ShowRewards(granted);
    }
}
