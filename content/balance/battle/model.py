"""Design figures of managers and monsters. Change numbers here, then run calibrate.py.

What follows no curve stands in the tables and is read from there: who the managers are (InstructorBaseData), how
fighters look and attack (BattleModelData, BattleAttackData) and what their skills do (skills/SkillRecords.tsv).
"""
from economy.model import between
from sheets import number, parameter, read_by, read_text

WARRIOR, SHOOTER, SHIELD = 1, 2, 3
LINES = {"Warrior": WARRIOR, "Archer": SHOOTER, "Knight": SHIELD}
BLUE, PURPLE, ORANGE = 3, 4, 5

HEROES, FIGHTERS, ATTACKS = (read_by("ID", name) for name in (
    "InstructorBaseData", "BattleModelData", "BattleAttackData"))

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
AREA_INCOME = {BLUE: (0.20, 0.01, 0.05), PURPLE: (0.30, 0.01, 0.08), ORANGE: (0.40, 0.01, 0.12)}
SOLDIER_RANKS = {BLUE: (2, (2, 5, 8, 11)), PURPLE: (2, (1, 3, 6, 9)), ORANGE: (3, (2, 5, 8))}

# Share of its manager's attack and life that each soldier receives.
SOLDIER_SHARE = {WARRIOR: (0.16, 0.20), SHOOTER: (0.17, 0.22), SHIELD: (0.20, 0.16)}


class Manager:
    """One manager: level-1 attack and life, and the picture and the first and later charge of the skill."""

    def __init__(self, number, attack, life, icon, first, again):
        row = HEROES[number]
        self.id, self.name = number, row["NameKey"].removeprefix("经理名_")
        self.line, self.quality = LINES[row["Type"]], row["Quality"]
        self.unlock_chips, self.duplicate_chips = row["UnlockNeedChipCount"], row["ExchangeChipCount"]
        self.attack, self.life, self.icon, self.first, self.again = attack, life, icon, first, again
        self.interval = ATTACKS[FIGHTERS[number]["AttackType"]]["AtkSpeed"]


