"""Writes all battle tables from the figures in this folder.
After changes of strength run calibrate.py first."""
from sheets import columns_of, write_sheet

from . import arena, campaign, challenge, exploration, model, names
from .plan import CHALLENGES, CHAPTERS, PRIZES, STAGES, chapter_and_level, idle_rate, stage_minutes
from .player import home_level
from .sides import enemy_power
from .tiers import tiers

ENUMS = {
    "目标优先级": {1: "距离最近", 2: "距离最远", 3: "生命百分比最低", 4: "生命百分比最高"},
    "特效出现点": {0: "自身", 1: "自身飞向目标", 2: "隐藏自身飞向目标"},
    "碰撞区域模式": {1: "中轴", 2: "左对齐", 3: "左对齐范围单筛"},
    "命中效果": {1: "普通", 3: "牛仔火星", 4: "Orlunde", 5: "机器人", 6: "Caspery", 7: "Noctarn", 8: "圣骑士",
                 9: "敌人_爆炸"},
    "BUFF": {0: "none", 1: "加速", 2: "眩晕", 3: "减攻"},
}
SOLDIER_TYPE = {model.WARRIOR: "Warrior", model.SHOOTER: "Archer", model.SHIELD: "Knight"}
SHOW_MONSTERS = {1151: 21, 1251: 35, 1351: 45, 1451: 25}       # opponents of the sea expedition and whom they resemble


def write(table, rows, without=(), note="", file=None, columns=None, folder="tables"):
    """The rows follow the schema's columns except those never used; zeros stay empty except in the first column."""
    columns = columns or [c for c in columns_of(table) if c not in without]
    rows = [["" if value == 0 and i else value for i, value in enumerate(row)] for row in rows]
    assert all(len(row) == len(columns) for row in rows), table
    write_sheet(file or table, columns, rows, "battle", [note] if note else [], folder)


# --- heroes ---
EFFECT_KEYS = ("收益", "攻击", "生命", "士兵攻击", "士兵生命", "带兵数")
EFFECT_ICONS = ("money_bag", "crossed_swords", "red_heart", "dagger", "growing_heart", "busts_in_silhouette")


def heroes():
    write("InstructorBaseData", (
        [m.id, m.quality, 1000 + m.id, model.unlock_chips(m), model.DUPLICATE_CHIPS[m.quality], SOLDIER_TYPE[m.line],
         f"经理名_{names.HEROES[m.id - 1]}", m.key, *(f"经理_{key}" for key in EFFECT_KEYS)] for m in model.MANAGERS))
    write("EffectData", (
        [f"经理_{key}", "" if i else "MachineIncomeAddPercent", icon, f"经理属性_{key}", "" if i else "百分比"]
        for i, (key, icon) in enumerate(zip(EFFECT_KEYS, EFFECT_ICONS))), ["StaticParams"], file="EffectData.managers")
    write("InstructorLevelData", (row for m in model.MANAGERS for row in levels(m)))
    write("InstructorRankData", (row for m in model.MANAGERS for row in ranks(m)))
    write("InstructorSkillData", (row for m in model.MANAGERS for row in skills(m)))
    write("InstructorBlessData", (
        [level, *model.bless_values(level), *[model.bless_need(level)] * 2, level / 200, model.bless_need(level)]
        for level in range(1, model.STATUE_LEVELS + 1)))


def levels(m):
    """Increments whose sums are the rounded totals."""
    base, before = model.base_values(m), [0.0] * 4
    income, step, _ = model.AREA_INCOME[m.quality]
    for level in range(1, model.TOP_LEVEL + 1):
        total = [round(b * model.growth(level), 1 if i < 2 else 2) for i, b in enumerate(base)]
        yield [m.id, level, model.level_price(m, level) if level > 1 else 0, income if level == 1 else step,
               *(t - b for t, b in zip(total, before))]
        before = total


def ranks(m):
    base, q = model.base_values(m), m.quality
    for rank in range(model.TOP_RANK + 1):
        soldiers = model.soldiers_led(m, rank) - (model.soldiers_led(m, rank - 1) if rank else 0)
        gain = [round(b * model.rank_growth(q, rank), 1 if i < 2 else 2) for i, b in enumerate(base)]
        yield [m.id, rank, model.RANK_MAX_LEVEL[q][rank], model.RANK_CHIPS[q][rank], model.rank_coins(m, rank),
               model.AREA_INCOME[q][2] if rank else 0, *gain, soldiers]


def skills(m):
    name = names.HEROES[m.id - 1]
    for level, (rank, strength) in enumerate(zip(model.SKILL_RANKS, model.SKILL_GROWTH), 1):
        yield [100 + m.id, m.id, level, m.icon, f"技能名_{name}", f"技能描述_{name}", rank,
               *model.skill_times(m, level), strength]


