using Kelvory.Game.Config;
using static Kelvory.Game.BattleModes.Arena.ArenaSystem;

namespace Kelvory.Game.BattleModes.Arena.Rules;

/// <summary>
/// Fits a stored league to the tables, which may have lost a row since it was saved, and drops what a damaged record
/// names but does not hold.
/// </summary>
public static class LeagueRepair
{
    private static Table Tables => TableManager.It.table;

    /// <summary>False if the player or all rivals are missing: then only a new league helps.</summary>
    public static bool TryRepair(Data league)
    {
        if (league.MyPosition < 0 || league.items.TrueForAll(entry => entry.is_self))
            return false;
        foreach (var rival in league.items.Where(entry => !entry.is_self))
        {
            if (!Tables.RobotBaseDataByID.ContainsKey(rival.robotId))
                rival.robotId = RandomUtil.RandomOne(Tables.RobotBaseData)!.ID;
            if (!Tables.Arena_RobotGroupByGroup.ContainsKey(rival.group))
                rival.group = Tables.Arena_RobotGroup[^1].Group;
        }

        if (!Exists(league.challege_team_id))
            league.challege_team_id = 0;
        if (!league.last_challege_teams.TrueForAll(Exists))
            league.last_challege_teams.Clear();
        league.records.RemoveAll(fight => !Exists(fight.id1) || !Exists(fight.id2));
        foreach (int good in league.shop_buy_data.Keys.Where(id => !Tables.Arena_ShopByID.ContainsKey(id)).ToList())
            league.shop_buy_data.Remove(good);
        return true;

        bool Exists(int id) => league.items.Exists(entry => entry.id == id);
    }
}
