using Kelvory.Game.Config;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Home.Buttons;

/// <summary>When a button of the home screen has something to collect.</summary>
public static class HomeRedPoints
{
    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    /// <summary>The day's chest for watching adverts is earned and not taken.</summary>
    public static bool Ad2IncomeRedPoint() =>
        Save.ADIncomex2_seeAdtimes >= TableManager.It.table.DoubleRewardsData[0].BoxNeedTimes
        && !Save.ADIncomex2_getBox;

    /// <summary>The store of idle battle income is full.</summary>
    public static bool BattleRedPoint() =>
        GameApp.GetUtility<UnlockUtility>().CheckForceOpen(E_unlock.引导_战斗) && Save.battle_map_index >= 2
        && GameApp.GetUtility<TimeUtility>().currentTime - Save.battle_idle_startTime >= IdleIncome.Cap;

    public static bool MailCheckRedPoint() => Save.mails.Exists(static mail => !mail.read || !mail.getAward);

    /// <summary>The free pack of the day or of the week is still there.</summary>
    public static bool DailyPackageRedPoint() =>
        SaveMgr.It.dailyStats.Get("daily_package_buy_count_1101") < CountLimit(1101)
        || SaveMgr.It.weeklyStats.Get("daily_package_buy_count_1201") < CountLimit(1201);

    private static int CountLimit(int shopId) => TableManager.It.table.ShopDataByID[shopId].CountLimit;
}
