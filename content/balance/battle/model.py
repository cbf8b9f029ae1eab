"""Design figures of managers, monsters, skills and attacks. Change numbers here, then run calibrate.py."""
from economy.model import between
from sheets import parameter

WARRIOR, SHOOTER, SHIELD = 1, 2, 3
BLUE, PURPLE, ORANGE = 3, 4, 5

LIFE_TO_POWER, ATTACK_TO_POWER = parameter("血量战斗力系数"), parameter("攻击战斗力系数")
LINE_LIFE_FACTOR = {line: parameter(f"{name}生命转战力系数")
                    for line, name in ((WARRIOR, "战士"), (SHOOTER, "射手"), (SHIELD, "骑士"))}
CRIT_DAMAGE = parameter("暴击伤害倍率")
SLOT_HOME_LEVELS = [int(slot.split("_")[1]) for slot in parameter("战斗位置").split("|")]

TOP_LEVEL, TOP_RANK = 160, 15
# Rarer managers find fewer chips, so each of their ranks opens more levels.
RANK_MAX_LEVEL = {
    BLUE: [20, 30, 40, 50, 60, 70, 80, 90, 100, 110, 120, 130, 140, 150, 155, 160],
    PURPLE: [25, 36, 47, 58, 69, 80, 90, 100, 110, 119, 127, 135, 143, 150, 155, 160],
    ORANGE: [30, 45, 60, 73, 85, 96, 106, 115, 123, 130, 136, 142, 147, 152, 156, 160],
}
RANK_CHIPS = {
    BLUE: [0, 4, 6, 8, 12, 16, 20, 25, 30, 35, 40, 42, 45, 50, 55, 62],
    PURPLE: [0, 3, 5, 8, 10, 14, 18, 22, 26, 32, 36, 38, 40, 44, 49, 55],
    ORANGE: [0, 2, 3, 5, 8, 10, 14, 18, 20, 24, 26, 28, 30, 34, 37, 41],
}
RANK_COINS = [0, 10, 15, 25, 40, 60, 80, 110, 140, 175, 210, 250, 300, 350, 420, 500]
SKILL_RANKS = (0, 3, 6, 9, 12, 15)

QUALITY_STATS = {BLUE: 1.0, PURPLE: 1.2, ORANGE: 1.45}
QUALITY_PRICE = {BLUE: 1.0, PURPLE: 1.2, ORANGE: 1.45}
QUALITY_RANK_COINS = {BLUE: 1.0, PURPLE: 1.5, ORANGE: 2.0}
UNLOCK_CHIPS = {BLUE: 20, PURPLE: 40, ORANGE: 80}
DUPLICATE_CHIPS = {BLUE: 10, PURPLE: 15, ORANGE: 20}
AREA_INCOME = {BLUE: (0.20, 0.01, 0.05), PURPLE: (0.30, 0.01, 0.08), ORANGE: (0.40, 0.01, 0.12)}
SOLDIER_RANKS = {BLUE: (2, (2, 5, 8, 11)), PURPLE: (2, (1, 3, 6, 9)), ORANGE: (3, (2, 5, 8))}

# Share of its manager's attack and life that each soldier receives.
SOLDIER_SHARE = {WARRIOR: (0.16, 0.20), SHOOTER: (0.17, 0.22), SHIELD: (0.20, 0.16)}


class Manager:
    """One manager: level-1 attack and life, attack rhythm and reach, and how the skill is shaped."""

    def __init__(self, number, key, line, quality, attack, life, interval, reach, icon,
                 area=0, limit=1, push=0, bullet=0, first=5.0, again=13.0):
        self.id, self.key, self.line, self.quality = number, key, line, quality
        self.attack, self.life, self.interval, self.reach, self.icon = attack, life, interval, reach, icon
        self.area, self.limit, self.push, self.bullet = area, limit, push, bullet
        self.first, self.again = first, again


