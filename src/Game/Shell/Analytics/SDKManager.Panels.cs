namespace Kelvory.Game.Shell.Analytics;

// The numbers by which windows are reported.
public static partial class SDKManager
{
    private const E_Panel FirstUnrecordedPanel = E_Panel.BattleView;

    public enum E_Panel
    {
        ADIncomex2 = 1,
        Panel_Shop = 2,
        LandmarkContent = 3,
        InstrtuctorContent = 4,
        InstructorDetailContent = 5,
        Battle_map_select = 6,
        关卡副本备战界面 = 7,
        雕像暴击祝福界面 = 8,
        雕像经营祝福界面 = 9,
        EvolutionLevelContentNew = 10,
        IndentCenterContent = 11,
        FactoryIncomeDetailContent = 12,
        PassportView = 13,
        VIPContent = 14,
        OnlineRewardContent = 15,
        LuckySpinContent = 16,
        Task7DaySelectPanel = 17,
        ChallegeContent = 18,
        挑战副本备战界面 = 19,
        ArenaContent = 20,
        ArenaChallegeSelectContent = 21,
        ArenaShopContent = 22,
        ArenaRewardPreviewContent = 23,
        LimitActiveListContent = 24,
        Panel_IndentAcive = 25,
        订单积分活动排行奖励界面 = 26,
        订单积分活动排行榜界面 = 27,
        订单积分活动礼包界面 = 28,
        IAPRewardContent = 29,
        Popup_LevelPackageContent = 30,
        Popup_InstructorPackageContent = 31,
        DailyPackgeContent = 32,
        周礼包界面 = 33,
        Panel_ExplorationVIP = 34,
        ExplorationContent = 35,
        iaa随机奖励加速界面 = 36,
        iaa随机奖励给一笔钱界面 = 37,
        CoinNotEnoughContent = 38,
        和13雷同 = 39,
        Popup_IndentJewelPackage = 40,
        主线任务界面 = 41,
        日常任务界面 = 42,
        BattleView = 1000,
        RandomBuffPanel = 1001,
        TaskSelectPanel = 1002,
        NoAdContent = 1003,
        Play_Result_Victory_Common = 1004,
        Play_Result_Defeat_Common = 1005,
    }
}
