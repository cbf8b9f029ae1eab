"""Arena: the strength of rivals. Run it to see how a free player fares in a league week."""
import random
from concurrent.futures import ProcessPoolExecutor

from sheets import read, read_by

from . import model
from .fight import fight
from .sides import own_group, own_power

LEVEL, RANK, ERA = 40, 3, 3       # the heroes' values from which all rivals are scaled
LINEUPS, BANDS = read("Arena_Robot"), read_by("Group", "Arena_RobotGroup")
BAND_SIZES = (20, 20, 20, 20, 19)


def values(number):
    """Life, attack, soldier attack, soldier life and power of a rival manager before scaling."""
    group = own_group(number, LEVEL, RANK, ERA)
    return group["hero"][1], group["hero"][0], group["soldier"][0], group["soldier"][1], own_power(number, LEVEL, RANK)


def rival(lineup, percent, army_power):
    heroes, skill = lineup["Instructors"], lineup["InstructorSkillLevel"]
    groups = []
    for number in heroes:
        m = model.BY_ID[number]
        life, attack, soldier_attack, soldier_life, power = values(number)
        s = percent / 100 / len(heroes) * army_power / power
        row = model.soldier_attack(ERA, m.line)
        groups.append({
            "hero": (int(s * attack), int(s * life), 1100 + number, 0, 0.0, 0),
            "skill": (model.skill_record(100 + number), *model.skill_times(m, skill), model.SKILL_GROWTH[skill - 1]),
            "soldier": (int(s * soldier_attack), int(s * soldier_life), row, 0, 0.0, 0),
            "count": lineup["SoldierCount"]})
    return groups


def wins(job):
    """Share of fights won against a band, over all line-ups."""
    side, crit, power, band = job
    low, high = map(int, BANDS[band]["PowerBaseRange"].split("-"))
    rng = random.Random(band)
    won = [fight(side, rival(lineup, rng.randint(low, high), power), (1,), crit, lineup["enemyCir"])["win"]
           for lineup in LINEUPS * 2]
    return sum(won) / len(won)


def week(rng, chances, fights=5):
    """Final rank of a player who meets one of five targets in each fight, preferring what he can beat."""
    robots = [[1000, band] for band, size in enumerate(BAND_SIZES, 1) for _ in range(size)]
    me = 1000
    for day in range(7):
        for _ in range(rng.choices((0, 1, 2, 3), (10, 30, 30, 10))[0]):
            me += rng.randint(20, 30) if rng.random() < 0.6 else -rng.randint(10, 20)
        for robot in robots:
            low, high = map(int, BANDS[robot[1]]["ScoreRange"].split("-"))
            robot[0] += 10 * ((rng.randint(low, high) + 9) // 10)
        for _ in range(fights):
            target = rng.choice(robots)
            if rng.random() < chances[target[1]]:
                me, target[0] = me + rng.randint(20, 30), target[0] - rng.randint(10, 20)
            else:
                me, target[0] = me - rng.randint(10, 20), target[0] + rng.randint(20, 30)
    return 1 + sum(r[0] > me for r in robots)


if __name__ == "__main__":
    from .player import planned_armies
    days = (1, 5, 12, 30, 60)
    with ProcessPoolExecutor() as pool:
        armies = list(pool.map(planned_armies, [(seed, days) for seed in range(8)]))
        for day in days:
            chances = {}
            for band in BANDS:
                shares = list(pool.map(wins, [(*a["day", day][:3], band) for a in armies]))
                chances[band] = sum(shares) / len(shares)
            ranks = sorted(week(random.Random(i), chances, 7) for i in range(400))
            lazy = sorted(week(random.Random(i), chances, 3) for i in range(400))
            print(f"day {day:2}: fights won by band", " ".join(f"{c:.2f}" for c in chances.values()),
                  f"rank after the week (7 fights a day) {ranks[40]}-{ranks[200]}-{ranks[360]}, (3 a day) {lazy[200]}")
