"""The armies that the plan expects. Writes armies.tsv, with which tools/Play fights the campaign in the real game:
the simulated players take the stages in turn, and all of them fight the milestones."""
from concurrent.futures import ProcessPoolExecutor
from pathlib import Path

from .plan import CAMP_DAYS, CHALLENGES, STAGES, challenge_day
from .player import planned_armies

ARMIES = Path(__file__).with_name("armies.tsv")
PLAYERS = 16
MILESTONES = (8, 16, 40, 72, 136)
# The first stages meet one or two beginners: heroes with their levels, and how many tiers weaker than just beatable.
BEGINNERS = {1: (((1, 1),), 30), 2: (((1, 4),), 22), 3: (((1, 4), (5, 2)), 28), 4: (((1, 6), (5, 4)), 14)}


def all_players(pool):
    """Each player's armies, by stage and by day."""
    days = [challenge_day(c) for c in range(1, CHALLENGES + 1)] + list(CAMP_DAYS)
    return list(pool.map(planned_armies, [(seed, days) for seed in range(100, 100 + PLAYERS)]))


def middle(players, key):
    """The army of the player whose power is in the middle."""
    return sorted((armies[key] for armies in players), key=lambda a: (a.power, a.hero_powers))[len(players) // 2]


def row(stage, army):
    if stage in BEGINNERS:
        army = army._replace(statue=0, team=[(hero, level, 0) for hero, level in BEGINNERS[stage][0]])
    return f"{stage}\t{army.era}\t{army.statue}\t" + " ".join(":".join(map(str, hero)) for hero in army.team)


if __name__ == "__main__":
    with ProcessPoolExecutor() as executor:
        everybody = all_players(executor)
    lines = ["stage\tera\tstatue\thero:level:rank, by slot"]
    for number in range(1, STAGES + 1):
        turns = range(number, number + (PLAYERS if number in MILESTONES else 1))
        lines += [row(number, everybody[turn % PLAYERS][number]) for turn in turns]
    ARMIES.write_text("\n".join(lines) + "\n")
