namespace Kelvory.Game.Rewards;

public sealed partial class BtnUtility
{
    /// <summary>The buttons that a hint can point at.</summary>
    public enum E_btn
    {
        待定 = 0, // placeholder
        任务追踪 = 1, // task tracking
        初级战士收益 = 2, // first warrior camp: income
        初级战士容量 = 3, // first warrior camp: capacity
        初级战士效率 = 4, // first warrior camp: speed
        招募处收入升级 = 5, // recruitment office: income
        招募处人数升级 = 6, // recruitment office: capacity
        时代地标升级 = 7, // landmark upgrade
        解锁中级战士 = 8, // unlock the second warrior camp
        双倍收益 = 9, // double income
        双倍收益播放 = 10, // double income: the advert
        战斗按钮 = 11, // battle
        经理按钮 = 12, // heroes
        经理升级 = 13, // hero upgrade
        开始战斗 = 14, // start the battle
        主线任务0 = 15, // main tasks
        主线任务1 = 16,
        主线任务2 = 17,
        主线任务3 = 18,
        经理上阵头像 = 19, // the hero of a camp
        时代地标按钮 = 20, // landmark
        时代地标_zs按钮 = 21, // landmark: warriors
        时代地标_ss按钮 = 22, // landmark: shooters
        时代地标_ds按钮 = 23, // landmark: shield bearers

        // The heroes, by their ids.
        经理1 = 1000,
        经理2 = 1001,
        经理3 = 1002,
        经理4 = 1003,
        经理5 = 1004,
        经理6 = 1005,
        经理7 = 1006,
        经理8 = 1007,
        经理9 = 1008,
        经理10 = 1009,
        经理11 = 1010,
        经理12 = 1011,
        经理13 = 1012,
        经理14 = 1013,
        经理15 = 1014,
        经理16 = 1015,
        经理17 = 1016,
        经理18 = 1017,
    }
}
