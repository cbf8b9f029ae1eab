namespace Kelvory.Game.Progression.Tutorial.Script;

/// <summary>What precedes a step: a wait, a camera move to the area of this id, or a routine.</summary>
public enum E_before_openGuide
{
    等界面亮相 = -11, // waits for the next window, which is seen for a moment before the step covers it
    等待表演结束 = -10, // routine: ends the step when the boat show has won its chest
    等待1点5秒 = -9,
    等级经理1技能倒计时完成 = -8, // routine: ends the step when a hero's skill is ready
    等待06秒 = -7,
    强制_等待分配完成 = -6, // routine: ends the step when a recruit has been sorted
    订单_等待上船结束 = -5, // routine: ends the step when the ship leaves
    等待星星飞上去 = -4,
    显示经理 = -3,
    等待2秒 = -2,
    等界面打开 = -1, // waits for the next window
    无 = 0,
    镜头_招募处 = 1,
    镜头_初级训练营 = 21,
    镜头_初级射手训练营 = 22,
    镜头_中级训练营 = 31,
    镜头_时代地标 = 201,
    镜头_在线奖励 = 211,
    镜头转移锁定_招募处第一人 = 300, // routine: follows the first recruit at double speed
    镜头转移锁定_兵营到订单人 = 301, // routine: from the barracks to the wharf at double speed
    镜头转移锁定_荒岛 = 302, // routine: to the island, then ends the step
    镜头回到码头 = 303, // routine: back to the wharf, then ends the step
}
