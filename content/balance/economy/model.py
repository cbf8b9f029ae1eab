"""The shape of the economy. Change numbers here, then run write.py, play.py and walkers.py.

Every area grows in ranks. All areas share one clock, the stage: an area that opens at stage 4 starts with the
income and the prices that the older areas have reached by then. A price is so many minutes of what the whole base
earns at that stage, so the list STEP sets the pace of the game.
"""
from dataclasses import dataclass

from sheets import parameter

GROWTH_PER_RANK = 2.3          # income per person, from one rank's last level to the next one's
RANKS = 14

# Highest income level of rank 1, 2, 3 ...; the recruitment office has fewer and larger steps.
INCOME_CAPS = [12, 22, 32, 45, 60, 75, 95, 115, 140, 165, 190, 220, 250, 280]
OFFICE_CAPS = [6, 11, 16, 22, 28, 35, 43, 52, 62, 73, 85, 97, 110, 125]
SPEED_CAPS = [6 + rank for rank in range(RANKS)]

# Minutes of the whole base's income that one step costs, at stage 0, 1, 2 ... (between them: geometric).
STEP = [0.38, 0.58, 2.0, 5, 7.5, 13.5, 20, 32, 52, 82, 125, 190, 285, 410, 550, 720]

# What tasks, chests, gifts and the statue add in the real game: all coins over those that play.py counts, by stage.
# Measured with tools/Play --journey. Prices rise by this factor, so that STEP alone still sets the pace.
WINDFALL = [(1.12, 1), (1.5, 1.75), (2, 1.9), (2.5, 2), (3, 2.35), (4.2, 2.05), (6, 2.15), (9, 2.3), (13, 2.15)]

# How many steps a purchase is worth.
PRICES = {"income": 1, "speed": 0.8, "slot": 1.5, "rank": 1.6, "unlock": 2}

# Desks of the recruitment office to count with: the next era brings one more, but not on a fixed home level.
DESKS = [(24, 2), (25, 2.3), (35, 2.4), (38, 3), (59, 3), (60, 3.3), (76, 3.4), (79, 4)]

# Recruits who reach the gate in a minute, by home level.
ARRIVALS = [(1, 10), (2, 15), (3, 18), (5, 28), (10, 38), (25, 46), (60, 58), (100, 70), (150, 82)]

OFFICE_SHARE = parameter("每分钟收益系数_招募处")  # the part of their time in which the desks are busy

# Soldiers the barracks hold, by home level.
BARRACKS = {"WarriorMax": [(1, 8), (10, 20), (60, 40), (150, 60)],
            "ShooterMax": [(1, 6), (10, 16), (60, 32), (150, 50)],
            "KnightMax": [(1, 6), (10, 14), (60, 32), (150, 50)]}

# Orders by home level: seconds at sea, ore and hero rank coins of an easy order (a normal one pays double).
AT_SEA = [(1, 30), (5, 35), (10, 90), (15, 120), (25, 180), (40, 240), (60, 300), (100, 420), (150, 540)]
ORDER_STONES = [(1, 3), (10, 4), (25, 6), (60, 10), (100, 14), (150, 20)]
ORDER_ROWS = (1, 2, 4, 6, 8, 10, 12, 15, 18, 22, 26, 30, 35, 40, 50, 60, 70, 80, 90, 100, 115, 130, 145)

# Ore for one level of a landmark line; every level adds this share to the income of the line's camps.
LANDMARK_ORE = [(1, 8), (4, 14), (20, 22), (50, 75), (60, 450)]
LANDMARK_INCOME = 0.02

# What heroes and landmark add to the income, by home level, and the minutes of income that a passing caravan gives.
HELPERS = [(1, 1.2), (10, 1.5), (25, 2.2), (60, 3.2), (100, 5), (150, 7)]
GIFT_MINUTES = (6, 9)

# Home level, era and rank coins asked for the way from rank 1 to 2, from 2 to 3 ...
RANK_HOME_LEVEL = [2, 5, 10, 15, 21, 28, 35, 43, 52, 62, 73, 85, 97]
RANK_COINS = [0, 0, 4, 6, 9, 12, 15, 18, 22, 26, 30, 35, 40]
RANK_SECONDS = [10, 60, 300, 900, 2700, 7200, 14400, 28800, 43200, 57600, 72000, 86400, 86400]

# First gift inside a rank: the office and the third line pay coins, warriors jewels, shooters time cards.
GIFTS = {0: lambda rank: f"(1m,{2 + rank})", 1: lambda rank: f"(2,{3 + rank // 2})",
         2: lambda rank: f"(9,{3 + 2 * rank})", 3: lambda rank: f"(4m,{20 + 10 * rank})"}


