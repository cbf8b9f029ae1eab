/*
 * Changes the scores of two entries in place, sorts the ranking again and logs the fight, for the
 * player's own challenges and for the daily attacks of rivals alike. One of the two entries must
 * be the player, since the record and the result are told from that side. Saving is left to the
 * caller.
 */
using Kelvory.Game.Config;

namespace Kelvory.Game.BattleModes.Arena.Rules;

/// <summary>Settles fights between the player and a rival: the scores, the ranking and the list of fights.</summary>
public static class LeagueFights
{
    private const int MostRecords = 10;
    private const long RecordSeconds = 3 * TimeSpan.SecondsPerDay;

    /// <summary>Moves points from the loser to the winner. <paramref name="isWin"/> is the challenger's.</summary>
    /// <returns>The outcome from the player's side.</returns>
    public static ArenaResultContent.ArenaResultContentData Settle(
        ArenaSystem.Data league, ArenaSystem.ItemData challenger, ArenaSystem.ItemData defender, bool isWin)
    {
        // Both amounts are drawn separately, so the winner may gain 25 while the loser drops only
        // 15.
        int gain = Draw("竞技场挑战成功增加分数范围", "20-30");
        int loss = Draw("竞技场挑战失败减少分数范围", "10-20");
        var (winner, loser) = isWin ? (challenger, defender) : (defender, challenger);
        winner.score += gain;
        loser.score -= loss;
        league.Sort();

        bool playerWon = winner.is_self;
        Record(league, new(challenger.id, defender.id, isWin, playerWon ? gain : -loss, Time.Ticks));
        // Clearing the id keeps the next Open from settling this challenge again as an interrupted
        // one.
        if (challenger.is_self)
            league.challege_team_id = 0;
        else
            league.record_red_point = true;

        var (me, rival) = playerWon ? (winner, loser) : (loser, winner);
        return new ArenaResultContent.ArenaResultContentData
        {
            isWin = playerWon,
            myName = Rivals.NameOf(me),
            myHead = Rivals.HeadOf(me),
            myScore = me.score,
            myScore_change = playerWon ? gain : loss,
            enemyName = Rivals.NameOf(rival),
            enemyHead = Rivals.HeadOf(rival),
            enemyScore = rival.score,
            enemyScore_change = playerWon ? loss : gain,
        };
    }

    private static int Draw(string parameter, string usual) =>
        new ConfigUtil.IntDesc(Const.GetParamater(parameter) is { Length: > 0 } text ? text : usual);

    private static void Record(ArenaSystem.Data league, ArenaSystem.RecordData fight)
    {
        // Expired fights go first, at an age of exactly three days too; only then may the oldest
        // remaining one have to make room.
        league.records.RemoveAll(old => fight.time - old.time >= RecordSeconds);
        if (league.records.Count >= MostRecords)
            league.records.RemoveAt(0);
        league.records.Add(fight);
    }
}
