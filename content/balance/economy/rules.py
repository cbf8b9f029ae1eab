"""The rules of the factory, as far as money depends on them, played on the tables themselves."""
from sheets import read

LINES = ((21, 31, 41, 131), (22, 32, 42, 141), (23, 33, 43, 151))
CAMPS = [camp for line in LINES for camp in line]
OFFICE, DESK, TAVERN, VETERANS = 1, 11, 121, 191
QUEUE = 5                                    # people who find a place in front of a desk

# What the map adds to the tables (to be compared with the finished maps): seconds on foot.
WALK_TO_CAMP, WALK_BETWEEN, WALK_TO_PLACE, STEP_UP = 14, 6, 2, 0.5


class Tables:
    def __init__(self):
        self.levels = {(row["ID"], row["Level"]): row for row in read("BuildingLevel")}
        self.ranks = {(row["ID"], row["Rank"]): row for row in read("BuildingRank")}
        self.areas = {row["ID"]: row for row in read("BuildingBaseData")}
        by_level = lambda name: {row["FactoryLevel"]: row for row in read(name)}
        self.recruit, self.distribute = by_level("AreaRecruit"), by_level("AreaDistribute")
        self.barracks, self.veterans = by_level("BarracksLevel"), by_level("VeteranBuildingData")
        self.eras = {row["ID"]: row for row in read("EvolutionData")}
        self.parameters = {row["ParameterType"]: row["ParameterValue"] for row in read("ParameterData")}


class Camp:
    """One area of the player: rank 0 is locked."""
    def __init__(self, slots=1):
        self.rank, self.income, self.speed, self.slots, self.done_at = 0, 1, 1, slots, None


class Base:
    """A home base: what it shows as income, what its people really bring, and what can be bought."""
    def __init__(self, tables):
        self.t, self.home, self.era = tables, 1, 2
        self.camps = {id: Camp() for id in {id for id, _ in tables.ranks}}
        for id, row in tables.areas.items():
            if row["IsDefaultUnlock"] and id in self.camps:
                self.camps[id].rank, self.camps[id].slots = 1, max(1, row["InitialCapacityLevel"])
        self.bonus = {}                      # per area: heroes and landmark, as a factor
        self.common = 1.0                    # adverts, statue

    def factor(self, id):
        return self.bonus.get(id, 1.0) * self.common * self.t.eras[self.era]["IncomeIncrease"]

    def coins(self, id):
        return self.t.levels[id, self.camps[id].income]["Income"] * self.factor(id)

    def seconds(self, id):
        return self.t.levels[id, self.camps[id].speed]["Speed"]

    def open(self, id):
        return id in self.camps and self.camps[id].rank > 0

    def shown(self):
        """Coins per minute in the status bar."""
        t, share = self.t, self.t.parameters
        total = sum(self.coins(id) * 60 * self.camps[id].slots / self.seconds(id)
                    for id in CAMPS + [TAVERN] if self.open(id))
        total += self.coins(OFFICE) * 60 * self.era / t.recruit[self.home]["Speed"] * share["每分钟收益系数_招募处"]
        row = t.distribute[self.home]
        sorted_out = 60 * row["GatherStorageCount"] / row["Speed"] * share["每分钟收益系数_分配处"]
        total += row["Income"] * self.factor(DESK) * sorted_out
        if self.era >= t.areas[VETERANS]["NeedAge"]:
            row = t.veterans[self.home]
            total += row["VeteranIncome"] * self.factor(VETERANS) * 60 / row["VeteranTime"] * share["每分钟收益系数_退伍处"]
        return total

    def flow(self):
        """People per minute who pass the recruitment office, and the room they need on the map."""
        t, row = self.t, self.t.recruit[self.home]
        wanted = min(60 * row["SpawnCount"] / row["SpawnSpeed"], self.era * 60 / (row["Speed"] + STEP_UP))
        lines = [line for line in LINES if self.open(line[0])]
        stay = WALK_TO_CAMP + sum(self.seconds(id) + WALK_TO_PLACE + WALK_BETWEEN
                                  for line in lines for id in line if self.open(id)) / len(lines)
        room = self.seconds(OFFICE) - 3 * len(lines)           # some always wait at the barracks' doors
        return min(wanted, max(room, 3) * 60 / stay), wanted * stay / 60 + 3 * len(lines)

    def real(self):
        """Coins per minute that the walkers bring."""
        people, _ = self.flow()
        total = people * (self.coins(OFFICE) + self.t.distribute[self.home]["Income"] * self.factor(DESK))
        lines = [line for line in LINES if self.open(line[0])]
        idle = 0
        for line in lines:
            passing = people / len(lines)
            for id in line:
                if self.open(id):
                    passing = min(passing, self.camps[id].slots * 60 / (self.seconds(id) + WALK_TO_PLACE))
                    total += passing * self.coins(id)
            idle += passing
        if self.open(TAVERN):                                  # the barracks are full three quarters of the time
            total += min(idle * 0.75, self.camps[TAVERN].slots * 60 / self.seconds(TAVERN)) * self.coins(TAVERN)
        return total
