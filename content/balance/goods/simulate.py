"""Plays 90 days of goods for four kinds of player. An argument sets the number of runs.
Other tables enter as budgets: keys, jewels and fixed hero cards of the campaign."""
import random
import sys
from collections import Counter, defaultdict

from economy.model import between
from sheets import read, read_by

from .model import (BUILDER_STONE, CARD_A, CARD_B, CARD_S, CHOICE_A, CHOICE_B, CHOICE_S, COIN, GOLD_KEY, HERO_COIN,
                    HERO_INCOME, INCOME, JEWEL, ORE, PASS_DAYS, PASS_LEVELS, PASS_SHARE, RANK_COIN, SILVER_KEY, SPIN,
                    TIME, WILD_A, WILD_B, WILD_S, pass_rewards, rewards, worth)

HEROES, ITEMS, CHESTS, SHOP = (read_by("ID", table) for table in (
    "InstructorBaseData", "ItemData", "RewardData", "ShopData"))
QUALITY = {id: hero["Quality"] for id, hero in HEROES.items()}
ORANGE = [id for id, quality in QUALITY.items() if quality == 5]
GROUPS = defaultdict(list)
for row in read("RewardInfoData"):
    GROUPS[row["InfoID"]].append(row)
ADVERTS = {row["Key"]: row["LimitDailyCount"] for row in read("AdData")}
SIGN_IN, SPINS, PACKS = read("SignInData"), read("SpinData"), read("InstructorPackage")
MILESTONES, RANKS = read("IndentActive_ScoreReward"), read("IndentActive_RankReward")
CHAIN = read("ChainPackageData")[0]["PackageList"]

SILVER, GOLD = 9001, 9002                                # rows of RewardData
ADVERT, CASHIER = [3], [4]                               # ways to pay
# How often goods return that the cashier does not count, and how many there are if not one.
RETURNS = {**dict.fromkeys([*range(1101, 1106), *CHAIN, 3001, 3002], "day"),
           **dict.fromkeys([*range(1201, 1206), 3003, 3004, 3005], "week")}
PIECES = {row["ShopID"]: row["LimitUseCount"] for row in read("IndentActive_Package")}

DAYS = 90
HOME_LEVEL = [(1, 14), (3, 30), (12, 75), (30, 105), (60, 135), (90, 150)]
STAGE_CARDS = {1: 7, 3: 6, 5: 3, 8: 8, 11: 2, 12: 17, 14: 13, 17: 11, 20: 12, 25: 15}
BUDGET = {SILVER_KEY: 0.8, GOLD_KEY: 1.8, JEWEL: 90}     # a day, from tasks, orders, levels, arena, exploration
FIRST_WEEK_JEWELS = 60                                   # more a day while main tasks and levels come quickly
JAR_JEWELS = 30                                          # a day, from full jars at some 20 orders a day
CHOICE_AFTER = 45                                        # gold chests for the S-class hero of the player's choice


class Style:
    def __init__(self, name, adverts, spends, pays=True, budget=1.0):
        self.name, self.adverts, self.spends, self.pays, self.budget = name, adverts, spends, pays, budget


STYLES = [
    Style("calm: no adverts, jewels go into waiting times", False, 0, budget=0.7),
    Style("free: adverts, jewels go into waiting times", True, 0),
    Style("collector: adverts, every jewel into the best goods", True, 1.0),
    Style("worst case: a cashier that charges nothing, everything taken", True, 1.0, pays=False),
]