MANAGERS = [
    Manager(1, "Caspery", WARRIOR, BLUE, 47, 600, 1.4, 2.2, "skill_sword_clash", first=4, again=12),
    Manager(2, "Noctarn", SHOOTER, PURPLE, 68, 360, 1.7, 7.5, "skill_charged_arrow", bullet=2, first=6, again=14),
    Manager(3, "拳王", WARRIOR, BLUE, 40, 650, 1.2, 2.2, "skill_fire_punch", first=5, again=13),
    Manager(4, "西部牛仔", SHOOTER, PURPLE, 47, 370, 1.2, 6.5, "skill_bullets", bullet=4, first=5, again=13),
    Manager(5, "Velquist", WARRIOR, BLUE, 45, 580, 1.3, 2.4, "skill_sword_brandish", first=6, again=13),
    Manager(6, "Tolvane", SHIELD, BLUE, 40, 950, 1.8, 2.2, "skill_shield_bash", first=5, again=14),
    Manager(7, "Dunsley", SHOOTER, BLUE, 62, 370, 1.7, 7.0, "skill_arrow_cluster", bullet=3, first=6, again=14),
    Manager(8, "矮人", SHIELD, BLUE, 37, 880, 1.7, 2.2, "skill_hammer_drop", area=120, limit=2, first=6, again=14),
    Manager(9, "女武神", WARRIOR, PURPLE, 47, 600, 1.4, 2.8, "skill_archery_target", first=5, again=13),
    Manager(10, "Oskarel", SHIELD, PURPLE, 40, 970, 1.8, 2.2, "skill_cross_shield", first=5, again=14),
    Manager(11, "Orlunde", SHOOTER, ORANGE, 64, 370, 1.8, 7.5, "skill_magic_swirl", area=140, limit=2, bullet=5,
            first=4, again=12),
    Manager(12, "机器人", SHIELD, PURPLE, 40, 900, 1.7, 2.2, "skill_riot_shield", area=120, limit=2, first=6, again=14),
    Manager(13, "狂战士", WARRIOR, PURPLE, 54, 530, 1.3, 2.2, "skill_enrage", area=120, limit=2, first=5, again=13),
    Manager(14, "雷神", WARRIOR, ORANGE, 52, 600, 1.5, 2.4, "skill_lightning_storm", area=140, limit=2,
            first=6, again=15),
    Manager(15, "亚马逊", SHOOTER, PURPLE, 64, 390, 1.7, 6.5, "skill_crosshair_arrow", bullet=6, first=6, again=14),
    Manager(16, "宙斯", SHOOTER, ORANGE, 59, 370, 1.8, 7.5, "skill_thor_fist", area=140, limit=2, bullet=7,
            first=7, again=15),
    Manager(17, "忍者", WARRIOR, PURPLE, 46, 510, 1.2, 2.2, "skill_spinning_sword", first=4, again=13),
    Manager(18, "圣骑士", SHIELD, ORANGE, 40, 950, 1.8, 2.2, "skill_healing_shield", first=7, again=14),
]
BY_ID = {m.id: m for m in MANAGERS}
# Quarters, so that the percentages shown (cut to whole numbers) are exact.
SKILL_GROWTH = (1.0, 1.25, 1.5, 1.75, 2.0, 2.25)
MONSTER_SKILL_GROWTH = (1.0, 1.1, 1.2, 1.3, 1.4, 1.5)


def growth(level):
    """Manager strength at a level; 1 at level 1."""
    return (1 + 0.05 * (level - 1)) * 1.028 ** (level - 1)


def rank_growth(quality, rank):
    """What reaching a rank adds, in level-1 strengths: a tenth of what the level cap before it gave."""
    return 0.1 * growth(RANK_MAX_LEVEL[quality][rank - 1]) if rank else 0.0


def windfall(level):
    """What the real game pays in hero coins over what player.py counts, by the level that they are spent on.
    Measured with tools/Play --journey. Prices rise by this factor, so that the planned armies are the real ones."""
    return between(((5, 1), (9, 4), (14, 5), (22, 4.6), (45, 2.7), (75, 1.9), (100, 1.15), (110, 1)), level)


def level_price(manager, level):
    """Manager coins for reaching a level, in round figures."""
    price = 45 * level * 1.038 ** level * QUALITY_PRICE[manager.quality] * windfall(level)
    step = 5 if price < 500 else 10 if price < 2000 else 50 if price < 20000 else 500 if price < 200000 else 5000
    return max(step, round(price / step) * step)


def unlock_chips(manager):
    """Velquist comes with a single chip: the first silver chest always holds one."""
    return 1 if manager.id == 5 else UNLOCK_CHIPS[manager.quality]


def rank_coins(manager, rank):
    return round(RANK_COINS[rank] * QUALITY_RANK_COINS[manager.quality])


STATUE_LEVELS = 100


def bless_need(level):
    """Stones for reaching a statue level."""
    return 20 + 4 * (level - 1) + (level - 1) ** 2 // 12


def bless_values(level):
    """Attack, life, critical chance and home income at a statue level."""
    return level / 100, level / 100, level // 2 / 100, level / 100


def soldiers_led(manager, rank):
    start, raises = SOLDIER_RANKS[manager.quality]
    return start + sum(1 for r in raises if r <= rank)


