using Kelvory.Game.BattleModes.Arena.Shop;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;

namespace Kelvory.Game.BattleModes.Arena.Rules;

/// <summary>What happens in the league when a day begins.</summary>
public static class LeagueDay
{
    private const int DailyMail = 501;
    private const int DailyReport = 45;
    private const int ScoreStep = 10;

    /// <summary>The weights of 0, 1, 2 and 3 attacks on the player.</summary>
    private static readonly int[] AttackWeights = [10, 30, 30, 10];

    /// <param name="league">The league; it is not sorted afterwards.</param>
    /// <param name="isFirst">True for a day before the league was created: no attacks and no mail.</param>
    public static void OnDayChanged(ArenaSystem.Data league, bool isFirst)
    {
        league.today_challenged.Clear();
        league.today_ad_use_count = league.shop_refresh_count = 0;
        ArenaShop.DrawOffer(league);
        SaveMgr.It.InventoryCtrl.TopUp(ArenaSystem.ChallengeID, Const.GetIntFromParamater("竞技场每日免费挑战书数量", 5));

        int defence = ArenaPower.Defence();
        if (!isFirst)
            Attack(league, defence);

        int rise = Math.Max(0, defence - league.my_last_power);
        league.my_last_power = defence;
        foreach (var rival in league.items.Where(entry => !entry.is_self))
            Grow(rival, rise);

        if (!isFirst)
            RankRewards.Mail(league, DailyMail, DailyReport, static row => row.DailyRewards);
    }

    private static void Attack(ArenaSystem.Data league, int defence)
    {
        var entries = league.items;
        for (int left = RandomUtil.RandomIndex(AttackWeights); left > 0; left--)
        {
            int index = Chance.Range(0, entries.Count);
            var rival = entries[entries[index].is_self ? (index + 1) % entries.Count : index];
            LeagueFights.Settle(league, rival, league.Me, isWin: ArenaPower.Of(rival) > defence);
        }
    }

    /// <summary>A rival gains points, and a share of the power by which the player's defence has risen.</summary>
    private static void Grow(ArenaSystem.ItemData rival, int rise)
    {
        var band = TableManager.It.table.Arena_RobotGroupByGroup[rival.group];
        int points = new ConfigUtil.IntDesc(band.ScoreRange);
        rival.score += (points + ScoreStep - 1) / ScoreStep * ScoreStep;

        int percent = new ConfigUtil.IntDesc(band.PowerAddRange);
        float gainOfEach = percent * .01f * rise / rival.managers.Count;
        rival.managers = rival.managers.ConvertAll(manager => Grown(manager, gainOfEach));
    }

    private static ArenaSystem.ManagerData Grown(ArenaSystem.ManagerData manager, float gain)
    {
        float share = manager.power > 0 ? gain / manager.power : 0;
        return manager with
        {
            hp = Raised(manager.hp),
            atk = Raised(manager.atk),
            soldierAtk = Raised(manager.soldierAtk),
            soldierHp = Raised(manager.soldierHp),
            power = Raised(manager.power),
        };

        int Raised(int value) => int.CreateSaturating(value + (long)(value * share));
    }
}
