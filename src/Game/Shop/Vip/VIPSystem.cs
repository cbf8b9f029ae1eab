using Kelvory.Game.Areas.Rules;
using Kelvory.Game.BattleModes.Challenges;
using Kelvory.Game.Config;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Shop.Vip;

/// <summary>The VIP subscription and what it brings.</summary>
public sealed class VIPSystem() : Subscription("vip")
{
    public override int ShopId => 5000;

    /// <summary>The status with which the income was last computed.</summary>
    public bool IsInIncome { get; private set; }

    public override RewardSystem.RewardData PurchaseReward =>
        new(Const.JewelID, Const.GetIntFromParamater("VIP立即获得钻石数量", 2000));

    /// <summary>The factor on the factory's income. A parameter that is missing or not above 0 counts as 1.</summary>
    public float VipIncomeRadio => Const.GetFloatFromParamater("VIP收益倍数") is > 0 and var factor ? factor : 1;

    /// <summary>Seconds that a VIP adds to the cap of the offline income.</summary>
    public int OfflineBonus => Const.GetIntFromParamater("VIP经营离线收益时间增加秒", 1800);

    /// <summary>Seconds that a VIP adds to the cap of the idle battle income.</summary>
    public int BattleOfflineBonus => Const.GetIntFromParamater("VIP战斗离线收益时间增加秒", 1800);

    protected override RewardSystem.RewardData DailyReward =>
        new(Const.JewelID, Const.GetIntFromParamater("VIP每日获得钻石数量", 100));

    public int GetOfflineAppendTime() => IsVip() ? OfflineBonus : 0;

    public int GetBattleOfflineAppendTime() => IsVip() ? BattleOfflineBonus : 0;

    public override void Buy(bool isPermanent, long endTime)
    {
        base.Buy(isPermanent, endTime);
        foreach (var type in Enum.GetValues<ChallegeSystem.ChallegeType>())
            GameApp.GetSystem<ChallegeSystem>().AddCostItem(type, 1);
        RefreshIncome();
    }

    protected override void OnDeinit()
    {
        IsInIncome = IsVip();
        Updater.It.Excute(_ => RefreshIncome(), Updater.UpdateType.PerSecond);
    }

    /// <summary>The income is cached, and nothing else tells it that the status has begun or ended.</summary>
    private void RefreshIncome()
    {
        if (IsInIncome == IsVip())
            return;
        IsInIncome = !IsInIncome;
        IncomeUtil.ForceRefresh();
    }
}