def base_values(manager):
    """Level-1 values of attack, life, soldier attack and soldier life."""
    q = QUALITY_STATS[manager.quality]
    share_attack, share_life = SOLDIER_SHARE[manager.line]
    return (manager.attack * q, manager.life * q, manager.attack * q * share_attack, manager.life * q * share_life)


# --- attacks ---------------------------------------------------------------------------------------------------
# id: (kind 1 melee / 2 ranged, reach in metres, bullet, bullet speed m/s, area px, most hit, push px, interval s)
ATTACKS = {
    1: (1, 2.2, 0, 0, 0, 1, 0, 1.5),
    1010: (1, 2.2, 0, 0, 0, 1, 0, 1.5),
    1001: (1, 2.2, 0, 0, 0, 1, 0, 1.4),      # warriors and quick foot soldiers
    1002: (1, 2.2, 0, 0, 0, 1, 0, 1.8),      # shield bearers
    1003: (1, 2.8, 0, 0, 0, 1, 0, 1.6),      # spearmen
    1004: (1, 2.2, 0, 0, 0, 1, 0, 1.3),      # wolves, leopards
    1005: (1, 2.4, 0, 0, 160, 2, 30, 2.0),   # boars, mammoths
    1006: (1, 2.6, 0, 0, 180, 3, 0, 2.2),    # giants and captains of monsters
    2001: (2, 6.5, 1, 12, 0, 1, 0, 1.8),     # stone and bow
    2002: (2, 7.0, 8, 10, 160, 3, 0, 2.6),   # goblin catapult
    2003: (2, 7.0, 9, 10, 120, 2, 0, 2.2),   # dark mage
    2004: (2, 6.5, 10, 18, 0, 1, 0, 1.6),    # rifles
    2005: (2, 5.5, 11, 11, 160, 3, 0, 2.2),  # wyvern's fire
    2006: (2, 6.5, 10, 18, 0, 1, 0, 1.8),    # the player's shooters of era 4
}
for m in MANAGERS:
    ranged = m.line == SHOOTER
    ATTACKS[1100 + m.id] = (2 if ranged else 1, m.reach, m.bullet, 16 if ranged else 0, m.area, m.limit, m.push,
                            m.interval)

# --- monsters --------------------------------------------------------------------------------------------------
# A monster's id is kind * 1000 + tier; each tier is 1.5 % stronger than the one before.
TIER = 1.015


class Kind:
    """A sort of enemy. Captains share the look of their soldiers, taller and stronger."""

    def __init__(self, figure, attack_row, life, attack, size=1.0, boss=0, skill=0, speed=0, offset=0.0, skin="",
                 look=None, special_size=0.0):
        self.figure, self.attack_row, self.life, self.attack, self.size = figure, attack_row, life, attack, size
        self.boss, self.skill, self.speed, self.offset, self.skin = boss, skill, speed, offset, skin
        self.look, self.special_size = look, special_size


KINDS = {
    20: Kind("fight_mengma", 1005, 1500, 37, 1.2, boss=1, skill=2001, speed=3, offset=0.6),
    21: Kind("fight_yezhu", 1005, 540, 25, offset=0.2),
    22: Kind("fight_lang", 1004, 260, 25, speed=5),
    23: Kind("enemy_baozi", 1004, 370, 38, speed=5),
    24: Kind("shilaimu", 1001, 470, 10, 0.9, speed=3),
    25: Kind("shijuren", 1006, 1500, 25, 1.3, skill=2002, speed=3, offset=0.6),
    26: Kind("feilong", 2005, 850, 24, 1.2, skill=2401, offset=0.4),
    31: Kind("gebulin_zs", 1001, 158, 15.1, 0.9),
    32: Kind("gebulin_ss", 2001, 106, 17.5, 0.9),
    33: Kind("gebulin_cm", 1003, 148, 17.2, 0.9),
    34: Kind("gebulin_tds", 2002, 540, 28, 1.1),
    35: Kind("gebulin_boss", 1006, 2000, 37, 1.3, boss=1, skill=2003, offset=0.4),
    41: Kind("kulou", 1001, 148, 15.6),
    42: Kind("kulou_yuancheng", 2001, 106, 18.1),
    43: Kind("fashi", 2003, 480, 26, skill=2201),
    45: Kind("kulou_boss", 1006, 2050, 37, 1.3, boss=1, skill=2301, offset=0.4),
    51: Kind("shouren_zs", 1001, 183, 15.6, 1.1),
    52: Kind("shouren_ss", 2001, 123, 18.1, 1.1),
    53: Kind("shouren_cm", 1003, 168, 17.5, 1.1),
    55: Kind("shouren_boss", 1006, 2100, 36, 1.3, boss=1, skill=2004, offset=0.4),
    61: Kind("fight_xd_zs", 1001, 168, 16.2),
    62: Kind("fight_xd_ss", 2004, 112, 16.2),
    63: Kind("fight_xd_ds", 1002, 230, 15.6),
    65: Kind("rongyan_boss", 1006, 2200, 40, 1.4, boss=1, skill=2501, offset=0.6),
}
# Bandits: soldiers of eras 2 to 4 in enemy colours, kind 70 + 3 * (era - 2) + line.
for era in (2, 3, 4):
    for line, figure, row, life, attack in ((WARRIOR, "fight_zs", 1001, 160, 15.6),
                                            (SHOOTER, "fight_ss", 2001, 107, 17.5),
                                            (SHIELD, "fight_ds", 1002, 230, 15)):
        KINDS[70 + 3 * (era - 2) + line] = Kind(
            figure, 2006 if (era, line) == (4, SHOOTER) else row, life, attack, skin=f"Lv_0{era}",
            look=100 + 10 * era + line)
