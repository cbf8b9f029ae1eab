"""Writes the tables that follow a curve. The short ones beside them are written by hand."""
from sheets import write_sheet

from . import model
from .model import AREAS, OFFICE, between, nice

LEVELS = range(1, 151)


def write(table, columns, rows):
    write_sheet(table, columns, ([row.get(column, "") for column in columns] for row in rows), "economy")


# Areas without upgrades of their own: name, era and the area that must stand first. 999 keeps the landmark from
# offering itself before its feature opens.
FIXED = {10: ("预分配点", 2, 0), 11: ("分配处", 2, 0), 91: ("订单中心", 2, 0), 101: ("兵营", 2, 0), 191: ("退伍处", 3, 0),
         201: ("时代地标", 2, 999), 211: ("补给站", 2, 0)}


def base_rows():
    for area in AREAS:
        first = area.id in (OFFICE, 21)
        yield {"ID": area.id, "NameKey": area.name, "IsDefaultUnlock": int(first), "NeedAge": area.era,
               "PreviousBuildingID": area.after, "FactoryLevel": area.home_level,
               "NeedSpendCoin": 0 if first else model.price("unlock", area.opens), "NeedSpendTime": area.build_seconds,
               "QueueCapacity": 5, "InitialCapacityLevel": area.slots[0],
               "PreviewIcon": "" if first else f"area_{area.id}"}
    for id, (name, era, before) in FIXED.items():
        yield {"ID": id, "NameKey": name, "IsDefaultUnlock": int(not before), "NeedAge": era,
               "PreviousBuildingID": before, "FactoryLevel": 1, "NeedSpendCoin": 0, "NeedSpendTime": 0,
               "QueueCapacity": 5, "InitialCapacityLevel": 1}


def recruit(level):
    arrivals = between(model.ARRIVALS, level)
    desks = between(model.DESKS, level)
    return {"FactoryLevel": level, "Speed": round(model.OFFICE_SHARE * desks * 60 / arrivals, 1),
            "SpawnSpeed": round(60 / arrivals, 2), "SpawnCount": 1}


def distribute(level):
    coins = AREAS[0].income * model.GROWTH_PER_RANK ** model.stage_at(level) / 2
    return {"FactoryLevel": level, "GatherStorageCount": 1, "Income": nice(coins),
            "Speed": round(60 / between(model.ARRIVALS, level), 2)}


def barracks(level):
    return {"FactoryLevel": level, **{line: round(between(points, level)) for line, points in model.BARRACKS.items()}}


def veterans(level):
    coins = 30 * model.GROWTH_PER_RANK ** model.stage_at(level)
    return {"FactoryLevel": level, "VeteranIncome": nice(coins), "VeteranTime": 30}


def support(level):
    typical = model.earns(model.stage_at(level)) * between(model.HELPERS, level) * (1 + (level > 25) + 2 * (level > 60))
    low, high = (nice(typical * minutes) for minutes in model.GIFT_MINUTES)
    return {"FactoryLv": level, "Buff_min": low, "Buff_max": high}


def landmark(level):
    ore, share = round(between(model.LANDMARK_ORE, level)), model.LANDMARK_INCOME * level
    return {"Level": level, "Value1": share, "Cost1": ore, "Value2": share, "Cost2": ore, "Value3": share, "Cost3": ore}


def order(level):
    minutes = (between(model.AT_SEA, level) + 60) / 60
    stones = between(model.ORDER_STONES, level)
    spread = lambda low, high, step=1: f"{round(low / step) * step}-{round(high / step) * step}"
    row = {"FactoryLevel": level, "TargetQuantityWeight": [1, int(level >= 4), int(level >= 8)],
           "JewelCount": 10, "Key1Radio": 9, "Key1Count": 1, "Key2Count": 1,
           "Cooltime": round(between(model.AT_SEA, level) / 5) * 5}
    troops, money = ("20-30", "40-50", "60-70"), ((45, 65), (80, 100), (160, 200))
    for column, pay, size, score in zip((1, 2, 3), (1, 2, 4), troops, ("8-12", "18-22", "38-42")):
        low, high = money[column - 1]
        row |= {f"TroopNumber{column}": size, f"MoneyCoefficient{column}": spread(low * minutes, high * minutes, 5),
                f"MineCoefficient{column}": spread(stones * pay * 0.85, stones * pay * 1.15),
                f"ManagerialCurrencyCoefficient{column}": spread(stones * pay * 0.85, stones * pay * 1.15),
                f"ActiveScoreCoefficient{column}": score}
    return row


ORDER_COLUMNS = ["FactoryLevel", "TargetQuantityWeight", *(f"{name}{column}" for name in (
    "TroopNumber", "MoneyCoefficient", "MineCoefficient", "ManagerialCurrencyCoefficient") for column in (1, 2, 3)),
    "JewelCount", "Key1Radio", "Key1Count", "Key2Count", "Cooltime", *(f"ActiveScoreCoefficient{c}" for c in (1, 2, 3))]


def main():
    write("BuildingBaseData", ["ID", "NameKey", "IsDefaultUnlock", "PreviousBuildingID", "NeedAge", "FactoryLevel",
                               "NeedSpendCoin", "NeedSpendTime", "QueueCapacity", "InitialCapacityLevel",
                               "PreviewIcon"], sorted(base_rows(), key=lambda row: row["ID"]))
    write("BuildingLevel", ["ID", "Level", "Income", "IncomeUpgradeSpend", "Slot", "SlotUpgradeSpend", "Speed",
                            "SpeedUpgradeSpend"], [row for area in AREAS for row in model.level_rows(area)])
    write("BuildingRank", ["ID", "Rank", "IncomeLevelMax", "SlotLevelMax", "SpeedLevelMax", "NeedFactoryLevel",
                           "NeedAgeLevel", "NeedSpendCoin", "NeedRankCoin", "NeedSpendTime", "ProgressReward1",
                           "ProgressReward2"], [row for area in AREAS for row in model.rank_rows(area)])
    write("AreaRecruit", ["FactoryLevel", "Speed", "SpawnSpeed", "SpawnCount"], map(recruit, LEVELS))
    write("AreaDistribute", ["FactoryLevel", "GatherStorageCount", "Income", "Speed"], map(distribute, LEVELS))
    write("BarracksLevel", ["FactoryLevel", "WarriorMax", "ShooterMax", "KnightMax"], map(barracks, LEVELS))
    write("VeteranBuildingData", ["FactoryLevel", "VeteranIncome", "VeteranTime"], map(veterans, LEVELS))
    write("CoinSupportData", ["FactoryLv", "Buff_min", "Buff_max"], map(support, LEVELS))
    write("LandmarkUpgrade", ["Level", "Value1", "Cost1", "Value2", "Cost2", "Value3", "Cost3"],
          map(landmark, range(1, 61)))
    write("ExpeditionData", ORDER_COLUMNS, map(order, model.ORDER_ROWS))


if __name__ == "__main__":
    main()
