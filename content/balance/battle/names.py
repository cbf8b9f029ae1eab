"""The names of the exploration's points, which make their language keys. The texts stand in texts/battle.tsv."""

# Points of the exploration where something is gathered.
GATHER_PLACES = (
    "浆果灌木丛", "蘑菇林", "老采石场", "蜂蜜树", "漂木海滩", "被丢下的马车",
    "闪光洞穴", "沉船残骸", "被遗忘的果园", "热气温泉", "流浪商人的营地", "流星坑",
)

# Points where a fight waits.
BATTLE_PLACES = (
    "狼群小径", "史莱姆沼泽", "野猪泥塘", "强盗收费站", "哥布林哨站", "吵闹的地窖",
    "骷髅古桥", "摇晃的瞭望塔", "兽人烤肉宴", "黑法师的花园", "龙蛋悬崖", "午夜墓园",
)

# In the order of their chain.
BOSSES = (
    "贪吃野猪王", "三眼史莱姆", "哥布林厨师长", "独牙猛犸", "银鬃狼后", "爱唱歌的骷髅",
    "石头巨人奶奶", "铁钩船长", "沼泽女巫", "哥布林国王的弟弟", "打呼噜的飞龙", "兽人摔跤冠军",
    "黑法师的大徒弟", "会走路的空铠甲", "雪山雪怪", "双头大蛇", "白骨公爵", "暴风鹰",
    "兽人大酋长", "熔岩之心",
)
