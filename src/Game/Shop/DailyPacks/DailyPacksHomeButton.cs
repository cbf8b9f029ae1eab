using Kelvory.Game.Config;
using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;

namespace Kelvory.Game.Shop.DailyPacks;

/// <summary>Opens the daily and weekly packs.</summary>
public sealed class DailyPacksHomeButton() : HomeButton(E_unlock.每日周礼包)
{
    public override Button Button => Home.btnDailyPackage;

    public override bool HasRedPoint => DailyPackageRedPoint();

    /// <summary>The free pack of the day or of the week is still there.</summary>
    private static bool DailyPackageRedPoint() =>
        SaveMgr.It.dailyStats.Get("daily_package_buy_count_1101") < CountLimit(1101)
        || SaveMgr.It.weeklyStats.Get("daily_package_buy_count_1201") < CountLimit(1201);

    private static int CountLimit(int shopId) => TableManager.It.table.ShopDataByID[shopId].CountLimit;
}