MANAGERS = [
    Manager(1, attack=47, life=600, icon="skill_sword_clash", first=4, again=12),  # Caspery
    Manager(2, attack=68, life=360, icon="skill_charged_arrow", first=6, again=14),  # Noctarn
    Manager(3, attack=40, life=650, icon="skill_fire_punch", first=5, again=13),  # Ring Champion
    Manager(4, attack=47, life=370, icon="skill_bullets", first=5, again=13),  # Cowboy
    Manager(5, attack=45, life=580, icon="skill_sword_brandish", first=6, again=13),  # Velquist
    Manager(6, attack=40, life=950, icon="skill_shield_bash", first=5, again=14),  # Tolvane
    Manager(7, attack=62, life=370, icon="skill_arrow_cluster", first=6, again=14),  # Dunsley
    Manager(8, attack=37, life=880, icon="skill_hammer_drop", first=6, again=14),  # Dwarf
    Manager(9, attack=47, life=600, icon="skill_archery_target", first=5, again=13),  # Valkyrie
    Manager(10, attack=40, life=970, icon="skill_cross_shield", first=5, again=14),  # Oskarel
    Manager(11, attack=64, life=370, icon="skill_magic_swirl", first=4, again=12),  # Orlunde
    Manager(12, attack=40, life=900, icon="skill_riot_shield", first=6, again=14),  # Robot
    Manager(13, attack=54, life=530, icon="skill_enrage", first=5, again=13),  # Berserker
    Manager(14, attack=52, life=600, icon="skill_lightning_storm", first=6, again=15),  # Thunder Lord
    Manager(15, attack=64, life=390, icon="skill_crosshair_arrow", first=6, again=14),  # Amazon
    Manager(16, attack=59, life=370, icon="skill_thor_fist", first=7, again=15),  # Sky Father
    Manager(17, attack=46, life=510, icon="skill_spinning_sword", first=4, again=13),  # Ninja
    Manager(18, attack=40, life=950, icon="skill_healing_shield", first=7, again=14),  # Paladin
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


# --- monsters --------------------------------------------------------------------------------------------------
# A monster's id is kind * 1000 + tier; each tier is 1.5 % stronger than the one before.
TIER = 1.015


class Kind:
    """A sort of enemy. `look` is the row of BattleModelData, if it is not the kind's own number."""

    def __init__(self, life, attack, boss=0, speed=0, look=0, special_size=0.0):
        self.life, self.attack, self.boss, self.speed = life, attack, boss, speed
        self.look, self.special_size = look, special_size


KINDS = {
    20: Kind(life=1500, attack=37, boss=1, speed=3),  # mammoth
    21: Kind(life=540, attack=25),  # boar
    22: Kind(life=260, attack=25, speed=5),  # wolf
    23: Kind(life=370, attack=38, speed=5),  # leopard
    24: Kind(life=470, attack=10, speed=3),  # slime
    25: Kind(life=1500, attack=25, speed=3),  # stone giant
    26: Kind(life=850, attack=24),  # wyvern
    31: Kind(life=158, attack=15.1),  # goblin
    32: Kind(life=106, attack=17.5),  # goblin slinger
    33: Kind(life=148, attack=17.2),  # goblin spearman
    34: Kind(life=540, attack=28),  # goblin catapult
    35: Kind(life=2000, attack=37, boss=1),  # goblin king
    41: Kind(life=148, attack=15.6),  # skeleton
    42: Kind(life=106, attack=18.1),  # skeleton archer
    43: Kind(life=480, attack=26),  # dark mage
    45: Kind(life=2050, attack=37, boss=1),  # skeleton king
    51: Kind(life=183, attack=15.6),  # orc
    52: Kind(life=123, attack=18.1),  # orc archer
    53: Kind(life=168, attack=17.5),  # orc spearman
    55: Kind(life=2100, attack=36, boss=1),  # orc king
    61: Kind(life=168, attack=16.2),  # fire warrior
    62: Kind(life=112, attack=16.2),  # fire rifleman
    63: Kind(life=230, attack=15.6),  # fire shield bearer
    65: Kind(life=2200, attack=40, boss=1),  # lava king
}


def look(kind):
    """The row of BattleModelData that a kind of enemy looks and fights like."""
    return FIGHTERS[KINDS[kind].look or kind]


# Bandits: soldiers of eras 2 to 4 in enemy colours, kind 70 + 3 * (era - 2) + line.
for era in (2, 3, 4):
    for line, life, attack in ((WARRIOR, 160, 15.6), (SHOOTER, 107, 17.5), (SHIELD, 230, 15)):
        KINDS[70 + 3 * (era - 2) + line] = Kind(life, attack, look=100 + 10 * era + line)
# Captains, for (soldier kind, captain kind). They share the look of their soldiers, taller and stronger.
CAPTAINS = ((71, 11), (72, 12), (73, 13), (31, 36), (32, 37), (33, 38), (41, 46), (42, 47), (51, 56), (52, 57),
            (53, 58),
            (61, 66), (62, 67), (63, 68))
for soldier, captain in CAPTAINS:
    k = KINDS[soldier]
    KINDS[captain] = Kind(k.life * 6, k.attack * 6, look=k.look or soldier,
                          special_size=round(look(soldier)["Size"] * 1.3, 2))
# Rival captains wear the figures and skills of managers.
RIVAL = 80
for m in MANAGERS:
    KINDS[RIVAL + m.id] = Kind(m.life * 1.45, m.attack * 0.55, look=m.id)

SOLDIER_BASE = {1: (25, 1.5), 2: (35, 2), 3: (150, 9), 4: (900, 54)}
SOLDIER_LINE = {WARRIOR: (1.0, 1.0), SHOOTER: (0.7, 1.1), SHIELD: (1.5, 0.9)}


def skill_times(manager, level):
    """First and later charge of a skill. Orlunde's levels make him cast sooner: his skill deals no damage."""
    return manager.first, manager.again - (level - 1 if manager.id == 11 else 0)


def soldier_attack(era, line):
    return FIGHTERS[100 + 10 * era + line]["AttackType"]


def soldier_base(era, line):
    life, attack = SOLDIER_BASE[era]
    life_factor, attack_factor = SOLDIER_LINE[line]
    return max(1, round(life * life_factor)), max(1, round(attack * attack_factor))


def monster(number):
    """Life and attack of a tiered monster."""
    kind, tier = KINDS[number // 1000], number % 1000
    scale = TIER ** tier
    return max(1, round(kind.life * scale)), max(1, round(kind.attack * scale))


# --- skills ----------------------------------------------------------------------------------------------------
# Words of the skill records that the simulated fight knows.
FASTER, STUN, WEAKER = "加速", "眩晕", "减攻"
NEAREST, FARTHEST, LOWEST = "距离最近", "距离最远", "生命百分比最低"
CENTRED, FORWARD_ONE = "中轴", "左对齐范围单筛"
AT_TARGET = "隐藏自身飞向目标"


def _record(row):
    """The cells of a skill record, as numbers where they hold some; the hit box is a pair."""
    cells = {column: number(cell) if cell else 0 for column, cell in row.items()}
    return cells | {"碰撞区域": [float(side) for side in row["碰撞区域"].split(";")]}


SKILLS = {record["skillId"]: record for record in map(_record, read_text("SkillRecords", "skills"))}
# Enemy skills: (record by hundreds, first charge, later charges, damage factor at level 1).
MONSTER_SKILLS = {2001: (8, 16, 1.0), 2002: (8, 15, 0.8), 2003: (7, 15, 0.9), 2004: (7, 14, 0.9), 2201: (7, 14, 1.0),
                  2301: (6, 15, 0.9), 2401: (7, 15, 0.8), 2501: (6, 14, 0.9)}


def skill_record(skill_id):
    return SKILLS[skill_id if skill_id < 2000 else skill_id // 100 * 100]
