"""Writes the battle tables that follow a curve; README.md says where their rows are.
After changes of strength run calibrate.py first."""
from sheets import columns_of, write_sheet

from . import arena, campaign, challenge, exploration, model, names
from .plan import CHALLENGES, CHAPTERS, PRIZES, STAGES, chapter_and_level, idle_rate, stage_minutes
from .player import home_level
from .sides import enemy_power
from .tiers import tiers

SHOW_MONSTERS = {1151: 21, 1251: 35, 1351: 45, 1451: 25}       # opponents of the sea expedition and whom they resemble


def write(table, rows, without=(), note=""):
    """The rows follow the schema's columns except those never used; zeros stay empty except in the first column."""
    columns = [c for c in columns_of(table) if c not in without]
    rows = [["" if value == 0 and i else value for i, value in enumerate(row)] for row in rows]
    assert all(len(row) == len(columns) for row in rows), table
    write_sheet(table, columns, rows, "battle", [note] if note else [])


# --- heroes ---
def heroes():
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
    for level, (rank, strength) in enumerate(zip(model.SKILL_RANKS, model.SKILL_GROWTH), 1):
        yield [100 + m.id, m.id, level, m.icon, f"技能名_{m.name}", f"技能描述_{m.name}", rank,
               *model.skill_times(m, level), strength]


# --- fighters ---
def fighters(texts):
    write("MonsterData", monsters(texts), ["SkillLv"],
          "1 to 18 heroes, 311 to 343 the player's soldiers by era and line; others kind x 1000 + tier, 1.5 % a tier")
    write("BattleMonsterSkillData", (
        [skill, level, first, again, strength * growth]
        for skill, (first, again, strength) in sorted(model.MONSTER_SKILLS.items())
        for level, growth in enumerate(model.MONSTER_SKILL_GROWTH, 1)))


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
        yield [number, k.boss, model.look(number // 1000)["ID"], k.special_size, life, attack, k.speed]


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
    assert (len(stage_texts), len(challenge_texts)) == (STAGES, CHALLENGES), "tiers.tsv lacks a stage or challenge"
    heroes()
    fighters(stage_texts + challenge_texts)
    write("MapStageData", stages(stage_texts), ["Time"], f"chapters of {', '.join(map(str, CHAPTERS))} stages")
    write("Active_ChallegeLevel", [*challenges(challenge_texts), *elite_challenges(challenge_texts)])
    write("TowerData", tower(challenge_texts), note="only a debug entry leads to the tower")
    write("Arena_RobotInstructor", ([m.id, *arena.values(m.id)] for m in model.MANAGERS),
          note="only the proportions count: rivals are scaled to the player")
    exploration_tables()


if __name__ == "__main__":
    main()
