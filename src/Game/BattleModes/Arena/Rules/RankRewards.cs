using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Rewards.Mail;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;

namespace Kelvory.Game.BattleModes.Arena.Rules;

/// <summary>What the ranks of a league are paid, each day and at its end.</summary>
public static class RankRewards
{
    /// <summary>The rows of a league group. Each covers the ranks from its own up to that of the next row.</summary>
    public static List<Arena_RankReward> GetRewardCfgs(int group) =>
        TableManager.It.table.Arena_RankReward.FindAll(row => row.Group == group);

    /// <summary>The row for a position in the ranking, counted from 0.</summary>
    public static Arena_RankReward GetRewardCfg(int rank, int group)
    {
        var rows = GetRewardCfgs(group);
        return rows.FindLast(row => row.Sort <= rank + 1) ?? rows[0];
    }

    /// <summary>Mails the player the reward of the present rank.</summary>
    internal static void Mail(ArenaSystem.Data league, int mailId, int report, Func<Arena_RankReward, string> reward)
    {
        int position = league.MyPosition;
        var row = GetRewardCfg(position, league.group);
        GameApp.SendCommand(new Command_mail_send
        {
            mailId = mailId,
            awardStr = reward(row),
            param0 = $"{position + 1}",
        });
        SDKManager.LogRewardGet(report, row.Sort);
    }
}
