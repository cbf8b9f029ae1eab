"""Plays the tables: sessions, offline income with its cap, rank timers, orders, landmark and eras.

The tasks' timeline builds on Player too: keep its public names.
"""
import argparse
import random
from dataclasses import dataclass
from functools import cache

from sheets import read

from .model import WINDFALL, between, stage_at
from .rules import CAMPS, OFFICE, Base, Tables

MINUTE, DAY = 60, 86400
CLICK = 2                                    # seconds between two purchases
UNDER_WAY = 100                              # seconds until a player sees to an order and its soldiers are aboard
ORE_FROM = 11                                # home level of feature 订单_产出矿石

# Average gain of all camps from their heroes, by day (an ordinary player's heroes, from the battle data).
HEROES = [(0, 0.0), (0.2, 0.1), (1, 0.2), (3, 0.35), (8, 0.65), (20, 1.0), (45, 1.4), (75, 1.7), (100, 1.9)]


@dataclass
class Offer:
    kind: str                                # unlock, rank, income, speed, slots
    area: int
    price: float
    gain: float = 0                          # shown coins per minute


# How different people decide, sensible or not.
STRATEGIES = {
    "cheapest": lambda offers, player: min(offers, key=lambda o: o.price),
    "payback": lambda offers, player: min(offers, key=lambda o: o.price / (o.gain or o.price / 10)),
    "random": lambda offers, player: player.random.choice(offers),
    "dearest": lambda offers, player: max(offers, key=lambda o: o.price),
    "one camp": lambda offers, player: min(offers, key=lambda o: (o.area, o.price)),
    "no room": lambda offers, player: min(offers, key=lambda o: (o.area == OFFICE, o.price)),
}