class Player:
    def __init__(self, style, rng):
        self.style, self.rng = style, rng
        self.owned, self.chips, self.items = {}, Counter(), Counter()
        self.rolls, self.opened, self.bought = Counter(), Counter(), defaultdict(int)
        self.ad_free = self.first_silver = False
        self.spins, self.next_sure = 0, 3
        self.earned = self.left = 0

    def add_chips(self, m, count):
        self.chips[m] += count
        need = HEROES[m]["UnlockNeedChipCount"]
        if m not in self.owned and self.chips[m] >= need:
            self.chips[m] -= need
            self.owned[m] = self.day

    def give(self, item, count=1):
        if item in (INCOME, HERO_INCOME):
            self.items[item] += count
        elif 1100 < item < 1200:
            for _ in range(int(count)):
                if item - 1100 in self.owned:
                    self.add_chips(item - 1100, HEROES[item - 1100]["ExchangeChipCount"])
                else:
                    self.owned[item - 1100] = self.day
        elif 1000 < item < 1100:
            self.add_chips(item - 1000, count)
        elif item in (WILD_B, WILD_A, WILD_S):                       # put into the weakest hero of the class
            same = [m for m in QUALITY if QUALITY[m] == item - 994]
            self.add_chips(min(same, key=lambda m: (m in self.owned, self.chips[m])), count)
        elif item in (CARD_B, CARD_A, CARD_S, CHOICE_B, CHOICE_A, CHOICE_S):
            groups = CHESTS[ITEMS[item]["TypeID"]]["RewardInfoIDs"]
            options = [(row["ItemID"], row["ItemCount"]) for group in groups for row in GROUPS[group]]
            missing = [o for o in options if o[0] % 100 not in self.owned] or options
            self.give(*self.rng.choice(options if len(groups) == 1 else missing))    # one group is a draw
        elif item == HERO_COIN:
            self.items[HERO_INCOME] += count
        elif item == COIN:
            self.items[INCOME] += count
        else:
            self.items[item] += count

    def take(self, text):
        for item, count in rewards(text):
            self.give(item, count)

    def draw(self, group):
        rows = GROUPS[group]
        weights = [row["Weight"] if self.level >= row["NeedFactoryLevel"] else 0 for row in rows]
        row = self.rng.choices(rows, weights)[0]
        return row["ItemID"], row["ItemCount"]

    def open(self, chest):
        self.opened[chest] += 1
        row = CHESTS[chest]
        self.rolls[chest] = (self.rolls[chest] + 1) % row["UseSperCount"]
        got = [self.draw(g) for g in row["RewardInfoIDs" if self.rolls[chest] else "SpecialRewardInfoIDs"]]
        if chest == GOLD and self.opened[chest] == 2:
            got = [(1110, 1)]
        if chest == SILVER and not self.first_silver:
            self.first_silver, got[-1] = True, (1005, 1)
        for item, count in got:
            self.give(item, count)
        if chest == GOLD and self.opened[chest] % CHOICE_AFTER == 0: # choose-one reward
            self.give(1100 + next((m for m in ORANGE if m not in self.owned), ORANGE[0]))

    def spin(self):
        row = [row for row in SPINS if self.level >= row["NeedFactoryLevel"]][-1]
        best = row["Weight"].index(min(row["Weight"]))
        self.spins += 1
        slot = best if self.spins >= self.next_sure else self.rng.choices(range(6), row["Weight"])[0]
        if slot == best:
            self.next_sure = self.spins + 3
        self.take(row["Reward"][slot])

    def cost(self, row):
        return row["Price"] if self.style.pays and isinstance(row["Price"], int) else 0

    def pay(self, id, purse):
        self.items[JEWEL] -= self.cost(SHOP[id])
        return purse - self.cost(SHOP[id])

    def buy(self, id, left):
        """Takes a good as often as its period allows and the purse permits; answers what is left of the purse."""
        row = SHOP[id]
        returns = row["PayKey"] or RETURNS.get(id)
        period = {"day": self.day, "week": self.day // 7, "month": self.day // 30, None: 0}[returns]
        while self.bought[id, period] < PIECES.get(id, 1) and left >= self.cost(row):
            if row["PayType"] == ADVERT and not (self.style.adverts or self.ad_free):
                break
            self.bought[id, period] += 1
            left = self.pay(id, left)
            self.take(row["Rewards"])
        return left

    def play(self, day):
        self.day, self.level = day, between(HOME_LEVEL, day)
        adverts = self.style.adverts or self.ad_free
        if day == 1:
            self.owned[1] = 1
        if day in STAGE_CARDS:
            self.give(1100 + STAGE_CARDS[day])
        for item, count in BUDGET.items():
            self.items[item] += count * self.style.budget * (0.5 if item == GOLD_KEY and not adverts else 1)
        self.items[JEWEL] += FIRST_WEEK_JEWELS if day <= 7 else 0
        self.items[JEWEL] += JAR_JEWELS * self.style.budget
        self.items[JEWEL] += 15 * (1 + (ADVERTS["shop_ad_jewel"] if adverts else 0))
        for _ in range(1 + (ADVERTS["lucky_spin"] if adverts else 0) + int(self.items[SPIN])):
            self.spin()
        self.items[SPIN] = 0
        self.take(SIGN_IN[(day - 1) % 7]["Reward" if day <= 7 else "DefaultReward"])
        # season pass: an even share of the levels each day; the golden half when it was bought
        season, today = divmod(day - 1, PASS_DAYS)
        for level in range(1, PASS_LEVELS + 1):
            if int((level - 1) * PASS_DAYS * PASS_SHARE / PASS_LEVELS) == today:
                free, golden = pass_rewards(level)
                self.take(free)
                if self.bought["pass", season]:
                    self.take(golden)
        if day % 7 == 4:  # order-score event: six to eight milestones, rank 10
            for row in MILESTONES[:7 if self.style.budget == 1 else 5]:
                self.take(row["Rewards"])
            self.take(RANKS[4]["Rewards"])
        for id in [1101, 1102, 1201, 1202, 1501, 1502] + ([3001, 3002] if day % 7 < 3 else []) + \
                ([2000 + 10 * (day - 1), 2001 + 10 * (day - 1)] if day <= 7 else []):
            self.buy(id, 0)
        self.shop(season)
        for chest, free in ((SILVER, 1 + (3 if adverts else 0)), (GOLD, 1 if adverts else 0)):
            key = SILVER_KEY if chest == SILVER else GOLD_KEY
            for _ in range(free + int(self.items[key])):
                self.open(chest)
            self.items[key] -= int(self.items[key])
        self.left = self.items[JEWEL]

    def shop(self, season):
        purse = self.items[JEWEL] * self.style.spends
        self.earned += max(0, self.items[JEWEL] - self.left)
        self.items["wait"] += self.items[JEWEL] * (1 - self.style.spends)
        self.items[JEWEL] = purse
        if not self.style.spends:
            return
        if not self.ad_free and purse >= self.cost(SHOP[1301]):
            self.ad_free, purse = True, self.pay(1301, purse)
        if not self.bought["pass", season] and purse >= self.cost(SHOP[5001]):
            self.bought["pass", season] = 1
            purse = self.pay(5001, purse)
            today = (self.day - 1) % PASS_DAYS
            for level in range(1, PASS_LEVELS + 1):
                if int((level - 1) * PASS_DAYS * PASS_SHARE / PASS_LEVELS) <= today:
                    self.take(pass_rewards(level)[1])
        if not self.style.pays:
            for id in range(2, 7):
                self.buy(id, purse)
        offers = [1001, 1002, 1003] if self.day > 2 else []
        offers += [i for i in range(1103, 1106)] + [1203, 1204, 1205] + ([3003, 3004, 3005] if self.day % 7 < 3 else [])
        offers += [i for i in range(2000, 2064) if i % 10 in (2,
            3) and i in SHOP and (i - 2000) // 10 < self.day <= 15]
        packs = [(row["ShopID"], row["TriggerByOtherPackageID"]) for row in PACKS if self.day > 1]
        offers += [id for id, before in packs if not before or self.bought[4000 + before, 0]]
        offers.sort(key=lambda i: -worth(SHOP[i]["Rewards"]) / max(self.cost(SHOP[i]), 1))
        for id in offers:
            purse = self.buy(id, purse)
        for id in CHAIN[2:]:
            before = purse
            purse = self.buy(id, purse)
            if SHOP[id]["PayType"] == CASHIER and purse == before and self.style.pays:
                break
        if not self.style.pays:
            for id in (21, 22, 23, 31, 32, 33, 41, 42, 43):
                self.buy(id, purse)


def main(runs):
    for style in STYLES:
        players, marks = [], (1, 3, 7, 14, 30, 60, 90)
        table = defaultdict(lambda: Counter())
        for seed in range(runs):
            p = Player(style, random.Random(seed))
            for day in range(1, DAYS + 1):
                p.play(day)
                if day in marks:
                    for q in (3, 4, 5):
                        ids = [m for m in QUALITY if QUALITY[m] == q]
                        table[day]["own", q] += sum(m in p.owned for m in ids) / runs
                        table[day]["chips", q] += sum(p.chips[m] for m in ids) / len(ids) / runs
                    table[day]["silver"] += p.opened[SILVER] / runs
                    table[day]["gold"] += p.opened[GOLD] / runs
                    table[day]["earned"] += p.earned / runs
                    for k in (INCOME, HERO_INCOME, RANK_COIN, TIME, BUILDER_STONE, ORE):
                        table[day][k] += p.items[k] / runs
            players.append(p)
        print("\n" + style.name)
        for day in marks:
            t = table[day]
            print(f"  day {day:2}: heroes {t['own', 3]:.1f}/6 {t['own', 4]:.1f}/8 {t['own', 5]:.1f}/4, chips each "
                  f"{t['chips', 3]:4.0f} {t['chips', 4]:4.0f} {t['chips', 5]:4.0f}, "
                  f"chests a day {t['silver'] / day:.1f} + {t['gold'] / day:.1f}, "
                  f"a day: {t[INCOME] / day:.0f} min coins, {t[HERO_INCOME] / day:.0f} min hero coins, "
                  f"{t[RANK_COIN] / day:.0f} rank coins, "
                  f"{t[TIME] / day:.0f} min time cards, {t[BUILDER_STONE] / day:.1f} stones; "
                  f"{t['earned'] / day:.0f} jewels")
        first = sorted(min((p.owned[m] for m in ORANGE if m in p.owned), default=99) for p in players)
        all18 = sorted(max(p.owned.values()) if len(p.owned) == 18 else 99 for p in players)
        print(f"  first S-class hero: day {first[runs // 2]} (unlucky tenth: {first[runs * 9 // 10]}), "
              f"all 18: day {all18[runs // 2]} ({all18[runs * 9 // 10]})")


if __name__ == "__main__":
    main(int(sys.argv[1]) if len(sys.argv) > 1 else 200)
