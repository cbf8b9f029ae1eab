"""Free players on the real stages, with chests drawn from the reward tables. Prints the pace and the fights."""
import sys
from concurrent.futures import ProcessPoolExecutor

from . import campaign
from .calibrate import result
from .plan import CHAPTERS, STAGES
from .player import Player, sessions
from .tiers import tiers

STAGE_TIERS = tiers("stage")


def travel(job):
    seed, days = job
    player, victories = Player(seed), []
    for start, end in sessions(days):
        player.arrive(start)
        for minute in range(start, end + 1, 5):
            player.collect(minute)
            player.spend()
            while player.stage <= STAGES:
                r = result(campaign, player.stage, STAGE_TIERS[player.stage - 1], player.side(), player.bless()[2],
                           (player.rng.randrange(10 ** 6),))
                if not r["win"]:
                    break
                victories.append((player.day, player.team_power(), r["seconds"], r["own"]))
                player.win()
                player.spend()
    return victories


if __name__ == "__main__":
    days, players = int(sys.argv[1]) if len(sys.argv) > 1 else 90, 32
    with ProcessPoolExecutor() as pool:
        journeys = list(pool.map(travel, [(seed, days) for seed in range(players)]))
    print("stages cleared after day: least / median / most")
    for mark in (0.05, 0.4, 1, 1.5, 2, 2.5, 3, 5, 8, 14, 20, 30, 45, 60, 80, 90):
        counts = sorted(sum(v[0] <= mark for v in victories) for victories in journeys)
        print(f"{mark:5} {counts[0]:4} {counts[len(counts) // 2]:4} {counts[-1]:4}")
    print("days between victories (median, longest tenth, longest of all) and seconds of the won fights (tenths)")
    first = 2
    for chapter, count in enumerate(CHAPTERS, 1):
        last = sum(CHAPTERS[:chapter])
        waits = sorted(b[0] - a[0] for v in journeys for i, (a, b) in enumerate(zip(v, v[1:]), 2) if first <= i <= last)
        fights = sorted(x[2] for v in journeys for x in v[first - 2:last])
        if waits:
            print(f"chapter {chapter}: {waits[len(waits) // 2]:.2f} {waits[len(waits) * 9 // 10]:.2f} "
                  f"{waits[-1]:.2f}   ",
                  " ".join(f"{fights[len(fights) * i // 10]:.0f}" for i in range(1, 10)))
        first = last + 1
