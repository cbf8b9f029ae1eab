using Kelvory.Game.Config;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Shop.Vip;

/// <summary>The VIP subscription and what it brings.</summary>
public sealed class VIPSystem : GameSystem
{
    /// <summary>The factor on the factory's income.</summary>
    public float VipIncomeRadio => Const.GetFloatFromParamater("VIP收益倍数");

    public bool IsVip() => GameApp.GetUtility<TimeUtility>().currentTime < SaveMgr.It.stats.Get("vip_end_time")
        || SaveMgr.It.stats.Get("vip_is_permanent") > 0;

    /// <summary>Seconds for which the offline income gathers beyond its usual cap.</summary>
    public int GetOfflineAppendTime() => IsVip() ? Const.GetIntFromParamater("VIP经营离线收益时间增加秒") : 0;

    /// <summary>Seconds for which the idle battle income gathers beyond its usual cap.</summary>
    public int GetBattleOfflineAppendTime() => IsVip() ? Const.GetIntFromParamater("VIP战斗离线收益时间增加秒", 1800) : 0;
}
