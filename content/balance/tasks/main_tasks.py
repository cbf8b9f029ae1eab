"""Chooses the main tasks: a fixed first day, then goals in the order in which an ordinary player reaches them."""
from collections import defaultdict

from battle import plan
from economy.model import AREAS

from . import features
from .timeline import ARENA_A_DAY, GOLD_CHESTS_A_DAY, HERO_LEVELS, TUTORIAL, when

# The first day: template, area or hero, value. The first one is done inside the tutorial, so it must stay the first.
# Four are on show. From home level 8 on, goals that wait for a fight or a hero stand far apart, so that a player who is
# stuck with them still has others, which coins can buy.
OPENING = (
    (1, 21, 10), (5, 1, 4), (4, 1, 5), (19, 0, 2), (9, 22, 1), (16, 0, 1), (1, 21, 12), (1, 22, 6), (19, 0, 3),
    (15, 0, 1), (9, 31, 1), (10, 21, 2), (2, 22, 3), (16, 0, 3), (1, 31, 6), (1, 22, 10), (3, 22, 4), (10, 1, 2),
    (1, 21, 15), (3, 22, 6), (1, 22, 12), (19, 0, 4), (9, 23, 1), (10, 22, 2), (1, 31, 10), (3, 31, 4), (19, 0, 5),
    (14, 0, 1), (21, 1, 5), (1, 23, 8), (14, 0, 2), (15, 0, 2), (16, 0, 6), (2, 23, 3), (19, 0, 6), (9, 32, 1),
    (14, 0, 3), (10, 23, 2), (19, 0, 8), (23, 0, 1), (14, 0, 5), (9, 33, 1), (1, 31, 18), (10, 1, 3), (10, 21, 3),
    (1, 33, 6), (16, 0, 15), (19, 0, 9), (1, 21, 25), (14, 0, 8), (2, 33, 3), (10, 32, 2), (1, 22, 22), (1, 33, 8),
    (19, 0, 10), (10, 22, 3), (16, 0, 25), (1, 31, 20), (1, 23, 20), (3, 33, 5), (1, 32, 15), (1, 33, 10), (14, 0, 10),
    (1, 31, 22), (10, 31, 3), (1, 22, 25), (1, 23, 22), (3, 33, 6), (4, 1, 15), (1, 21, 30), (16, 0, 35), (1, 33, 12),
    (19, 0, 11), (21, 1, 10), (10, 33, 2), (1, 32, 18), (7, 201, 1), (10, 23, 3), (1, 31, 25), (20, 0, 1), (1, 22, 28),
    (15, 0, 3), (1, 33, 14), (14, 0, 12), (1, 23, 25), (1, 32, 20), (21, 7, 10), (1, 31, 28), (10, 21, 4), (16, 0, 50),
    (2, 23, 4), (19, 0, 15), (1, 22, 30), (1, 33, 16), (3, 21, 9), (18, 0, 1), (1, 21, 35), (1, 32, 22), (14, 0, 14),
    (1, 31, 30), (1, 23, 28), (16, 0, 60), (1, 33, 18),
)
PARALLEL = 4                                 # from this task on four are shown at once

# How many main tasks an ordinary player has done by which day.
DENSITY = ((0, 0), (0.025, 37), (1.02, 103), (2, 115), (3, 128), (5, 145), (8, 160), (14, 177), (20, 191), (30, 208),
           (45, 226), (80.1, 250))

# Goals that fill the days between the fixed ones, by weight.
WEIGHTS = {"income": 10, "rank": 7, "slots": 3, "speed": 4, "fee": 3, "crowd": 2, "stage": 12, "home": 5, "orders": 4,
           "hero": 4, "gold": 2, "arena": 3, "dungeon": 3, "landmark": 2, "stone": 3, "days": 1}
ORDERS = (12, 20, 30, 40, 50, 75, 100, 125, 150, 200, 250, 300, 350, 400, 500, 600, 700, 800, 900, 1000)
COUNTERS = (("gold", 23, "商城_经理箱子", GOLD_CHESTS_A_DAY, (1, 3, 5, 10, 15, 20, 30, 40, 50, 60, 70)),
            ("arena", 18, "竞技场", ARENA_A_DAY, (1, 3, 6, 10, 15, 20, 30, 45, 60, 80, 100, 125, 150, 175, 200)))
ALWAYS = {"build", "era", "chapter", "placed", "gate"}

# Heroes whom every player has (the tutorial's and those on fixed stages), and the day on which they have settled in.
HERO_FROM = {1: 0.1, 7: 0.7, 6: 2.8, 3: 4.2, 8: 6.2, 2: 10, 12: 20.3, 15: 45.3}