# Captains, for (soldier kind, captain kind).
CAPTAINS = ((71, 11), (72, 12), (73, 13), (31, 36), (32, 37), (33, 38), (41, 46), (42, 47), (51, 56), (52, 57),
            (53, 58),
            (61, 66), (62, 67), (63, 68))
for soldier, captain in CAPTAINS:
    k = KINDS[soldier]
    KINDS[captain] = Kind(k.figure, k.attack_row, k.life * 6, k.attack * 6, k.size, skin=k.skin, look=k.look or soldier,
                          special_size=round(k.size * 1.3, 2))
# Rival captains wear the figures and skills of managers.
RIVAL = 80
for m in MANAGERS:
    KINDS[RIVAL + m.id] = Kind(f"instructor_{m.id}", 1100 + m.id, m.life * 1.45, m.attack * 0.55, skill=100 + m.id,
                               look=m.id)

SOLDIER_BASE = {1: (25, 1.5), 2: (35, 2), 3: (150, 9), 4: (900, 54)}
SOLDIER_LINE = {WARRIOR: (1.0, 1.0), SHOOTER: (0.7, 1.1), SHIELD: (1.5, 0.9)}


def skill_times(manager, level):
    """First and later charge of a skill. Orlunde's levels make him cast sooner: his skill deals no damage."""
    return manager.first, manager.again - (level - 1 if manager.id == 11 else 0)


def soldier_attack(era, line):
    return {WARRIOR: 1001, SHOOTER: 2006 if era == 4 else 2001, SHIELD: 1002}[line]


def soldier_base(era, line):
    life, attack = SOLDIER_BASE[era]
    life_factor, attack_factor = SOLDIER_LINE[line]
    return max(1, round(life * life_factor)), max(1, round(attack * attack_factor))


