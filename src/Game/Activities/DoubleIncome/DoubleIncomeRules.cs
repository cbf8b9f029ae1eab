using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;

namespace Kelvory.Game.Activities.DoubleIncome;

/// <summary>The time of the double income, and its chest, which opens after enough adverts on one day.</summary>
public static class DoubleIncomeRules
{
    private const int RewardKind = 22;

    public static DoubleRewardsData Rule => TableManager.It.table.DoubleRewardsData[0];

    public static long SecondsLeft => Math.Max(0, Save.ADIncomex2EndTime - Time.Ticks);

    /// <summary>The chest is earned and not yet taken.</summary>
    public static bool IsChestReady => Save.ADIncomex2_seeAdtimes >= Rule.BoxNeedTimes && !Save.ADIncomex2_getBox;

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    /// <summary>Grants what the chest holds if it is ready, and says whether it did.</summary>
    public static bool OpenChest()
    {
        if (!IsChestReady)
            return false;
        SDKManager.LogRewardGet(RewardKind, 0);
        GameApp.GetUtility<AwardUtility>().GetAwards(Rule.Award, "ADincomex2Get");
        Save.ADIncomex2_getBox = true;
        return true;
    }
}
