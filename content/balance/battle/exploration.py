"""Exploration: camp levels, points and the boss chain. Run it to see what a day of exploring brings."""
from pathlib import Path

from .plan import CAMP_DAYS

HEROES = [[float(v) for v in line.split("\t")] for line in
          Path(__file__).with_name("heroes.tsv").read_text().splitlines()[1:]]
GATHER, BATTLE, BOSS = 1, 2, 9
QUALITY_WEIGHTS = ("75|25", "60|35|5", "50|38|12", "40|40|18|2", "32|40|22|6", "26|38|26|10", "20|36|30|13|1",
                   "15|33|33|16|3", "10|30|35|20|5", "6|26|36|24|8")
TYPE_WEIGHTS = "60|40"
MOST_POINTS = (5, 5, 6, 6, 7, 7, 8, 8, 9, 9)
TRIPS_A_DAY = 32                     # what the energy of a day pays for
EXP = {1: 3, 2: 5, 3: 8, 4: 13, 5: 20}
ENERGY = {1: 8, 2: 10, 3: 13, 4: 17, 5: 22}
SECONDS = {1: "30-60", 2: "45-80", 3: "70-110", 4: "80-120", 5: "120-180"}
WORTH = {1: 1.0, 2: 1.5, 3: 2.3, 4: 3.5, 5: 5.5}
NEED = {1: 0.5, 2: 0.62, 3: 0.75, 4: 0.88, 5: 1.0}      # of the third strongest hero's power, for each hero of the team

# Each point of a kind draws one of these finds: main item and its amount at worth 1, minutes of income beside it.
FINDS = {
    GATHER: ((8, 1.2, "1m", 1), (6, 2.5, "1m", 1), (9, 2, "1m", 1)),
    BATTLE: ((7, 1.6, "4m", 4), (5, 2, "4m", 4), (997, 0.45, "4m", 6)),
}
# What chain bosses give, in turn; the amounts grow slowly along the chain.
BOSS_FINDS = ((7, 12), (2, 15), (998, 2), (5, 20))
BOSSES = 20


def team_size(level, kind, quality):
    if kind == GATHER:
        return 2 if quality >= 4 and level >= 5 else 1
    return 1 + (quality >= 3 and level >= 3) + (quality >= 5 and level >= 7)


def weights(level):
    return [int(w) for w in QUALITY_WEIGHTS[level - 1].split("|")]


def experience_a_day(level):
    w = weights(level)
    return TRIPS_A_DAY * sum(x * EXP[q] for q, x in enumerate(w, 1)) / sum(w)


def need_experience(level):
    """From the level below: so much that the camp grows on its planned days."""
    if level == 1:
        return 0
    amount = experience_a_day(level - 1) * (CAMP_DAYS[level - 1] - CAMP_DAYS[level - 2])
    return round(amount / 10) * 10


def nice(value):
    digits = max(1, 10 ** (len(str(int(value))) - 2))
    return max(1, int(round(value / digits) * digits))


def force(level, quality, size):
    power = HEROES[level - 1][3] * NEED[quality] * size
    return f"{nice(power * 0.9)}-{nice(power * 1.1)}"


def find_text(kind, quality, variant):
    item, amount, minutes, length = FINDS[kind][variant]
    worth = WORTH[quality]
    count = max(1, round(amount * worth))
    return f"({item},{count})|({minutes},{max(1, round(length * worth))})"


def tasks():
    """Rows in the order of the columns of ExplorationTask; row 1 is the first point."""
    yield 1, 1, GATHER, 1, 1, 5, "30", "", 0, 3, "(8,2)|(1m,2)"
    number = 2
    for level in range(1, len(CAMP_DAYS) + 1):
        for quality in range(1, len(weights(level)) + 1):
            for kind in (GATHER, BATTLE):
                size = team_size(level, kind, quality)
                for variant in range(3):
                    need = force(level, quality, size) if kind == BATTLE else ""
                    lasts = 7200 if quality >= 4 else 0
                    yield (number, level, kind, quality, size, ENERGY[quality], SECONDS[quality], need, lasts,
                           EXP[quality],
                           find_text(kind, quality, variant))
                    number += 1


def bosses():
    """The chain: from the strength of day 3 to that of day 58."""
    first, last = HEROES[2], HEROES[-1]
    for step in range(BOSSES):
        share = step / (BOSSES - 1)
        size = 2 if step < 10 else 3
        power = size * first[3] * (last[3] / first[3]) ** share
        item, amount = BOSS_FINDS[step % len(BOSS_FINDS)]
        extra = "|(11,1)" if step % 5 == 4 else ""
        yield (1001 + step, 1, BOSS, 5, size, 20, "85-110", str(nice(power)), 0, 25 + step,
               f"({item},{round(amount * (1 + share))})|(4m,{30 + step * 3}){extra}")


if __name__ == "__main__":
    for level in range(1, len(CAMP_DAYS) + 1):
        w = weights(level)
        got = {}
        for kind, part in ((GATHER, 0.6), (BATTLE, 0.4)):
            for quality, share in enumerate(w, 1):
                for variant in range(3):
                    for entry in find_text(kind, quality, variant).split("|"):
                        item, count = entry.strip("()").split(",")
                        got[item] = got.get(item, 0) + TRIPS_A_DAY * part * share / sum(w) / 3 * int(count)
        print(f"camp {level:2} (day {CAMP_DAYS[level - 1]:4}) experience {need_experience(level):5}",
              "a day:", " ".join(f"{i} x {n:.0f}" for i, n in got.items()))
    for boss in bosses():
        print(boss)
