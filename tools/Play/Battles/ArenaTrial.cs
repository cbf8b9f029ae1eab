using Kelvory.Game.Battle.Commands;
using Kelvory.Game.BattleModes.Arena.Rules;
using Kelvory.Game.Managers;
using Kelvory.Play.Playing;

namespace Kelvory.Play.Battles;

/// <summary>Judges the arena's bands of strength in the real game, without drawing.</summary>
public static class ArenaTrial
{
    // The stages that the plan expects around the fifth day.
    private const int FirstStage = 24, Armies = 8;
    private const int RivalsOfABand = 10;

    /// <summary>Fights rivals of each band with each army. False if a weaker band is beaten less often.</summary>
    public static bool FightBands(Options options, TextWriter output)
    {
        using var session = new Session(options);
        var commander = new Commander(session, options);
        var wins = new SortedDictionary<int, int>();
        foreach (var army in PlannedArmy.ReadAll().Skip(FirstStage - 1).Take(Armies).Select(armies => armies.First()))
        {
            // Rivals are scaled to the best heroes owned, which must not be those of an earlier army.
            foreach (int hero in InstructorUtil.AllUnlocked())
                Session.Home.ManagerDatas[hero] = new(rank: 0, level: 0);
            army.Raise(session);
            var bands = LeagueDraw.Create().items.Where(entry => !entry.is_self).GroupBy(rival => rival.group);
            foreach (var rival in bands.SelectMany(band => band.Take(RivalsOfABand)))
            {
                bool isWon = commander.Fight(new Command_Arena_enterBattle { areaItem = rival }).IsWon;
                wins[rival.group] = wins.GetValueOrDefault(rival.group) + (isWon ? 1 : 0);
            }
        }

        foreach (var (band, won) in wins)
            output.WriteLine($"band {band}: {100 * won / (Armies * RivalsOfABand)} % won");
        return session.Errors.Count == 0 && wins.Values.SequenceEqual(wins.Values.Order());
    }
}