@dataclass(frozen=True)
class Area:
    id: int
    name: str                  # language key
    opens: float               # stage
    home_level: int            # asked for the unlock
    era: int
    income: float              # coins per person at stage 0
    slots: tuple               # open places at the unlock, then the cap of rank 1, 2, 3 ...
    seconds: tuple             # one training at speed level 1 and at the last speed level
    after: int = 0             # the area that must stand first
    ranks: int = RANKS
    era_caps: tuple = (5, 8)   # last rank that can be reached in era 2 and in era 3
    build_seconds: int = 0

    @property
    def income_caps(self):
        return OFFICE_CAPS if self.id == OFFICE else INCOME_CAPS


OFFICE = 1
AREAS = [
    Area(OFFICE, "招募处", opens=0, home_level=1, era=2, income=10,
         slots=(2,) * 15, seconds=(14, 230)),  # its "seconds" are the people who may be on the map
    Area(21, "木桩训练场", opens=0, home_level=1, era=2, income=20,
         slots=(3, 4, 4, 5, 5, 5, 6, 6, 6, 7, 7, 7, 8, 8, 8), seconds=(20, 13)),
    Area(22, "弓箭靶场", opens=0.4, home_level=2, era=2, income=22, after=21, build_seconds=5,
         slots=(2, 3, 3, 4, 4, 4, 5, 5, 5, 5, 6, 6, 6, 6, 6), seconds=(15, 10)),
    Area(31, "障碍训练场", opens=0.6, home_level=3, era=2, income=35, after=21, build_seconds=10,
         slots=(3, 4, 4, 5, 5, 6, 6, 6, 7, 7, 7, 8, 8, 8, 8), seconds=(19, 13)),
    Area(23, "盾牌训练场", opens=0.75, home_level=4, era=2, income=25, after=22, build_seconds=20,
         slots=(2, 3, 3, 4, 4, 4, 5, 5, 5, 5, 6, 6, 6, 6, 6), seconds=(15, 10)),
    Area(32, "移动靶场", opens=1.3, home_level=6, era=2, income=30, after=22, build_seconds=30,
         slots=(2, 3, 4, 4, 4, 5, 5, 5, 5, 6, 6, 6, 6, 6, 6), seconds=(14, 10)),
    Area(33, "盾阵训练场", opens=1.8, home_level=8, era=2, income=30, after=23, build_seconds=60,
         slots=(2, 3, 4, 4, 4, 5, 5, 5, 5, 6, 6, 6, 6, 6, 6), seconds=(14, 10)),
    Area(41, "决斗训练场", opens=4.2, home_level=25, era=3, income=42, after=31, build_seconds=300,
         slots=(3, 4, 4, 5, 5, 5, 6, 6, 6, 6, 6, 6), seconds=(15, 10.5), ranks=11, era_caps=(0, 5)),
    Area(121, "酒馆", opens=4.3, home_level=26, era=3, income=16, after=41, build_seconds=300,
         slots=(4, 6, 8, 10, 12, 14, 16, 18, 20, 20, 20, 20), seconds=(48, 40), ranks=11, era_caps=(0, 5)),
    Area(42, "战车靶场", opens=4.5, home_level=28, era=3, income=42, after=32, build_seconds=600,
         slots=(3, 4, 4, 5, 5, 5, 6, 6, 6, 6, 6, 6), seconds=(15, 10.5), ranks=11, era_caps=(0, 5)),
    Area(43, "冲锋训练场", opens=4.8, home_level=31, era=3, income=42, after=33, build_seconds=900,
         slots=(3, 4, 4, 5, 5, 5, 6, 6, 6, 6, 6, 6), seconds=(15, 10.5), ranks=11, era_caps=(0, 5)),
    Area(131, "图书馆", opens=7.8, home_level=60, era=4, income=56, after=41, build_seconds=1800,
         slots=(5, 6, 7, 7, 8, 8, 9, 9, 9, 9), seconds=(22, 16), ranks=9, era_caps=(0, 0)),
    Area(141, "教室", opens=8.1, home_level=63, era=4, income=56, after=42, build_seconds=3600,
         slots=(5, 6, 7, 7, 8, 8, 9, 9, 9, 9), seconds=(22, 16), ranks=9, era_caps=(0, 0)),
    Area(151, "健身房", opens=8.4, home_level=66, era=4, income=56, after=43, build_seconds=5400,
         slots=(5, 6, 7, 7, 8, 8, 9, 9, 9, 9), seconds=(22, 16), ranks=9, era_caps=(0, 0)),
]


