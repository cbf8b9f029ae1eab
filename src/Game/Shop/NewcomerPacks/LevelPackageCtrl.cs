using Kelvory.Game.Home.Popups;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Shop.NewcomerPacks;

/// <summary>
/// The three newcomer packs, on offer one at a time for a day each. A lost battle starts an offer, and a purchase
/// starts the next. The shop and the home screen ask for the present one.
/// </summary>
public static class LevelPackageCtrl
{
    private const string index_key = "level_package_index";
    private const string end_time_key = "level_package_end_time";
    private const long duration = 86400;

    /// <summary>The shop ids, in the order of their offers.</summary>
    public static IReadOnlyList<int> packageIds { get; } = [1001, 1002, 1003];

    /// <summary>Of the pack on offer; 0 if there is none.</summary>
    public static long SecondsLeft => GetCurrentPackage(out _, out int left) ? left : 0;

    private static StatsData Stats => SaveMgr.It.stats;

    private static int Index => int.CreateSaturating(Stats.Get(index_key));

    private static bool AreAllBought => Index >= packageIds.Count;

    /// <summary>The pack on offer and its seconds left; false, with zeros, if there is none.</summary>
    public static bool GetCurrentPackage(out int packageID, out int leftTime)
    {
        long left = Stats.Get(end_time_key) - Time.Ticks;
        bool isRunning = !AreAllBought && left >= 0;
        (packageID, leftTime) = isRunning ? (packageIds[Index], int.CreateSaturating(left)) : (0, 0);
        return isRunning;
    }

    /// <summary>Starts an offer unless one is running. It may be called many times for one defeat.</summary>
    public static void OnTriggerByBattleFail()
    {
        if (!ShopCtrl.IsOpen(E_unlock.等级礼包_1) || AreAllBought || Time.Ticks < Stats.Get(end_time_key))
            return;
        Stats.Set(end_time_key, Time.Ticks + duration);
        GameApp.GetSystem<BackLobbyExcuteSystem>().Append(Popup_LevelPackageContent.OpenCurrent);
    }

    /// <summary>Goes on to the next pack, whose offer starts at once.</summary>
    public static void BuyFinish()
    {
        if (AreAllBought)
            return;
        Stats.Add(index_key);
        Stats.Set(end_time_key, Time.Ticks + duration);
    }
}
