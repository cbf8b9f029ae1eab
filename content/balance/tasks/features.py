"""The day on which a feature opens for a player's timeline, from the unlock table."""
from functools import cache

from battle import plan
from sheets import read, read_by

from .timeline import NEVER, TUTORIAL


@cache
def rows(name, column):
    return read_by(column, name)


def opened(t, feature):
    row = rows("UnlockData", "Key")[feature]
    return max(condition(t, row.get(f"condition{n}"), int(row.get(f"param{n}") or 0)) for n in (1, 2))


def condition(t, kind, value):
    if kind == "家园星级":
        return t.home.get(value, NEVER)
    if kind == "初级战士收入等级":
        return t.reach["income", 21].get(value, NEVER)
    if kind == "通过战斗":
        return max(plan.planned_day(value), opened(t, "战斗按钮"))
    if kind == "到达时代":
        return t.eras.get(value, NEVER)
    if kind in ("初级射手解锁", "初级盾兵解锁"):
        return t.reach["rank", 22 if kind == "初级射手解锁" else 23].get(1, NEVER)
    if kind == "时代地标等级":
        return t.landmark(None, rows("LandmarkStep", "Step")[value]["NeedTotalLevel"])
    if kind == "通过挑战":
        return dungeon_day(t, value)
    if kind == "完成订单":
        return t.orders[0] if t.orders else NEVER
    return TUTORIAL if kind in (None, "", "none", "引导步骤超过", "强制引导结束或跳过") else NEVER


def dungeon_day(t, level):
    """A level of the challenge dungeon: its home level must be reached, and two levels fall a day."""
    row = next((row for row in read_dungeon() if row["Lv"] == level), None)
    return max(opened(t, "挑战1") + (level - 1) / 2, t.home.get(row["NeedFactoryLevel"], NEVER)) if row else NEVER


@cache
def read_dungeon():
    return [row for row in read("Active_ChallegeLevel") if row["Type"] == 1]
