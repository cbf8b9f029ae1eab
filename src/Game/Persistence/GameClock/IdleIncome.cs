using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop.Vip;

namespace Kelvory.Game.Persistence.GameClock;

/// <summary>The hero coins that the campaign earns by the minute, whether the game runs or is closed.</summary>
public static class IdleIncome
{
    private const long Minute = TimeSpan.SecondsPerMinute;

    /// <summary>For how many seconds income gathers before it has to be collected.</summary>
    public static long Cap => Const.GetIntFromParamater("战斗idle时间上限")
        + GameApp.GetSystem<VIPSystem>().GetBattleOfflineAppendTime();

    /// <summary>The stage that sets the rate: the last one won, or the first stage before that.</summary>
    public static MapStageData? Stage(SaveModel save) =>
        TableManager.It.table.MapStageDataByID.GetValueOrDefault(Math.Max(1, save.battle_map_index - 1));

    /// <summary>Hero coins a minute.</summary>
    public static int Rate(SaveModel save) => Stage(save)?.IdleInstructorCoin ?? 0;

    /// <summary>Credits the whole minutes that have passed.</summary>
    public static void Accrue(SaveModel save, long now)
    {
        if (save.battle_map_index < 2)
            return;
        if (save.battle_idle_incomeTime - now is > Minute and var setBack)
        {
            // The clock went back. What was credited stays, and it still counts towards the cap.
            save.battle_idle_startTime -= setBack;
            save.battle_idle_incomeTime = now;
        }

        if (now - save.battle_idle_incomeTime < Minute)
            return;
        // A cap that has shrunk takes back nothing that was paid.
        long until = Math.Min(now, save.battle_idle_startTime + Cap);
        long minutes = Math.Max(0, until - save.battle_idle_incomeTime) / Minute;
        save.battle_idle_income += minutes * Rate(save);
        save.battle_idle_incomeTime += minutes * Minute;
    }
}
