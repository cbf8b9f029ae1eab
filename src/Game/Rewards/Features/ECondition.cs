namespace Kelvory.Game.Rewards.Features;

/// <summary>
/// The kinds of condition in the unlock table. Each holds when a game value reaches the row's parameter.
/// </summary>
public enum ECondition
{
    none = 0, // always holds
    初级战士收入等级 = 1, // income level of the first warrior camp
    初级战士rank = 2, // rank of the first warrior camp
    完成订单 = 3, // any order was finished
    家园星级 = 4, // home level
    初级射手解锁 = 5, // the first shooter camp is built
    通过战斗 = 6, // campaign stages won
    初级盾兵解锁 = 7, // the first shield camp is built
    中级战士解锁 = 8, // the second warrior camp is built
    强制引导结束或跳过 = 9, // the first tutorial is over
    时代地标等级 = 10, // step of the era landmark
    引导步骤超过 = 11, // step of the tutorial
    初级战士时间等级 = 12, // speed level of the first warrior camp
    到达时代 = 13, // era
    签到次数 = 14, // day of the sign-in week
    出现偷懒的士兵 = 15, // a soldier has idled; none ever does, so this keeps a feature closed
    战士训练营2收入等级 = 16, // income level of the second warrior camp
    通过挑战 = 17, // levels won in the first challenge dungeon
    收到邮件 = 18, // any mail has come
}
