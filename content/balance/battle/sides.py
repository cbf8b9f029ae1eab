"""Builds formations and power numbers: the player's managers, and enemy texts like 35012,31012,4|22010."""
import struct

from . import model

RIVAL_POWER = 1.2       # set with tools/Play --battle-limits


def single(value):
    """Rounds to single precision, as the game's power sums are."""
    return struct.unpack("f", struct.pack("f", value))[0]


def values(manager, level, rank):
    """The manager's attack, life, soldier attack and soldier life, without blessings."""
    scale = model.growth(level) + sum(model.rank_growth(manager.quality, r) for r in range(1, rank + 1))
    return [b * scale for b in model.base_values(manager)]


def own_group(number, level, rank, era=2, bless=(0.0, 0.0)):
    m = model.BY_ID[number]
    attack, life, soldier_attack, soldier_life = values(m, level, rank)
    attack, life = int(attack * (1 + bless[0]) ** 2), int(life * (1 + bless[1]) ** 2)
    base_life, base_attack = model.soldier_base(era, m.line)
    row = model.soldier_attack(era, m.line)
    skill_level = sum(1 for r in model.SKILL_RANKS if r <= rank)
    return {
        "hero": (attack, life, 1100 + number, 0, 0.0, 0),
        "skill": (model.skill_record(100 + number), *model.skill_times(m, skill_level),
                  model.SKILL_GROWTH[skill_level - 1]),
        "soldier": (base_attack + int(soldier_attack), base_life + int(soldier_life), row, 0, 0.0, 0),
        "count": model.soldiers_led(m, rank),
    }


def own_power(number, level, rank, bless=(0.0, 0.0)):
    m = model.BY_ID[number]
    attack, life, soldier_attack, soldier_life = values(m, level, rank)
    attack, life = int(attack * (1 + bless[0]) ** 2), int(life * (1 + bless[1]) ** 2)
    soldier_interval = {model.WARRIOR: 1.4, model.SHOOTER: 1.8, model.SHIELD: 1.8}[m.line]
    a, b = model.LIFE_TO_POWER, model.ATTACK_TO_POWER
    return int(b * attack / m.interval + int(model.LINE_LIFE_FACTOR[m.line] * a * life)
               + (a * soldier_life + b * soldier_attack / soldier_interval) * model.soldiers_led(m, rank))


def enemy_stats(number):
    kind, look = model.KINDS[number // 1000], model.look(number // 1000)
    life, attack = model.monster(number)
    return attack, life, look["AttackType"], kind.speed, look["Size"] * look["BigOffset"], kind.boss


def is_rival(number):
    """Whether the enemy is a manager, with a manager's skill."""
    return 0 < model.look(number // 1000)["Skill"] < 2000


def enemy_skill(number, level):
    skill = model.look(number // 1000)["Skill"]
    if not skill or level < 1:
        return None
    if is_rival(number):
        m = model.BY_ID[skill - 100]
        return model.skill_record(skill), *model.skill_times(m, level), model.SKILL_GROWTH[level - 1]
    first, again, power = model.MONSTER_SKILLS[skill]
    return model.skill_record(skill), first, again, power * model.MONSTER_SKILL_GROWTH[level - 1]


def enemy_side(text, skill_level):
    groups = []
    for slot in text.split("|"):
        if len(slot) < 2:
            groups.append(None)
            continue
        numbers = [int(n) for n in slot.split(",")]
        group = {"hero": enemy_stats(numbers[0]), "skill": enemy_skill(numbers[0], skill_level)}
        if len(numbers) == 3:
            group.update(soldier=enemy_stats(numbers[1]), count=min(6, numbers[2]))
        groups.append(group)
    return groups


def enemy_power(text):
    """The shown power: the same formula as for managers, with line factor 1. It does not see skills, and a rival
    manager's skill is worth a fifth of his whole side."""
    total = 0
    for group in enemy_side(text, 0):
        if group:
            def worth(stats):
                attack, life, row, *_ = stats
                return model.LIFE_TO_POWER * life + model.ATTACK_TO_POWER * attack / model.ATTACKS[row]["AtkSpeed"]
            total += worth(group["hero"]) + group.get("count",
                                                      0) * (worth(group["soldier"]) if "soldier" in group else 0)
    leaders = (int(slot.split(",")[0]) for slot in text.split("|") if len(slot) > 1)
    return int(total * (RIVAL_POWER if any(map(is_rival, leaders)) else 1))
