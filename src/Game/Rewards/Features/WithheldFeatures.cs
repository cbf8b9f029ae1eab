using static Kelvory.Game.Rewards.Features.E_unlock;

namespace Kelvory.Game.Rewards.Features;

/// <summary>
/// Features whose windows are not in the game. Their rows of the unlock table never hold, so no button leads nowhere.
/// Whoever adds the window takes its feature off this list.
/// </summary>
public static class WithheldFeatures
{
    public static IReadOnlySet<E_unlock> All { get; } = new HashSet<E_unlock>
    {
        // Home.
        家园概览, 主界面收益详情,

        // Mail, and rewards for time.
        邮件, 在线奖励,

        // Orders.
        订单按钮, 引导_订单,

        // Managers.
        经理按钮, 训练营_分配经理, 经理上阵提醒, 引导_经理抽奖, 雕像, 探险,

        // Battle.
        战斗按钮, 战斗idle, 顶部战力数值, 引导_战斗,

        // Battle modes.
        挑战1, 引导_挑战, 竞技场, 引导_竞技场,

        // Tasks.
        主线任务, 日常任务, 七天任务,

        // Shop and packs.
        商城, Vip, 去广告, 金币支援, 主线通行证, 每日周礼包, 特惠礼包, 英雄礼包, 经理箱子链式礼包, 金猪活动,
        等级礼包_1, 等级礼包_10, 等级礼包_20,

        // Activities.
        活动, 签到, 转盘, 双倍收益, 引导_双倍收益, 右侧随机广告奖励, 限时活动, 限时活动_订单积分, 引导_订单积分,

        // Landmark and eras.
        时代地标, 时代变迁入口, 时代变迁预告, 时代变迁,
    };
}
