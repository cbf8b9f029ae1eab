"""A player who follows the task list: when is each task claimed, how long does nothing happen, does one block?"""
import sys

from battle import plan
from economy import play
from sheets import read

from . import features
from .timeline import ARENA_A_DAY, GOLD_CHESTS_A_DAY, HERO_LEVELS, NEVER, Watched, when
from .main_tasks import HERO_FROM, NEEDS

BOUGHT = {1: "income", 2: "slots", 3: "speed", 4: "income", 5: "speed", 9: "rank", 10: "rank"}


def reached(t, template, parameter, value):
    """Day on which the goal is met, NEVER as long as it is not."""
    if template in BOUGHT:
        return t.reach[BOUGHT[template], parameter].get(value, NEVER)
    start = features.opened(t, NEEDS[template]) if template in NEEDS else 0
    day = {7: lambda: t.landmark(None, value), 14: lambda: plan.planned_day(value), 15: lambda: t.placed(value),
           16: lambda: t.orders[value - 1] if value <= len(t.orders) else NEVER,
           18: lambda: start + (value - 1) / ARENA_A_DAY,
           19: lambda: t.home.get(value, NEVER), 20: lambda: features.dungeon_day(t, value),
           21: lambda: max(HERO_FROM[parameter] - 0.1, when(HERO_LEVELS, value)), 22: lambda: value - 0.999,
           23: lambda: start + (value - 1) / GOLD_CHESTS_A_DAY, 24: lambda: t.landmark(0, value),
           25: lambda: t.landmark(1, value),
           26: lambda: t.landmark(2, value), 30: lambda: t.eras.get(parameter, NEVER)}[template]()
    return max(start, day)


class Follower(Watched):
    """Buys what a shown task asks for, if some minutes of income pay it, else what his habit says."""
    def __init__(self, habit):
        self.left, self.claims, self.several = read("TaskMainData"), [], False
        super().__init__(habit)
        self.habit, self.choose = self.choose, Follower.follow

    def shown(self):
        return self.left[:4 if self.several else 1]

    def follow(offers, self):
        cheap = [o for o in offers if o.price < (4 + self.now / play.DAY) * self.base.real()]
        for task in self.shown():
            here = [o for o in cheap if task["TargetType"] in BOUGHT and o.area == task["TargetParameter"]]
            if here:                         # the very thing, or else what its rank still lacks
                return min(here, key=lambda o: (o.kind != BOUGHT[task["TargetType"]], o.price))
        return self.habit(offers, self)

    def pass_time(self, seconds):
        super().pass_time(seconds)
        day = self.now / play.DAY
        for task in self.shown():
            if reached(self.timeline, task["TargetType"], task["TargetParameter"], task["TargetValue"]) <= day:
                self.left.remove(task)
                self.several |= bool(task["ParallelFlag"])
                self.claims.append((day, self.played / 60, task["TaskID"]))
                if task["ItemID"] == 1:
                    self.coins += task["ItemCount"]
                else:
                    self.grant(f"({task['ItemID']},{task['ItemCount']})")
                break


def main(habits):
    for habit in habits:
        player = Follower(habit).play(100, home=999)
        claims = player.claims
        first = [(b[1] - a[1], a[2]) for a, b in zip(claims, claims[1:]) if b[1] <= 20]
        later = [(b[0] - a[0], a[2]) for a, b in zip(claims, claims[1:])]
        print(f"{habit}: tasks after 5, 10, 20, 40, 80 minutes of play "
              f"{[sum(c[1] <= m for c in claims) for m in (5, 10, 20, 40, 80)]}, "
              f"after day 1, 2, 3, 5, 7, 14, 30, 60 "
              f"{[sum(c[0] <= d for c in claims) for d in (1, 2, 3, 5, 7, 14, 30, 60)]}")
        print(f"  last {claims[-1]}; longest pauses: {max(first)[0]:.1f} min "
              f"after task {max(first)[1]} in the first session, "
              f"{max(later)[0]:.1f} days after task {max(later)[1]}; "
              f"open {[task['TaskID'] for task in player.left[:6]]}")


if __name__ == "__main__":
    main(sys.argv[1:] or ("cheapest", "payback", "random"))
