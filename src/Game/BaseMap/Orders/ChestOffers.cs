using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.BaseMap.Orders;

/// <summary>Decides when a chest offer comes: the chance grows with every draw without one.</summary>
internal static class ChestOffers
{
    private const string PercentKey = "indent_reward_chest_radio";
    private const string PaidTodayKey = "indent_reward_chest_count";

    /// <summary>Whether the offers that are being drawn get a chest offer. Updates the chance.</summary>
    public static bool Draw()
    {
        var save = SaveMgr.It;
        if (save.dailyStats.Get(PaidTodayKey) >= Const.GetIntFromParamater("随机宝箱奖励订单每日最大次数")
            || !GameApp.GetUtility<UnlockUtility>().CheckForceOpen(E_unlock.订单_刷出钥匙))
        {
            return false;
        }

        bool isDrawn = Chance.Range(0, 100) < save.stats.Get(PercentKey);
        if (isDrawn)
            save.stats.Set(PercentKey, (long)Const.GetFloatFromParamater("随机宝箱奖励订单初始概率"));
        else
            save.stats.Add(PercentKey, (long)Const.GetFloatFromParamater("随机宝箱奖励订单递增概率"));
        return isDrawn;
    }

    public static void CountPaid() => SaveMgr.It.dailyStats.Add(PaidTodayKey);
}
