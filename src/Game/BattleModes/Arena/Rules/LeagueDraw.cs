/*
 * Builds a league in memory and picks opponents from it; saving is left to ArenaSystem. Create
 * measures the player's best heroes, has Rival and Manager scale 99 rivals to that power, and adds
 * the player with bare hero ids. ArenaSystem.Open then plays the week's elapsed days through
 * AutoRefresh, which sorts the ranking that Targets relies on.
 */
using Kelvory.Game.BattleModes.Arena.Shop;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using static Kelvory.Game.BattleModes.Arena.ArenaSystem;

namespace Kelvory.Game.BattleModes.Arena.Rules;

/// <summary>Draws the rivals of a new league, and those that the player can challenge.</summary>
public static class LeagueDraw
{
    private const int Entries = 100;
    private const int BandSize = 20;
    private const int FirstScore = 1000;
    private const long Week = 7 * TimeSpan.SecondsPerDay;

    private static Table Tables => TableManager.It.table;

    /// <summary>A league for the present week, before its first day. Its rivals are scaled to the player.</summary>
    public static Data Create()
    {
        int power = ArenaPower.GetMyBestPower(out var ids);
        // The refresh time becomes the last second before this week, so that AutoRefresh counts
        // the week's first day too: on the third day it plays three.
        long end = Time.Ticks + Time.GetSecondsToNextWeek();
        var league = new Data
        {
            group = SaveMgr.It.mainFactory.EvolutionLv.Value,
            my_last_power = power,
            end_time = end,
            last_refresh_time = end - Week - 1,
        };
        foreach (var (index, identity) in RandomUtil.RandomCount(Tables.RobotBaseData, Entries - 1).Index())
            league.items.Add(Rival(index, identity.ID, power));
        league.items.Add(new ArenaSystem.ItemData
        {
            id = Entries,
            is_self = true,
            score = FirstScore,
            managers = [.. ids.Select(id => new ManagerData { id = id })],
        });
        ArenaShop.DrawOffer(league);
        return league;
    }

    /// <summary>One rival from each band of twenty ranks; if possible one who was not challenged today.</summary>
    public static List<int> Targets(Data league) => [.. league.items.Chunk(BandSize).SelectMany(band =>
    {
        // The random start rotates the band: from 17 the order is 17, 18, 19, 0 and so on. OrderBy
        // is stable and puts false first, so the first unchallenged rival is taken, or simply the
        // first one if all were challenged.
        int start = Chance.Range(0, band.Length);
        return band[start..].Concat(band[..start]).Where(entry => !entry.is_self).Select(entry => entry.id)
            .OrderBy(league.today_challenged.Contains).Take(1);
    })];

    private static ArenaSystem.ItemData Rival(int index, int robotId, int playerPower)
    {
        // Indexes 0 to 19 give band 1; 80 to 98 give band 5, which has only 19 rivals.
        int band = index / BandSize + 1;
        var lineUp = RandomUtil.RandomOne(Tables.Arena_Robot)!;
        int percent = new ConfigUtil.IntDesc(Tables.Arena_RobotGroupByGroup[band].PowerBaseRange);
        // The divisor includes empty places, which are dropped below: 80 percent of 1000 over five
        // places is 160 each, so three heroes total 480.
        float powerOfEach = percent * .01f / lineUp.Instructors.Count * playerPower;
        return new ArenaSystem.ItemData
        {
            id = index + 1,
            robotId = robotId,
            score = FirstScore,
            group = band,
            instructorSkillLevel = lineUp.InstructorSkillLevel,
            enemyCir = lineUp.enemyCir,
            managers =
            [
                .. lineUp.Instructors.Zip(lineUp.SoldierIDs).Where(place => place.First > 0)
                    .Select(place => Manager(place.First, place.Second, lineUp.SoldierCount, powerOfEach)),
            ],
        };
    }

    private static ManagerData Manager(int id, int soldierId, int soldierCount, float power)
    {
        var row = Tables.Arena_RobotInstructorByID[id];
        // A power of 160 against a row's 400 gives 0.4, turning 1000 HP into 400.
        float scale = power / row.Power;

        // Nobody may enter a fight without life, however weak the player is.
        return new ManagerData(
            id, hp: Math.Max(1, Scaled(row.HP)), atk: Scaled(row.ATK), soldierId, soldierCount,
            soldierAtk: Scaled(row.SoldierATK), soldierHp: Math.Max(1, Scaled(row.SoldierHP)), Scaled(row.Power));

        int Scaled(int value) => int.CreateSaturating(scale * value);
    }
}