class Player:
    def __init__(self, tables, strategy="cheapest", minutes=20, sessions=4, seed=1, heroes=True, boost=True):
        self.t, self.choose, self.random = tables, STRATEGIES[strategy], random.Random(seed)
        self.length, self.pause = minutes * MINUTE, DAY / sessions - minutes * MINUTE
        self.heroes, self.boost = heroes, boost
        self.base, self.now, self.played = Base(tables), 0.0, 0.0
        self.coins, self.rank_coins, self.ore, self.cards = float(tables.parameters["地图1初始金钱"]), 0, 0, 0
        self.orders, self.order_at = read("ExpeditionData"), 0.0
        self.landmark, self.step = [0, 0, 0], 0
        self.levels, self.steps = {row["Level"]: row for row in read("LandmarkUpgrade")}, read("LandmarkStep")
        self.level_gifts = {row["Level"]: row["Rewards"] for row in read("FactoryLevelReward")}
        self.gifts, self.since = [], 0.0
        self.paid, self.bought, self.stuck = set(), [], 0
        self.reached, self.eras, self.steps_at = {1: (0, 0)}, {}, []      # (seconds played, seconds since the start)
        self.tutorial()

    def tutorial(self):
        """It gives camp 21 a start and has the player buy one step each of three kinds."""
        office, camp = self.base.camps[OFFICE], self.base.camps[21]
        camp.income, camp.speed = 9, 4
        self.pass_time(2 * MINUTE)
        for id, kind, level in ((OFFICE, "Speed", 1), (21, "Income", 9), (21, "Speed", 4)):
            self.coins -= self.t.levels[id, level][f"{kind}UpgradeSpend"]
        office.speed, camp.income, camp.speed = 2, 10, 5
        self.pass_time(1.5 * MINUTE)

    # --- what can be bought -------------------------------------------------------------------------------
    def offers(self):
        """Their prices leave out the share that windfalls pay."""
        for offer in self.price_tags():
            offer.price /= windfall(self.base.home)
            yield offer

    def price_tags(self):
        for id, camp in self.base.camps.items():
            if camp.done_at:
                continue
            if not camp.rank:
                area = self.t.areas[id]
                if (self.base.home >= area["FactoryLevel"] and self.base.era >= area["NeedAge"]
                        and (not area["PreviousBuildingID"] or self.base.open(area["PreviousBuildingID"]))):
                    yield Offer("unlock", id, area["NeedSpendCoin"])
                continue
            rank, steps = self.t.ranks[id, camp.rank], list(self.levels_for_sale(id, camp))
            yield from steps
            if (not steps and (id, camp.rank + 1) in self.t.ranks and self.base.home >= rank["NeedFactoryLevel"]
                    and self.base.era >= rank["NeedAgeLevel"] and self.rank_coins >= rank["NeedRankCoin"]):
                yield Offer("rank", id, rank["NeedSpendCoin"])

    def levels_for_sale(self, id, camp):
        rank, level = self.t.ranks[id, camp.rank], self.t.levels
        office = id == OFFICE
        coins = self.base.coins(id)
        seconds = self.t.recruit[self.base.home]["Speed"] if office else self.base.seconds(id)
        pace = 60 * (self.base.era if office else camp.slots) / seconds
        if camp.income < rank["IncomeLevelMax"]:
            row, after = level[id, camp.income], level[id, camp.income + 1]
            yield Offer("income", id, row["IncomeUpgradeSpend"], coins * pace * (after["Income"] / row["Income"] - 1))
        if camp.speed < rank["SpeedLevelMax"]:
            row, after = level[id, camp.speed], level[id, camp.speed + 1]
            yield Offer("speed", id, row["SpeedUpgradeSpend"],
                        0 if office else coins * pace * (seconds / after["Speed"] - 1))
        if camp.slots < rank["SlotLevelMax"]:
            yield Offer("slots", id, level[id, camp.slots]["SlotUpgradeSpend"], coins * pace / camp.slots)

    def buy(self, offer):
        camp = self.base.camps[offer.area]
        self.coins -= offer.price
        self.bought.append((self.played, self.now, offer.kind, offer.area, offer.price))
        if offer.kind == "unlock":
            camp.done_at = self.now + self.t.areas[offer.area]["NeedSpendTime"]
        elif offer.kind == "rank":
            row = self.t.ranks[offer.area, camp.rank]
            self.rank_coins -= row["NeedRankCoin"]
            camp.done_at = self.now + row["NeedSpendTime"]
        else:
            setattr(camp, offer.kind, getattr(camp, offer.kind) + 1)
            self.check_rank(offer.area, camp)

    def check_rank(self, id, camp):
        """Rewards at a third, at two thirds and at the end of a rank; the last one is the home level."""
        caps = ("IncomeLevelMax", "SpeedLevelMax", "SlotLevelMax")
        top, low = self.t.ranks[id, camp.rank], self.t.ranks.get((id, camp.rank - 1), dict.fromkeys(caps, 0))
        levels = zip((camp.income, camp.speed, camp.slots), caps)
        start, end = sum(low[cap] for cap in caps), sum(top[cap] for cap in caps)
        progress = (sum(min(max(level, low[cap]), top[cap]) for level, cap in levels) - start) / (end - start)
        for part, gift in ((0.33, top["ProgressReward1"]), (0.66, top["ProgressReward2"]), (1, "(3,1)")):
            if progress >= part and (id, camp.rank, part) not in self.paid:
                self.paid.add((id, camp.rank, part))
                self.grant(gift)

    def grant(self, text):
        for entry in filter(None, text.split("|")):
            item, count = entry.strip("()").split(",")
            self.coins += self.base.shown() * int(count) * (item == "1m")
            self.rank_coins += int(count) * (item == "8")
            self.ore += int(count) * (item == "6")
            self.cards += int(count) * (item == "9")
            if item == "3" and self.base.home < 150:
                self.base.home += 1
                self.reached[self.base.home] = (self.played, self.now)
                self.grant(self.level_gifts.get(self.base.home, ""))

    # --- what goes on beside it ---------------------------------------------------------------------------
    def finish_upgrades(self):
        for id, camp in self.base.camps.items():
            if not camp.done_at:
                continue
            minutes = -(-(camp.done_at - self.now) // MINUTE)
            if 0 < minutes <= self.cards:
                self.cards, camp.done_at = self.cards - minutes, self.now
            if self.now >= camp.done_at:
                camp.rank, camp.done_at = camp.rank + 1, None
                if camp.rank == 1:
                    camp.slots = max(1, self.t.areas[id]["InitialCapacityLevel"])

    def order(self):
        """Collects the order that is back and sends the best of three offers."""
        if self.now < self.order_at or self.base.home < 2:
            return
        row = [row for row in self.orders if row["FactoryLevel"] <= self.base.home][-1]
        kind = 2 if self.random.random() < 1 - 0.647 ** 3 else 1
        if self.order_at:
            bonus = 1 + self.effect("地标_订单金币")
            self.coins += self.base.shown() * middle(row[f"MoneyCoefficient{kind}"]) / 100 * bonus
            if self.base.home >= ORE_FROM and self.random.random() < 0.5:
                self.ore += middle(row[f"MineCoefficient{kind}"])
        self.order_at = self.now + row["Cooltime"] - self.effect("订单cd减少") + UNDER_WAY

    def effect(self, key):
        return sum(step["EffectValue"] for step in self.steps[:self.step] if step["EffectKey"] == key)

    def build_landmark(self):
        while self.step < len(self.steps) and self.steps[self.step]["NeedAge"] <= self.base.era:
            line = self.landmark.index(min(self.landmark))
            cost = self.levels[self.landmark[line] + 1][f"Cost{line + 1}"]
            if cost > self.ore:
                return
            self.ore -= cost
            self.landmark[line] += 1
            if sum(self.landmark) >= self.steps[self.step]["NeedTotalLevel"]:
                self.step += 1
                self.steps_at.append(self.now / DAY)

    def change_era(self):
        coming = self.t.eras[self.base.era + 1]
        if self.base.era < 4 and self.base.home >= coming["FactoryLevel"] and self.step >= coming["LandmarkLevel"]:
            self.base.era += 1
            self.eras[self.base.era] = (self.played, self.now)
            self.grant(coming["Reward"])

    def bonuses(self, advert=0):
        """What heroes, landmark and an advert add."""
        heroes = between(HEROES, self.now / DAY) if self.heroes else 0
        for id in CAMPS:
            level = self.landmark[id // 10 - 13 if id > 100 else id % 10 - 1]
            self.base.bonus[id] = (1 + heroes) * (1 + (self.levels[level]["Value1"] if level else 0))
        self.base.common = 1 + advert + self.effect("地标_总收入")

    # --- time ---------------------------------------------------------------------------------------------
    def play(self, days, home=150):
        cap, share = self.t.parameters["离线收益时间上限"], self.t.parameters["经营离线收益系数"]
        day = None
        while self.now < days * DAY and self.base.home < home:
            if day is not None:
                self.bonuses()
                self.coins += self.base.shown() * min(self.pause, cap) / MINUTE * share
            advert = int(self.boost and day is not None)
            if day != self.now // DAY:
                day, self.gifts, self.since = self.now // DAY, read("OnlineRewardData"), 0.0
            self.session(advert)
            self.now += self.pause
        return self

    def session(self, advert):
        end, target = self.now + self.length, None
        while self.now < end:
            self.finish_upgrades()
            self.order()
            self.build_landmark()
            self.change_era()
            self.bonuses(advert)
            if self.gifts and self.since >= self.gifts[0]["NeedTime"]:
                self.grant(self.gifts.pop(0)["Reward"])
                self.since = 0.0
            offers = list(self.offers())
            if target not in offers:
                target = self.choose(offers, self) if offers else None
            if not target:
                self.stuck += 1
                self.pass_time(10)
            elif target.price <= self.coins:
                self.buy(target)
                self.pass_time(CLICK)
            else:
                self.pass_time(min(max((target.price - self.coins) / self.base.real() * MINUTE, 0.5), 10))

    def pass_time(self, seconds):
        self.coins += self.base.real() * seconds / MINUTE
        self.now += seconds
        self.played += seconds
        self.since += seconds


@cache
def windfall(home_level):
    return between(WINDFALL, stage_at(home_level))


def middle(text):
    low, _, high = str(text).partition("-")
    return (float(low) + float(high or low)) / 2


def report(player, name):
    moments = [played for played, *_ in player.bought if played <= 15 * MINUTE]
    longest = max(b - a for a, b in zip(moments, moments[1:]))
    day = lambda level: f"{player.reached[level][1] / DAY:.1f}" if level in player.reached else "-"
    print(f"{name:9} first 15 min: {len(moments)} purchases, longest wait {longest:.0f} s; home level 10 after "
          f"{player.reached[10][0] / MINUTE:.0f} min; day of level " + ", ".join(f"{level}: {day(level)}" for level in
          (15, 20, 25, 30, 40, 50, 60, 75, 90, 110, 130, 150)) + "; eras " +
          ", ".join(f"{era}: {now / DAY:.1f}"
                    for era, (_, now) in player.eras.items()) + f"; nothing to buy {player.stuck * 10} s")


if __name__ == "__main__":
    options = argparse.ArgumentParser()
    options.add_argument("--strategy", choices=STRATEGIES, help="default: all of them")
    options.add_argument("--days", type=int, default=400)
    options.add_argument("--minutes", type=float, default=20, help="of a session")
    options.add_argument("--sessions", type=int, default=4, help="a day")
    options.add_argument("--no-heroes", action="store_true")
    options.add_argument("--no-advert", action="store_true")
    options = options.parse_args()
    for strategy in [options.strategy] if options.strategy else STRATEGIES:
        player = Player(Tables(), strategy, options.minutes, options.sessions, heroes=not options.no_heroes,
                        boost=not options.no_advert)
        report(player.play(options.days), strategy)
