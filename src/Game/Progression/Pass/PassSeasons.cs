using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Pass.Windows;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Rewards.Mail;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.Pass;

/// <summary>Begins and ends the seasons of the battle pass by the clock.</summary>
internal static class PassSeasons
{
    private const int UnclaimedMail = 400;

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    /// <summary>Ends a season of the battle pass whose time is over, and begins the one that is open.</summary>
    public static void Check()
    {
        var unlocks = GameApp.GetUtility<UnlockUtility>();
        if (BattlePass.Season is { } season && unlocks.CheckActiveInOpenTimeById(season.ID))
            return;
        if (Save.passport_run_id != 0 && !IsYetToBegin(BattlePass.Season))
        {
            MailUnclaimed();
            Save.ResetPassport();
        }

        unlocks.CheckActiveInOpenTime(UnlockUtility.E_activeOpenType.passport, out Save.passport_run_id);
    }

    /// <summary>Mails what was earned in the season and not claimed. Boxes need no gold pass here.</summary>
    public static void MailUnclaimed()
    {
        int[] tracks = [Passport_line.flag_free, Passport_line.flag_gold];
        var levels = BattlePass.Steps.SelectMany(step =>
            tracks.Where(track => BattlePass.CanClaim(step, track)).Select(track => BattlePass.RewardOf(step, track)));
        var boxes = Enumerable.Repeat(
            BattlePass.Season?.Unknow ?? "", Math.Max(0, BattlePass.BoxesFilled - Save.passport_box_getNum));
        string rewards = string.Join('|', levels.Concat(boxes).Where(text => text != ""));
        if (rewards != "")
            GameApp.SendCommand(new Command_mail_send { mailId = UnclaimedMail, awardStr = rewards });
    }

    /// <summary>
    /// Such a season was entered while the computer's clock was ahead. All that the player has in it goes over to the
    /// present one.
    /// </summary>
    private static bool IsYetToBegin(ActiveOpen? season) =>
        season != null && GameApp.GetUtility<TimeUtility>().GetLeftTimeByStamp((long)season.StartTime) > 0;
}
