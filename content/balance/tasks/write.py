"""Writes the tasks that follow a player's pace. Run it again after the economy or the campaign has changed."""
from bisect import bisect_right

from battle import plan
from sheets import write_sheet

from . import features
from .timeline import played, when
from .main_tasks import DENSITY, OPENING, PARALLEL, choose

COIN, JEWEL, HERO_COIN, RANK_COIN, ORE, BATTLE_STONE, BUILDER_STONE = 1, 2, 4, 5, 6, 7, 8
TIME_CARD, SILVER_KEY, GOLD_KEY = 9, 10, 11
TEN_MINUTES, HALF_HOUR = 111, 112            # coin income, paid at once
POINTS = 95

COIN_TASKS = 10                              # the first tasks pay coins: some 20 seconds of income each
CYCLE = (JEWEL, TIME_CARD, HERO_COIN, TEN_MINUTES, JEWEL, BUILDER_STONE, HERO_COIN, SILVER_KEY, JEWEL, TIME_CARD,
         TEN_MINUTES, RANK_COIN, JEWEL, HERO_COIN, TIME_CARD, BATTLE_STONE, JEWEL, TEN_MINUTES, RANK_COIN, GOLD_KEY)


def nice(value):
    step = 10 ** max(0, len(str(int(value))) - 2)
    return max(1, int(value / step + 0.5) * step)


def reward(number, day, t):
    """Item and count; the amounts follow what the day's ordinary player earns."""
    if number <= COIN_TASKS:
        return COIN, nice(0.3 * t.income(when(DENSITY, number)))
    if number == DENSITY[-1][1]:
        return JEWEL, 200
    item = CYCLE[number % len(CYCLE)]
    if item == TEN_MINUTES and number <= len(OPENING):  # ten minutes' income would make the first day a rush
        return COIN, nice(3 * t.income(when(DENSITY, number)))
    if item == BATTLE_STONE and day < features.opened(t, "雕像"):
        item = BUILDER_STONE
    stage = bisect_right([plan.planned_day(s) for s in range(1, plan.STAGES + 1)], day) or 1
    count = {JEWEL: 10 + 5 * (number % 5 == 0), TIME_CARD: 10 if day < 2 else 20 if day < 12 else 40,
             HERO_COIN: nice(plan.idle_rate(stage) * 30), BUILDER_STONE: 2 if day < 2 else 4 if day < 12 else 12,
             RANK_COIN: 10 if day < 5 else 30, BATTLE_STONE: 3 if day < 5 else 8}
    return (HALF_HOUR if item == TEN_MINUTES and day > 3 else item), count.get(item, 1)


def main_tasks(t):
    rows = []
    for number, (day, template, parameter, value) in enumerate(choose(t), 1):
        item, count = reward(number, day, t)
        double = int(number > len(OPENING) and item in (JEWEL, TIME_CARD, HERO_COIN) and number % 4 == 0)
        rows.append((number, template, parameter, 1 if template in (9, 30) else value, item, count, double,
                     int(number == PARALLEL), parameter if template == 30 else t.era(day)))
    write_sheet("TaskMainData", ("TaskID", "TargetType", "TargetParameter", "TargetValue", "ItemID", "ItemCount",
                                 "DoubleRewardCollection", "ParallelFlag", "Age"), rows, "tasks")


# Template, value ("home", "stage" and "landmark" follow the timeline), parameter, reward beside the points.
SEVEN_DAYS = (
    ((37, 40, 0, "(9,20)"), (11, 3, 0, "(2,10)"), (14, "stage", 0, "(4,300)"), (13, 2, 0, "(10,1)"),
     (15, 2, 0, "(9,20)"), (19, "home", 0, "(2,20)")),
    ((32, 6, 0, "(4,500)"), (11, 6, 0, "(9,20)"), (14, "stage", 0, "(5,20)"), (36, 2, 0, "(4,500)"),
     (31, 10, 0, "(2,10)"), (19, "home", 0, "(10,1)")),
    ((37, 80, 0, "(9,30)"), (13, 3, 0, "(2,10)"), (14, "stage", 0, "(5,30)"), (7, "landmark", 201, "(6,20)"),
     (23, 2, 0, "(11,1)"), (19, "home", 0, "(2,20)")),
    ((17, 3, 0, "(81,2)"), (38, 2, 0, "(96,2)"), (14, "stage", 0, "(5,40)"), (31, 15, 0, "(4,1000)"),
     (11, 8, 0, "(9,30)"), (19, "home", 0, "(2,20)")),
    ((40, 2, 0, "(92,20)"), (32, 10, 0, "(4,1000)"), (14, "stage", 0, "(5,50)"), (7, "landmark", 201, "(6,40)"),
     (13, 3, 0, "(10,1)"), (19, "home", 0, "(2,20)")),
    ((17, 4, 0, "(81,2)"), (37, 120, 0, "(9,60)"), (14, "stage", 0, "(5,60)"), (38, 2, 0, "(96,2)"),
     (23, 5, 0, "(11,1)"), (19, "home", 0, "(2,30)")),
    ((40, 3, 0, "(92,20)"), (31, 20, 0, "(4,2000)"), (14, "stage", 0, "(5,80)"), (7, "landmark", 201, "(6,60)"),
     (11, 10, 0, "(9,60)"), (19, "home", 0, "(11,1)")))


def seven_days(timelines):
    """Goals that even the slower of the simulated players reaches on the day itself."""
    rows = []
    for day, tasks in enumerate(SEVEN_DAYS, 1):
        goal = {"home": min(t.home_level(day) for t in timelines) * 9 // 10,
                "stage": int(0.85 * max(s for s in range(1, plan.STAGES) if plan.planned_day(s) <= day)),
                "landmark": max(1, min(t.landmark_at(day) for t in timelines) * 3 // 4)}
        rows += [(day * 10 + n, day, template, parameter, goal.get(value, value), f"({POINTS},10)|{item}")
                 for n, (template, value, parameter, item) in enumerate(tasks, 1)]
    write_sheet("Task_7dayData", ("ID", "Day", "TargetType", "TargetParameter", "TargetValue", "Reward"), rows, "tasks")


def main():
    quick, slow = played("cheapest"), played("payback")
    main_tasks(quick)
    seven_days((quick, slow))


if __name__ == "__main__":
    main()