# --- fighters ---
def fighters(texts):
    write("BattleAttackData", ([number, *row] for number, row in sorted(model.ATTACKS.items())),
          note="A metre is 50 px. 1001 on soldiers, 1101 to 1118 heroes, 2001 on shots")
    looks = [[m.id, f"instructor_{m.id}", "", 1.0, 0, 1100 + m.id, 100 + m.id] for m in model.MANAGERS]
    looks += [[number, k.figure, k.skin, k.size, k.offset, k.attack_row, k.skill]
              for number, k in sorted(model.KINDS.items()) if k.look is None]
    looks += [[100 + 10 * era + line, figure, f"Lv_0{era}", 1.0, 0, model.soldier_attack(era, line), 0]
              for era in (1, 2, 3, 4) for line, figure in ((1, "fight_zs"), (2, "fight_ss"), (3, "fight_ds"))]
    write("BattleModelData", looks, note="1 to 18 heroes, 20 to 65 monsters, 111 to 143 soldiers by era and line")
    write("MonsterData", monsters(texts), ["SkillLv"],
          "1 to 18 heroes, 311 to 343 the player's soldiers by era and line; others kind x 1000 + tier, 1.5 % a tier")
    write("BattleMonsterSkillData", (
        [skill, level, first, again, strength * growth]
        for skill, (first, again, strength) in sorted(model.MONSTER_SKILLS.items())
        for level, growth in enumerate(model.MONSTER_SKILL_GROWTH, 1)))
    columns = list(model.SKILL_DEFAULTS)
    write("SkillRecords", (
        [ENUMS[c][record[c]] if c in ENUMS else record[c] for c in columns]
        for record in map(model.skill_record, model.SKILLS)), columns=columns, folder="skills",
        note="101 to 118 heroes, from 2000 monsters, one record a hundred; 碰撞区域 scales a hit box of 100 x 100 px")


