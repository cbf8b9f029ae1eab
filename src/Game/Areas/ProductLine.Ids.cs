namespace Kelvory.Game.Areas;

public sealed partial class ProductLine
{
    /// <summary>The ids of the areas. A tier is named by its warriors' camp; shooters and shields follow it.</summary>
    public static class MachineAreaID
    {
        // Recruitment office, the fork behind it, and distribution.
        public const int 征兵处 = 1;
        public const int 预分配处 = 10;
        public const int 分配处 = 11;

        // Training tiers 1 to 3.
        public const int 初级训练 = 21;
        public const int 中级训练 = 31;
        public const int 高级训练 = 41;

        // Tier 4: library, classroom and gym.
        public const int 图书馆 = 131;
        public const int 教室 = 141;
        public const int 健身房 = 151;

        // Order centre, barracks, tavern, veterans' office, landmark and the stand of the online rewards.
        public const int 订单中心 = 91;
        public const int 兵营新 = 101;
        public const int 酒馆 = 121;
        public const int 退伍 = 191;
        public const int 时代地标 = 201;
        public const int 在线奖励 = 211;

        // Where people appear and vanish.
        public const int 出生点 = 881;
        public const int 消失点 = 891;

        // Reserved: no area has these ids.
        public const int 战力监测点 = 61;
        public const int 兵营 = 71;
        public const int 宿舍 = 81;
        public const int 基因优化 = 161;
    }

    /// <summary>The id of the first waiting line of each area.</summary>
    public static class QueueAreaID
    {
        public const int 征兵处队列 = 1;
        public const int 分配处队列 = 11;
        public const int 初级训练点队列 = 21;
        public const int 中级训练点队列 = 31;
        public const int 高级训练点队列 = 41;
        public const int 战力监测点队列 = 61;
        public const int 订单虚拟仓库 = 91;
        public const int 兵营队列 = 101;
        public const int 图书馆队列 = 131;
        public const int 教室队列 = 141;
        public const int 健身房队列 = 151;
        public const int 基因优化队列 = 161;
    }
}
