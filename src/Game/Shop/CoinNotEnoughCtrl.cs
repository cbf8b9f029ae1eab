using Kelvory.Engine.Input;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Ads;
using Kelvory.Game.Shell.Analytics;
using Kelvory.Game.Shop.Shortage;

namespace Kelvory.Game.Shop;

/// <summary>A few times a day, a player who lacks the coins for an upgrade gets some for an advert.</summary>
public static class CoinNotEnoughCtrl
{
    private const string key = "coin_not_enough_use_count";
    private const int HelpsWithoutRow = 5;

    public static int LeftCount => daily_max_count - (int)SaveMgr.It.dailyStats.Get(key);

    private static int daily_max_count => TableManager.It.table.AdDataByKey
        .GetValueOrDefault(nameof(RewardAdsButton.E_ad.coin_not_enough))?.LimitDailyCount ?? HelpsWithoutRow;

    /// <summary>Offers the help, or only says that coins are short.</summary>
    /// <param name="needCount">The whole price, not what is missing of it.</param>
    public static void Handle(double needCount)
    {
        // No window pops up under a button that is being held, or over the tutorial's finger.
        bool isBusy = Pointer.IsHeld || GameApp.GetSystem<GuideSystem>().ShowGuide();
        if (isBusy || LeftCount <= 0 || !ShopCtrl.IsOpen(E_unlock.金币支援))
        {
            UIManager.It.ShowItemEnoughTips(Const.CoinID);
            return;
        }

        float factor = Chance.Range(
            Const.GetFloatFromParamater("金币支援倍率下限", 1), Const.GetFloatFromParamater("金币支援倍率上限", 2));
        UIManager.It.OpenWhenFree<CoinNotEnoughContent>(UILayer.front, (help, _) => help.SetData(factor * needCount));
    }

    /// <summary>Grants and counts a help, and returns what was given; empty if the day has none left.</summary>
    public static List<RewardSystem.RewardData> Grant(double coins)
    {
        if (LeftCount <= 0)
            return [];
        SaveMgr.It.dailyStats.Add(key);
        SDKManager.LogRewardGet(25, 0);
        return GameApp.GetSystem<RewardSystem>().AddReward(RewardSystem.Coins(coins));
    }
}