def monsters(texts):
    for m in model.MANAGERS:
        attack, life, _, _ = model.base_values(m)
        yield [m.id, 0, m.id, 0, round(life), round(attack), 0]
    soldiers = {300 + 10 * era + line: (era, line) for era in (1, 2, 3, 4) for line in (1, 2, 3)}
    for number, (era, line) in ({300: (1, 1)} | soldiers).items():
        life, attack = model.soldier_base(era, line)
        yield [number, 0, 100 + 10 * era + line, 0, life, attack, 0]
    for number, kind in SHOW_MONSTERS.items():
        yield [number, 1, kind, 0, round(model.KINDS[kind].life), round(model.KINDS[kind].attack), 0]
    used = {int(n) for text in texts for slot in text.split("|") for n in slot.split(",") if len(n) > 1} | {20014}
    for number in sorted(used):
        k = model.KINDS[number // 1000]
        life, attack = model.monster(number)
        yield [number, k.boss, k.look or number // 1000, k.special_size, life, attack, k.speed]


# --- campaign and challenge ---
CHEST_HEROES = (9, 4, 15, 12, 13, 17, 10, 2)


def award(stage):
    """Marker, shown prize, plain reward, and for later chest stages the chances without and with the extra."""
    chapter, level = chapter_and_level(stage)
    coins = f"(4m,{stage_minutes(stage)})"
    prize = PRIZES.get((chapter, level))
    if prize:
        return 2, prize, f"{prize}|{coins}|(11,1)|(2,20)", "", ""
    if level % 4:
        return 0, "", f"{coins}|(5,{3 + 2 * chapter})|(1m,2)", "", ""
    if stage == 4:
        return 1, "", f"{coins}|(2,20)|(10,1)", "", ""
    hero = CHEST_HEROES[stage // 8 % len(CHEST_HEROES)]
    sure, rich = f"{coins}|(2,10)", f"(4m,{2 * stage_minutes(stage)})|(2,15)"
    return (1, "", sure, f"{sure}|({1000 + hero},3,0.5)|({1100 + hero},1,0.05)",
            f"{rich}|({1000 + hero},3)|({1100 + hero},1,0.15)")


def stages(texts):
    for stage, text in enumerate(texts, 1):
        chapter, level = chapter_and_level(stage)
        marker, shown, plain, chances, rich = award(stage)
        yield [stage, chapter, level, marker, shown, enemy_power(text), 1, 1, plain, chances, rich, rich,
               idle_rate(stage), campaign.PICTURES[chapter - 1], campaign.skill_level(stage), campaign.crit(stage),
               text]


def challenges(texts):
    for level, text in enumerate(texts, 1):
        yield [level, 1, enemy_power(text), challenge.skill_level(level), challenge.crit(level), text,
               challenge.picture(level), challenge.home_level_needed(level, home_level), challenge.rewards(level)]


# --- modes that only debug entries open: they borrow their fights ---
def elite_challenges(texts):
    """The kings of the first dungeon."""
    for level, row in enumerate(list(challenges(texts))[9::10], 1):
        yield [level, 2, *row[2:-2], 1, row[-1]]


def tower(texts):
    for level, _, power, skill, crit, text, picture, _, rewards in challenges(texts[:10]):
        yield [level, power, skill, crit, text, picture, rewards]


# --- arena ---
SHOP = (                          # nine places: (reward, price, pieces), one of them is drawn
    (("(4m,60)", 25, 2), ("(4m,120)", 45, 1), ("(4m,90)", 35, 1)),
    (("(5,15)", 35, 2), ("(5,30)", 65, 1)),
    (("(7,15)", 35, 2), ("(8,12)", 35, 2), ("(6,40)", 35, 2)),
    (("(997,3)", 45, 2), ("(997,6)", 85, 1)),
    (("(998,2)", 80, 2), ("(998,4)", 150, 1)),
    (("(999,1)", 110, 1), ("(999,2)", 210, 1)),
    (("(10,1)", 60, 1), ("(9,20)", 40, 2), ("(92,30)", 40, 1)),
    (("(11,1)", 180, 1), ("(2,20)", 90, 1), ("(1m,30)", 60, 1)),
    (("(221,1)", 150, 1), ("(222,1)", 380, 1), ("(12,1)", 60, 1)),
)
RANKS = (                         # first rank, arena and rank coins a day, arena and rank coins and jewels for the week
    (1, 120, 20, 600, 150, 20), (2, 105, 18, 500, 120, 20), (3, 95, 16, 430, 100, 20), (4, 85, 14, 360, 80, 10),
    (11, 70, 12, 280, 60, 10), (31, 55, 10, 200, 45, 10), (61, 40, 8, 130, 30, 10),
)
HEADS = 40


def arena_tables():
    write("RobotBaseData", ([i, f"对手_{i}", f"head_{1 + (i - 1) * 7 % HEADS}"]
                            for i in range(1, names.RIVALS + 1)))
    write("Arena_RobotInstructor", ([m.id, *arena.values(m.id)] for m in model.MANAGERS),
          note="only the proportions count: rivals are scaled to the player")
    write("Arena_Robot", ([i, heroes, [arena.soldier_id(h) for h in heroes], skill, chance, count]
                          for i, (heroes, skill, chance, count) in enumerate(arena.LINEUPS, 1)))
    write("Arena_RobotGroup", ([band, score, power, growth] for band, (power, score, growth) in arena.BANDS.items()))
    write("Arena_RankReward", (
        [sort, era, f"(82,{coins})|(5,{rank_coins})", f"(82,{end})|(5,{end_rank_coins})|(2,{jewels * (era - 1)})"]
        for era in (2, 3, 4) for sort, coins, rank_coins, end, end_rank_coins, jewels in RANKS), note="Group = era")
    goods = [(place, *good) for place, choices in enumerate(SHOP, 1) for good in choices]
    write("Arena_Shop", ([i, place, 1, reward, price, pieces]
                         for i, (place, reward, price, pieces) in enumerate(goods, 1)))


# --- exploration ---
def place_names(kind, level, quality):
    """Four names a point may have."""
    places = names.GATHER_PLACES if kind == exploration.GATHER else names.BATTLE_PLACES
    return "|".join(f"探险点_{places[(2 * quality + level + i * 5) % len(places)]}" for i in range(4))


def exploration_tables():
    write("ExplorationLevel", (
        [level, exploration.need_experience(level), exploration.QUALITY_WEIGHTS[level - 1], exploration.TYPE_WEIGHTS,
         int(level >= 3), most, 30 if level > 1 else 0, 30] for level, most in enumerate(exploration.MOST_POINTS, 1)),
        ["NumRange"])
    rows = [[*row, place_names(row[2], row[1], row[3]), 0] for row in exploration.tasks()]
    rows += [[*row, f"探险点_{names.BOSSES[row[0] - 1001]}", 603] for row in exploration.bosses()]
    write("ExplorationTask", rows,
          note="1 the first point, from 1001 the chain of bosses; NeedTimeRange one way in seconds")


def main():
    stage_texts = [campaign.formation(s, t) for s, t in zip(range(1, STAGES + 1), tiers("stage"))]
    challenge_texts = [challenge.formation(c, t) for c, t in zip(range(1, CHALLENGES + 1), tiers("challenge"))]
    heroes()
    fighters(stage_texts + challenge_texts)
    write("MapStageData", stages(stage_texts), ["Time"], f"chapters of {', '.join(map(str, CHAPTERS))} stages")
    write("Active_ChallegeLevel", [*challenges(challenge_texts), *elite_challenges(challenge_texts)])
    write("TowerData", tower(challenge_texts), note="only a debug entry leads to the tower")
    write("Map_WorldBuffData", [], note="no strongholds yet")
    arena_tables()
    exploration_tables()


if __name__ == "__main__":
    main()