def monster(number):
    """Life and attack of a tiered monster."""
    kind, tier = KINDS[number // 1000], number % 1000
    scale = TIER ** tier
    return max(1, round(kind.life * scale)), max(1, round(kind.attack * scale))


# --- skill records ---------------------------------------------------------------------------------------------
NONE, FASTER, STUN, WEAKER = 0, 1, 2, 3
NEAREST, FARTHEST, LOWEST, HIGHEST = 1, 2, 3, 4
CENTRED, FORWARD, FORWARD_ONE = 1, 2, 3

SKILL_DEFAULTS = {
    "近战无需距离": 0, "友方目标": 0, "优先经理": 0, "目标优先级": NEAREST, "特效出现点": 0, "飞行速度": 0,
    "子弹落地爆炸效果": 0, "子弹追踪活目标": 0, "碰撞区域模式": CENTRED, "碰撞区域": (1.0, 1.0), "碰撞区域y偏移": 0,
    "动作速率": 1, "动作总时间": 1.5, "伤害序列": "", "远程动画时间": 0, "远程伤害序列": "", "击退": 0, "命中效果": 1,
    "效果带方向": 0, "BUFF": NONE, "BUFF_时间": 0, "最小时停": 0.8, "最大时停": 1, "skillId": 0, "动画预制件": "",
}


def _close(hits, mode, box, **more):
    return {"伤害序列": "|".join(f"{h:g}_0" for h in hits), "碰撞区域模式": mode, "碰撞区域": box, **more}


def _far(hits, box, speed, length=0.0, mode=CENTRED, at_target=False, **more):
    return {"远程伤害序列": "|".join(f"{t:g}_{d:g}" for t, d in hits), "碰撞区域模式": mode, "碰撞区域": box,
            "飞行速度": speed, "远程动画时间": length, "特效出现点": 2 if at_target else 1, **more}


# Hits: one entry for each "Hit" event of the close skills' motions; moments and factors of the far ones.
# A time stop lasts until the first hit cue of the animation has passed: the hero strikes a frozen field.
SKILLS = {
    101: _close((1.4, 1.4, 2.4), FORWARD_ONE, (2.4, 1.6), 命中效果=6, 动作总时间=1.4),
    102: _far(((0, 3.8),), (0.8, 0.8), 18, 0.7, 优先经理=1, 目标优先级=FARTHEST, 命中效果=7, 效果带方向=1, 最小时停=1),
    103: _close((0.7, 0.7, 1.4), FORWARD, (2.4, 1.8), 击退=0.7, 动作总时间=1.5),
    104: _far(tuple((i / 5, 0.7) for i in range(5)), (1.4, 1.2), 20, 1.2, at_target=True, 命中效果=3),
    105: _close((1.2, 1.2), FORWARD, (3.0, 1.6), BUFF=WEAKER, BUFF_时间=6, 动作总时间=1.5),
    106: _close((1.7,), FORWARD, (2.4, 2.0), BUFF=STUN, BUFF_时间=2, 动作总时间=1.4),
    107: _far(tuple((i / 5, 0.42) for i in range(5)), (3.0, 2.2), 14, 2.0, at_target=True),
    108: _close((1.5,), CENTRED, (3.6, 2.6), 击退=1.4, 动作总时间=1.9, 最小时停=1),
    109: _close((2.3,), FORWARD, (6.0, 1.4), 动作总时间=1.4),
    110: _close((1.2,), CENTRED, (5.0, 3.2), BUFF=WEAKER, BUFF_时间=8, 动作总时间=1.7),
    111: _far(((0, 0),), (1.0, 1.0), 16, 友方目标=1, 优先经理=1, 目标优先级=FARTHEST, 命中效果=4, BUFF=FASTER, BUFF_时间=6),
    112: _close((0.6,) * 4, CENTRED, (3.0, 2.4), 命中效果=5, 动作总时间=1.6),
    113: _close((0.5, 0.5, 1.2), CENTRED, (2.6, 2.2), 动作总时间=1.9),
    114: _close((0.5, 1), CENTRED, (4.0, 3.0), BUFF=STUN, BUFF_时间=1.5, 动作总时间=1.8),
    115: _far(((0, 2.1),), (5.0, 1.2), 20, 0.7, mode=FORWARD, 效果带方向=1),
    116: _far(((0, 0.4), (0.35, 0.4), (0.7, 0.6)), (3.2, 2.4), 20, 1.2, at_target=True, 优先经理=1, 目标优先级=HIGHEST,
              BUFF=STUN, BUFF_时间=1),
    117: _close((1.9, 1.9), FORWARD_ONE, (7.0, 3.0), 近战无需距离=1, BUFF=STUN, BUFF_时间=2, 动作总时间=1.4),
    118: _close((-3.4,), CENTRED, (6.0, 4.0), 近战无需距离=1, 友方目标=1, 命中效果=8, 动作总时间=1.8),
    2000: _close((1.2,), CENTRED, (4.0, 2.8), 击退=1.0, 命中效果=9, 动作总时间=1.9),
    2200: _far(((0, 1.2),), (2.0, 1.8), 12, 0.9, 子弹落地爆炸效果=1, 命中效果=9, BUFF=WEAKER, BUFF_时间=5),
    2300: _close((0.8,), CENTRED, (5.0, 3.2), BUFF=WEAKER, BUFF_时间=6, 命中效果=9, 动作总时间=1.9),
    2400: _far(((0, 0.6), (0.4, 0.6), (0.8, 0.6)), (3.0, 2.0), 14, 1.2, 子弹落地爆炸效果=1, 命中效果=9),
    2500: _close((1.5,), CENTRED, (5.0, 3.4), 命中效果=9, 动作总时间=2.3),
}
# Enemy skills: (record by hundreds, first charge, later charges, damage factor at level 1).
MONSTER_SKILLS = {2001: (8, 16, 1.0), 2002: (8, 15, 0.8), 2003: (7, 15, 0.9), 2004: (7, 14, 0.9), 2201: (7, 14, 1.0),
                  2301: (6, 15, 0.9), 2401: (7, 15, 0.8), 2501: (6, 14, 0.9)}


def skill_record(skill_id):
    key = skill_id if skill_id < 2000 else skill_id // 100 * 100
    return {**SKILL_DEFAULTS, **SKILLS[key], "skillId": key, "动画预制件": f"skill_{key}"}
