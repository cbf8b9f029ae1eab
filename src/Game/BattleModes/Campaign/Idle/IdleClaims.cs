using Kelvory.Game.Battle.Commands;
using Kelvory.Game.Battle.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;

namespace Kelvory.Game.BattleModes.Campaign.Idle;

/// <summary>
/// The two ways to take idle battle income: collecting what has gathered, and the quick claim for jewels.
/// </summary>
public static class IdleClaims
{
    private const int Report = 36;

    /// <summary>The hero coins that wait to be collected.</summary>
    public static long Waiting => Save.battle_idle_income;

    /// <summary>For how many seconds income has gathered, up to the cap.</summary>
    public static long Seconds =>
        Save.battle_idle_startTime == 0 ? 0 : Math.Clamp(Time.Ticks - Save.battle_idle_startTime, 0, IdleIncome.Cap);

    /// <summary>How full the store is, from 0 to 1.</summary>
    public static float Share => IdleIncome.Cap > 0 ? (float)Seconds / IdleIncome.Cap : 0;

    /// <summary>The jewel price of each quick claim of a day.</summary>
    public static int[] QuickPrices => ConfigUtil.ToIntArray(Const.GetParamater("战斗放置快速领奖钻石"), '|');

    public static int QuickClaimsLeft => Math.Max(0, QuickPrices.Length - Save.battle_idle_2hour_times);

    /// <summary>The price of the next quick claim; null when none is left today.</summary>
    public static int? QuickPrice => QuickClaimsLeft > 0 ? QuickPrices[Save.battle_idle_2hour_times] : null;

    public static RewardSystem.RewardData QuickReward => new(Const.ManagerCoinID, Command_battle_idle_get_2hour.Amount);

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    /// <summary>Starts the clock of the income, unless it runs already.</summary>
    public static void StartCounting()
    {
        if (Save.battle_idle_startTime == 0)
            CampaignProgress.RestartIdleIncome();
    }

    /// <summary>Grants what has gathered, or tells the player that there is nothing.</summary>
    /// <returns>What was granted; null after a refusal.</returns>
    public static RewardSystem.RewardData? Collect()
    {
        if (Waiting <= 0)
            return Refuse("暂无收益");
        var reward = new RewardSystem.RewardData(Const.ManagerCoinID, int.CreateSaturating(Waiting));
        GameApp.SendCommand(new Command_battle_idle_get());
        CountClaim(kind: 0);
        return reward;
    }

    /// <summary>Takes the price and grants two hours of income, or tells the player why not.</summary>
    /// <inheritdoc cref="Collect" path="/returns"/>
    public static RewardSystem.RewardData? ClaimQuickly()
    {
        if (QuickPrice is not { } price)
            return Refuse("今日快速收益领取结束了");
        if (!GameApp.GetUtility<UIUtility>().UseCoin(Const.JewelID, price))
            return null;
        SDKManager.LogCurrencyChange(Const.JewelID, price, "QuickBattleIdleRewardCost");
        GameApp.SendCommand(new Command_battle_idle_get_2hour());
        CountClaim(kind: 2);
        return QuickReward;
    }

    private static RewardSystem.RewardData? Refuse([LanguageKey] string reason)
    {
        UIManager.It.ShowTips(LanguageConfig.Get(reason));
        return null;
    }

    private static void CountClaim(int kind)
    {
        GameApp.SendCommand(
            new Command_task_addValue { type = Command_task_addValue.E_countType.get_fightIdle, value = 1 });
        SDKManager.LogBattleIdle(kind);
        SDKManager.LogRewardGet(Report, 0);
        HomeContent.s_need_flushRed_soon = true;
    }
}