NEEDS = {14: "战斗按钮", 15: "引导_经理抽奖", 16: "引导_订单", 18: "竞技场", 20: "挑战1", 21: "引导_经理抽奖", 23: "商城_经理箱子",
         7: "时代地标", 24: "时代地标", 25: "时代地标", 26: "时代地标", 30: "时代变迁预告"}


def goals(t):
    """Everything a main task could ask for: (day, kind, template, parameter, value)."""
    for (kind, area), levels in t.reach.items():
        for level, day in levels.items():
            if day < TUTORIAL:
                continue
            if kind == "rank":
                yield day, "build" if level == 1 else "rank", 9 if level == 1 else 10, area, level
            elif kind == "income" and level % (5 if level < 50 else 10) == 0:
                yield day, "fee" if area == 1 else "income", 4 if area == 1 else 1, area, level
            elif kind == "speed" and level > 6:
                yield day, "crowd" if area == 1 else "speed", 5 if area == 1 else 3, area, level
            elif kind == "slots":
                yield day, "slots", 2, area, level
    yield from ((day, "home", 19, 0, level) for level, day in t.home.items() if level % 5 == 0)
    yield from ((t.home[area.home_level], "gate", 19, 0, area.home_level) for area in AREAS)
    yield from ((day, "era", 30, era, era) for era, day in t.eras.items())
    for stage in range(1, plan.STAGES + 1):
        last = stage == plan.STAGES or plan.chapter_and_level(stage + 1)[1] == 1
        yield plan.planned_day(stage), "chapter" if last else "stage", 14, 0, stage
    yield from ((t.placed(count), "placed", 15, 0, count) for count in range(3, 10))
    yield from ((t.orders[n - 1], "orders", 16, 0, n) for n in ORDERS if n <= len(t.orders))
    for kind, template, feature, rate, steps in COUNTERS:
        yield from ((features.opened(t, feature) + (n - 1) / rate, kind, template, 0, n) for n in steps)
    yield from ((features.dungeon_day(t, n), "dungeon", 20, 0, n)
                for n in range(1, 200) if n in (1, 2, 3) or n % 5 == 0)
    for hero, day in HERO_FROM.items():
        yield from ((max(day, when(HERO_LEVELS, level)), "hero", 21, hero, level)
                    for level in range(10, 101, 5 if day < 1 else 10))
    yield from ((t.landmark(None, n), "landmark", 7, 201, n) for n in (1, 6, 12, 24, 48, 60, 80, 100, 120, 140, 160))
    for line in range(3):
        yield from ((t.landmark(line, n), "stone", 24 + line, 0, n) for n in range(5, 60, 5))
    yield from ((n - 0.5, "days", 22, 0, n) for n in (2, 3, 5, 7, 10, 14, 21, 30, 45, 60, 75))


def choose(t):
    """List of (day, template, parameter, value)."""
    opened = {template: features.opened(t, name) for template, name in NEEDS.items()}
    pool = sorted({(max(day, opened.get(template, 0)), kind, template, parameter, value)
                   for day, kind, template, parameter, value in goals(t)
                   if day <= DENSITY[-1][0] and (template, parameter, value) not in OPENING})
    asked = defaultdict(int)                 # (template, parameter) -> highest value so far
    for template, parameter, value in OPENING:
        asked[template, parameter] = max(asked[template, parameter], value)
    pool = [g for g in pool if g[4] > asked[g[2:4]]]
    chosen = [g for g in pool if g[1] in ALWAYS]
    credit = defaultdict(float)
    for count in range(len(OPENING) + 1, DENSITY[-1][1] + 1):
        due = when(DENSITY, count)
        if len(OPENING) + sum(g[0] <= due for g in chosen) >= count:
            continue
        for kind, weight in WEIGHTS.items():
            credit[kind] += weight
        near = [g for g in pool if when(DENSITY, count - 4) - 0.001 <= g[0] <= due + 0.001 and not crossed(g, chosen)]
        if near:
            goal = max(near, key=lambda g: (credit[g[1]], g[0]))
            credit[goal[1]] -= sum(WEIGHTS.values())
            chosen.append(goal)
    return [(0, *goal) for goal in OPENING] + [(g[0], *g[2:]) for g in sorted(chosen)]


def crossed(goal, chosen):
    """Whether a task of the same kind and place already asks as much, or would come just before or after."""
    same = [g for g in chosen if g[2:4] == goal[2:4]]
    return any(g[0] <= goal[0] and g[4] >= goal[4] or g[0] >= goal[0] and g[4] <= goal[4] for g in same)
