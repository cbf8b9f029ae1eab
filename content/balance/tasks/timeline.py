"""When an ordinary player reaches what a task can ask for: the economy's own simulation and the battle plan, read
as one timeline. All times are days since the start; sessions of 20 minutes, four a day."""
from collections import defaultdict

from battle import plan
from economy import play

WARRIORS, SHOOTERS, SHIELDS = {1, 3, 5, 9, 13, 14, 17}, {2, 4, 7, 11, 15, 16}, {6, 8, 10, 12, 18}
LINES = ((WARRIORS, (21, 31, 41, 131)), (SHOOTERS, (22, 32, 42, 141)), (SHIELDS, (23, 33, 43, 151)))
# Levels of the team: an ordinary player's heroes stand there on these days (from the battle simulation).
HERO_LEVELS = ((0, 1), (0.3, 8), (1, 12), (3, 20), (8, 45), (20, 75), (45, 105), (90, 140))
GOLD_CHESTS_A_DAY, ARENA_A_DAY = 1.0, 3
TUTORIAL = 0.003                             # day on which the first tutorial has certainly ended
NEVER = 999


class Timeline:
    def __init__(self):
        self.reach = defaultdict(dict)       # (kind, area) -> level -> day
        self.home, self.eras, self.orders = {1: 0}, {}, []
        self.states = []                     # now and then: day, coins per minute, levels of the landmark's lines

    def home_level(self, day):
        return max(level for level, when in self.home.items() if when <= day)

    def era(self, day):
        return max([2] + [era for era, when in self.eras.items() if when <= day])

    def income(self, day):
        return next(coins for when, coins, _ in self.states if when >= day)

    def landmark_at(self, day):
        return max([0] + [sum(lines) for when, _, lines in self.states if when <= day])

    def landmark(self, line, level):
        """Day on which a line (0 to 2), or with None the sum of all, stands at the level."""
        return next((day for day, _, lines in self.states if (sum(lines) if line is None else lines[line]) >= level),
                    NEVER)

    def placed(self, count):
        """Day on which so many heroes can sit in training camps."""
        days = []
        for heroes, camps in LINES:
            came = sorted(day for day, hero in plan.ARRIVALS if hero in heroes)
            built = sorted(self.reach["rank", camp].get(1, NEVER) for camp in camps)
            days += map(max, came, built)
        return sorted(days)[count - 1]


class Watched(play.Player):
    """A player whose timeline is written while he plays."""
    def __init__(self, strategy="cheapest"):
        self.timeline = Timeline()
        super().__init__(play.Tables(), strategy)

    def pass_time(self, seconds):
        super().pass_time(seconds)
        t, day = self.timeline, self.now / play.DAY
        for area, camp in self.base.camps.items():
            for kind in ("income", "speed", "slots", "rank"):
                reached = t.reach[kind, area]
                for level in range(len(reached) + 1, getattr(camp, kind) + 1):
                    reached[level] = day
        for level in range(len(t.home) + 1, self.base.home + 1):
            t.home[level] = day
        if self.base.era > 2:
            t.eras.setdefault(self.base.era, day)
        if not t.states or day > t.states[-1][0] + 0.001:
            t.states.append((day, self.base.real(), tuple(self.landmark)))

    def order(self):
        before = self.order_at
        super().order()
        if before and self.order_at != before:
            self.timeline.orders.append(self.now / play.DAY)


def played(strategy="cheapest", days=160):
    return Watched(strategy).play(days).timeline


def when(points, value):
    """Day on which a rising line through (day, value) points reaches the value."""
    for (d0, v0), (d1, v1) in zip(points, points[1:]):
        if value <= v1:
            return d0 + (d1 - d0) * max(0, value - v0) / (v1 - v0)
    return NEVER


if __name__ == "__main__":
    t = played()
    levels = (2, 3, 4, 5, 6, 8, 10, 12, 15, 20, 25, 30, 40, 50, 60, 75, 100, 130, 150)
    print("home", {level: round(t.home[level], 2) for level in levels if level in t.home})
    print("eras", t.eras, "heroes placed", [(n, round(t.placed(n), 2)) for n in range(1, 10)])
    print("landmark", [(n, round(t.landmark(None, n), 1)) for n in (1, 3, 6, 12, 24, 36, 60, 90, 120, 160)])
    print("orders by day", [(d, sum(o <= d for o in t.orders)) for d in (1, 2, 3, 7, 14, 30, 60)])