def between(points, x):
    """Straight line through the points, flat outside them."""
    if x <= points[0][0]:
        return points[0][1]
    for (x0, y0), (x1, y1) in zip(points, points[1:]):
        if x <= x1:
            return y0 + (y1 - y0) * (x - x0) / (x1 - x0)
    return points[-1][1]


def earns(now):
    """Coins a minute of a base that keeps all areas at the stage; a new area counts little by little."""
    parts = (area.income * people(area, min(int(now - area.opens) + 1, area.ranks), now=now)
             * min(1, now - area.opens + (area.home_level == 1)) for area in AREAS if area.opens <= now)
    return sum(parts) * GROWTH_PER_RANK ** now


def price(kind, now):
    step = min(int(now), len(STEP) - 2)
    minutes = STEP[step] * (STEP[step + 1] / STEP[step]) ** (now - step)
    return nice(PRICES[kind] * minutes * earns(now) * between(WINDFALL, now))


def home_level(stage):
    """Home level of a player who keeps all areas at the same stage."""
    return 1 + sum(min(max(stage - area.opens, 0), area.ranks) for area in AREAS)


def stage_at(level):
    low, high = 0.0, 20.0
    for _ in range(40):
        middle = (low + high) / 2
        low, high = (middle, high) if home_level(middle) < level else (low, middle)
    return low


def stage(area, level):
    rank = next((r for r, cap in enumerate(area.income_caps, 1) if level <= cap), RANKS)
    start = 1 if rank == 1 else area.income_caps[rank - 2]
    return area.opens + rank - 1 + (level - start) / (area.income_caps[rank - 1] - start)


def income(area, level):
    return area.income * GROWTH_PER_RANK ** stage(area, level)


def seconds(area, speed):
    first, last = area.seconds
    share = min(1, (speed - 1) / (SPEED_CAPS[area.ranks - 1] - 1))
    return round(first + (last - first) * share, 2 if area.id != OFFICE else 0)


def people(area, rank, speed=None, slots=None, now=None):
    """Persons whom the area finishes in a minute."""
    if area.id == OFFICE:
        return between(ARRIVALS, home_level(rank if now is None else now))
    return (slots or area.slots[rank]) * 60 / seconds(area, speed or SPEED_CAPS[rank - 1])


def nice(value):
    """Three figures are enough for a price tag."""
    if value < 1000:
        return round(value)
    digits = len(str(int(value))) - 3
    return round(value / 10 ** digits) * 10 ** digits


def level_rows(area):
    """BuildingLevel: what a level gives and what the step to the next level costs."""
    for level in range(1, area.income_caps[area.ranks - 1] + 1):
        row = {"ID": area.id, "Level": level, "Income": nice(income(area, level)),
               "Slot": min(level, max(area.slots)), "Speed": seconds(area, level)}
        if level < area.income_caps[area.ranks - 1]:
            row["IncomeUpgradeSpend"] = price("income", stage(area, level))
        if level < SPEED_CAPS[area.ranks - 1]:
            row["SpeedUpgradeSpend"] = price("speed", stage_of(area, level, SPEED_CAPS))
        if area.slots[0] <= level < max(area.slots) and area.id != OFFICE:
            row["SlotUpgradeSpend"] = price("slot", stage_of(area, level, area.slots[1:]))
        yield row


def stage_of(area, level, caps):
    """Stage at which the step from this level falls due."""
    rank = next(r for r, cap in enumerate(caps, 1) if level < cap)
    start = 1 if rank == 1 else caps[rank - 2]
    return area.opens + rank - 1 + (level - start + 0.5) / (caps[rank - 1] - start + 0.5) * 0.9


def rank_rows(area):
    """BuildingRank: the caps of a rank and the price of the way to the next one."""
    for rank in range(1, area.ranks + 1):
        row = {"ID": area.id, "Rank": rank, "IncomeLevelMax": area.income_caps[rank - 1],
               "SlotLevelMax": area.slots[rank], "SpeedLevelMax": SPEED_CAPS[rank - 1],
               "ProgressReward1": GIFTS[area.id % 10 if area.id > OFFICE else 0](rank),
               "ProgressReward2": f"(8,{2 + round(0.5 * (RANK_COINS + [40])[rank - 1])})"}
        if rank < area.ranks:
            row |= {"NeedFactoryLevel": max(RANK_HOME_LEVEL[rank - 1], area.home_level),
                    "NeedAgeLevel": 2 + sum(rank >= cap for cap in area.era_caps),
                    "NeedSpendCoin": price("rank", area.opens + rank), "NeedRankCoin": RANK_COINS[rank - 1],
                    "NeedSpendTime": RANK_SECONDS[rank - 1]}
        yield row
