"""What things are worth, and the curve of the season pass.

The goods themselves follow no curve and stand in the tables, whose rewards are read here: "(2,100)|(1m,30)" is a
list of items with their counts, where "1m" and "4m" are minutes of coin and hero-coin income.
"""
from functools import cache

from sheets import number, read

COIN, JEWEL, HERO_COIN, RANK_COIN, ORE, BUILDER_STONE, TIME, SILVER_KEY, GOLD_KEY, SPIN, HALF = \
    1, 2, 4, 5, 6, 8, 9, 10, 11, 12, 15
WILD_B, WILD_A, WILD_S = 997, 998, 999
CHOICE_B, CHOICE_A, CHOICE_S, CHOICE_MATERIAL = 211, 212, 213, 214
CARD_B, CARD_A, CARD_S = 221, 222, 223
INCOME, HERO_INCOME = "1m", "4m"

# What a thing is worth in jewels, beside those that can be bought singly: they are worth that price.
VALUE = {INCOME: 1.25, HERO_INCOME: 0.35, JEWEL: 1, TIME: 1, SPIN: 30, HALF: 10, 81: 20, 92: 1.5, 94: 0.5, 96: 30,
         101: 80, 102: 290, 103: 800, WILD_B: 5, WILD_A: 12, WILD_S: 30,
         CHOICE_B: 60, CHOICE_A: 120, CHOICE_S: 240, CHOICE_MATERIAL: 60, CARD_B: 50, CARD_A: 180, CARD_S: 600}
VALUE |= {item["ID"]: item["JewelBuy"] for item in read("ItemData") if item["JewelBuy"]}
VALUE |= {1100 + hero["ID"]: {3: 50, 4: 180, 5: 600}[hero["Quality"]] for hero in read("InstructorBaseData")}


@cache
def rewards(text):
    entries = [entry.strip("()").split(",") for entry in text.split("|") if entry]
    return [(number(item), int(count)) for item, count in entries]


def worth(text):
    unknown = [item for item, _ in rewards(text) if item not in VALUE]
    assert not unknown, f"VALUE does not say what these items are worth: {unknown}"
    return sum(VALUE[item] * count for item, count in rewards(text))


# Season pass: 28 days, 30 levels. The first level is reached at once.
PASS_DAYS = 28
PASS_LEVELS = 30
PASS_DAILY, PASS_WEEKLY = 100, 300         # item 94 from the daily and the weekly boxes
PASS_SHARE = 0.8                           # part of it that the 30 levels need

# Five rewards in turn, except on some levels: for everybody, and for those who bought the golden pass.
PASS_FREE = ("(2,15)", "(4m,60)", "(10,1)", "(9,20)", "(11,1)")
PASS_FREE_SPECIAL = {10: "(12,2)", 15: "(11,1)", 20: "(222,1)", 30: "(11,2)|(999,5)"}
PASS_GOLD = ("(9,40)", "(10,2)", "(998,6)", "(5,50)", "(11,2)")
PASS_GOLD_SPECIAL = {1: "(11,2)|(2,50)", 10: "(222,1)", 20: "(11,3)", 25: "(999,10)", 30: "(223,1)"}


def pass_exp(level):
    """Rising steps that together need the planned share of a whole season."""
    if level == 1:
        return 0
    total = PASS_SHARE * (PASS_DAYS * PASS_DAILY + PASS_DAYS / 7 * PASS_WEEKLY)
    return round((0.6 + 0.8 * (level - 2) / (PASS_LEVELS - 2)) * total / (PASS_LEVELS - 1) / 5) * 5


def pass_rewards(level):
    free = PASS_FREE_SPECIAL.get(level, PASS_FREE[(level - 1) % 5])
    return free, PASS_GOLD_SPECIAL.get(level, PASS_GOLD[(level - 1) % 5])
