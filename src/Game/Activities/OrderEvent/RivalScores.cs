using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;

namespace Kelvory.Game.Activities.OrderEvent;

/// <summary>How the rivals of the order event score: a little by themselves, and in step with the player.</summary>
internal static class RivalScores
{
    private const int Step = 5;

    /// <summary>The row that says how much is scored after a pause; null when the pause is too short.</summary>
    public static IndentActive_ScoreInscreaseParam? PaceAfter(long seconds) => seconds < 60
        ? null
        : TableManager.It.table.IndentActive_ScoreInscreaseParam
            .TakeWhile(row => row.Min < seconds / 60).LastOrDefault();

    /// <summary>What a rival of a group scores this time, which may be nothing. An unknown group never scores.</summary>
    public static int Draw(int group, int playerGain, IndentActive_ScoreInscreaseParam pace)
    {
        if (!TableManager.It.table.IndentActive_RobotScoreByGroup.TryGetValue(group, out var row))
            return 0;
        return Chance.Range(0, 100) < Count(row.P) ? Points(playerGain, Count(row.L), Count(row.K), Count(pace.J)) : 0;
    }

    /// <summary>The next multiple of five above (a share of the player's gain + a base) times the pace.</summary>
    public static int Points(int playerGain, int sharePercent, int basePoints, int pacePercent) =>
        Step * (int)(((long)playerGain * sharePercent * .01f + basePoints) * pacePercent * .01f / Step + 1);

    private static int Count(string description) => new ConfigUtil.IntDesc(description);
}
