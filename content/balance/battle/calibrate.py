"""Sets the tiers of stages and challenges so that most free players beat them on their planned day.
Writes tiers.tsv and, for the exploration, the powers of single heroes by day (heroes.tsv)."""
import math
from concurrent.futures import ProcessPoolExecutor
from pathlib import Path

from . import campaign, challenge
from .armies import BEGINNERS, PLAYERS, all_players, middle
from .fight import fight
from .plan import CAMP_DAYS, CHALLENGES, STAGES, challenge_day
from .sides import enemy_power, enemy_side, own_group, own_power

TIERS = Path(__file__).with_name("tiers.tsv")
HEROES = Path(__file__).with_name("heroes.tsv")
WINNERS, LATE_WINNERS = 0.75, 0.88      # share of the players who are strong enough on the planned day
LATE = 72                               # stages after this one take days, so nobody should wait long before them
EASY_CHALLENGES = 30    # tiers taken off the first one; each of the next takes off 6 fewer


def result(mode, number, tier, side, own_crit, seeds):
    enemy = enemy_side(mode.formation(number, tier), mode.skill_level(number))
    return fight(side, enemy, seeds, own_crit, mode.crit(number))


def strongest(job):
    """The highest tier of a stage or challenge that an army beats."""
    mode, number, side, own_crit = job
    mode = challenge if mode == "challenge" else campaign
    low, high = 0, 900
    while high - low > 1:
        middle = (low + high) // 2
        won = result(mode, number, middle, side, own_crit, (1, 2, 3))["win"] >= 0.5
        low, high = (middle, high) if won else (low, middle)
    return low


if __name__ == "__main__":
    keys = [("stage", s, s) for s in range(1, STAGES + 1)]
    keys += [("challenge", c, ("day", challenge_day(c))) for c in range(1, CHALLENGES + 1)]
    with ProcessPoolExecutor() as pool:
        armies = all_players(pool)
        jobs = [(mode, number, army[key].side, army[key].crit) for mode, number, key in keys for army in armies]
        tiers = list(pool.map(strongest, jobs, chunksize=8))
    lines = ["mode\tnumber\ttier\tplanned power\tshown power"]
    for i, (mode, number, key) in enumerate(keys):
        power = middle(armies, key).power
        winners = LATE_WINNERS if mode == "stage" and number > LATE else WINNERS
        tier = sorted(tiers[i * PLAYERS:(i + 1) * PLAYERS], reverse=True)[math.floor(PLAYERS * winners) - 1]
        if mode == "stage" and number in BEGINNERS:
            heroes, easier = BEGINNERS[number]
            tier = strongest((mode, number, [own_group(hero, level, 0) for hero, level in heroes], 0.0)) - easier
            power = sum(own_power(hero, level, 0) for hero, level in heroes)
        elif mode == "challenge":
            tier -= max(0, EASY_CHALLENGES - 6 * (number - 1))
        tier = max(0, tier)
        text = (campaign if mode == "stage" else challenge).formation(number, tier)
        lines.append(f"{mode}\t{number}\t{tier}\t{power}\t{enemy_power(text)}")
    TIERS.write_text("\n".join(lines) + "\n")
    rows = [f"{day}\t" + "\t".join(map(str, middle(armies, ("day", day)).hero_powers[:6])) for day in CAMP_DAYS]
    HEROES.write_text("day\thero powers, strongest first\n" + "\n".join(rows) + "\n")
