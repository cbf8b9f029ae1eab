using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Rewards.Effects;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;
using Kelvory.Game.Shop.Vip;
using static Kelvory.Game.Progression.Tasks.Command_task_addValue;

namespace Kelvory.Game.Rewards.Offline;

/// <summary>The coins earned during one absence, at the income when it is offered. It pays once.</summary>
public sealed class OfflineIncome
{
    public const int AdvertFactor = 4;

    private const long LongestAbsence = 100 * TimeSpan.SecondsPerHour;
    private const int PlainReport = 28;
    private const int AdvertReport = 29;

    private readonly long owed;
    private bool isClaimed;

    public OfflineIncome(long secondsAway)
    {
        owed = secondsAway;
        Counted = Math.Min(Away, Cap);
        Coins = IncomeUtil.GetAllMachineIncome_PerMin(SaveMgr.It.mainFactory, calc_boost: true)
            * Const.GetFloatFromParamater("经营离线收益系数") * Counted / 60;
    }

    /// <summary>For how many seconds of an absence the base earns, including <see cref="VipExtra"/>.</summary>
    public static long Cap => Const.GetIntFromParamater("离线收益时间上限") + StrongholdExtra + VipExtra;

    /// <summary>Seconds that the subscription adds to the cap.</summary>
    public static long VipExtra => Math.Max(0, GameApp.GetSystem<VIPSystem>().GetOfflineAppendTime());

    /// <summary>Seconds away, a hundred hours at the most.</summary>
    public long Away => Math.Min(owed, LongestAbsence);

    /// <summary>The seconds that are paid.</summary>
    public long Counted { get; }

    public double Coins { get; }

    /// <summary>Seconds that the player's strongholds add to the cap.</summary>
    private static long StrongholdExtra
    {
        get
        {
            float minutes = GameApp.GetSystem<EffectSystem>().GetTechEffect(EffectSystem.E_tech_effect.case_offlineTime);
            return float.IsFinite(minutes) ? 60L * (int)minutes : 0;
        }
    }

    /// <summary>Grants the coins and clears the unpaid time in one step, so no save holds only one of them.</summary>
    /// <returns>False if it was claimed before.</returns>
    public bool Claim(bool afterAdvert)
    {
        if (isClaimed)
            return false;
        isClaimed = true;
        GameApp.GetUtility<TimeUtility>().SettleOfflineTime(owed);
        if (afterAdvert)
            GameApp.SendCommand(new Command_ad_offline_double { getMoney = Coins * AdvertFactor });
        else
            GameApp.GetSystem<RewardSystem>().AddReward(Const.CoinID, Coins);
        GameApp.SendCommand(new Command_task_addValue { type = E_countType.get_offline, value = 1 });
        GameApp.SendCommand(new Command_save());
        SDKManager.LogRewardGet(afterAdvert ? AdvertReport : PlainReport, 0);
        SDKManager.LogOffline(afterAdvert ? 1 : 0);
        return true;
    }
}
