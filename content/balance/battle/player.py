"""A free player's army over the days: sessions, coins, chests drawn from the reward tables, levels and ranks."""
import random
from collections import namedtuple

from economy.model import between
from sheets import read, read_by

from . import model
from .plan import PRIZES, STAGES, chapter_and_level, idle_rate, planned_day, stage_minutes
from .sides import own_group, own_power

DAY = 1440
IDLE_CAP = 480
CHESTS_A_DAY = {9001: 7.5, 9002: 3.5}     # from the goods' simulation
OTHER_MINUTES_A_DAY = 150                 # hero coins of the free quick claim and of daily tasks
BLESS_STONES_A_DAY = 40
FIRST_DAY = ((20, 70), (300, 320), (560, 580))
LATER_STARTS = (0, 270, 600, 840)         # sessions of 20 minutes, the first 22 hours after the beginning
TUTORIAL_COINS = 500

# side: the groups for a fight; hero_powers: of all owned heroes, strongest first; team: (hero, level, rank) by slot.
Army = namedtuple("Army", "side crit power hero_powers era statue team")


def sessions(days):
    yield from FIRST_DAY
    for day in range(days - 1):
        for start in LATER_STARTS:
            begin = 1320 + DAY * day + start
            yield begin, begin + 20


def rank_coins_a_day(day):
    """From orders, chests, the dungeon, exploration and the arena."""
    return 190 if day < 1 else 150 if day < 7 else 180 if day < 14 else 220


def home_level(day):
    """Home levels by day, from the economy's simulation."""
    return int(between(((0, 1), (0.017, 5), (0.04, 10), (1, 15), (2, 20), (3.3, 25), (4, 30), (5.5, 40), (8, 50),
                        (11.5, 60), (15, 75), (27, 100), (49, 130), (70, 150)), day))


def era(day):
    return 2 if day < 3.3 else 3 if day < 11.5 else 4


class Chests:
    """Silver and gold chests as the reward tables describe them, with the fixed first finds."""
    groups, rows = {}, {}

    def __init__(self, rng):
        self.rng, self.opened, self.due = rng, {9001: 0, 9002: 0}, {9001: 0.0, 9002: 0.0}
        if not Chests.rows:
            Chests.rows = read_by("ID", "RewardData")
            for r in read("RewardInfoData"):
                Chests.groups.setdefault(r["InfoID"], []).append((r["ItemID"], r["ItemCount"], r["Weight"]))

    def open(self, chest):
        self.opened[chest] += 1
        if chest == 9002 and self.opened[chest] == 2:
            return [(1110, 1)]
        row = self.rows[chest]
        special = self.opened[chest] % row["UseSperCount"] == 0
        got = []
        for group in row["SpecialRewardInfoIDs" if special else "RewardInfoIDs"]:
            choices = self.groups[group]
            got.append(self.rng.choices(choices, [c[2] for c in choices])[0][:2])
        if chest == 9001 and self.opened[chest] == 1:
            got[-1] = (1005, 1)
        return got


class Player:
    def __init__(self, seed):
        self.rng = random.Random(seed)
        self.chests = Chests(self.rng)
        self.day, self.coins, self.rank_coins, self.collected = 0.0, 300.0, 0.0, 0
        self.stage = 1                                  # the next one to fight
        self.managers = {1: [1, 0]}
        self.chips = {m.id: 0 for m in model.MANAGERS}

    def rate(self):
        return idle_rate(max(1, self.stage - 1))

    def gain(self, item, count):
        if 1100 < item < 1200:
            number = item - 1100
            if number not in self.managers:
                self.managers[number] = [1, 0]
                count -= 1
            self.chips[number] += count * model.BY_ID[number].duplicate_chips
        elif 1000 < item < 1100:
            number = item - 1000
            self.chips[number] += count
            need = model.BY_ID[number].unlock_chips
            if number not in self.managers and self.chips[number] >= need:
                self.chips[number] -= need
                self.managers[number] = [1, 0]
        elif item == 4:
            self.coins += count * max(10, self.rate())
        elif item == 5:
            self.rank_coins += count
        elif item in (997, 998, 999):
            fitting = [i for i in self.team() if model.BY_ID[i].quality == item - 994]
            if fitting:
                self.chips[min(fitting, key=lambda i: self.managers[i][1])] += count

    def win(self):
        self.coins += stage_minutes(self.stage) * idle_rate(self.stage) + (TUTORIAL_COINS if self.stage == 1 else 0)
        prize = PRIZES.get(chapter_and_level(self.stage))
        if prize:
            self.gain(*map(int, prize.strip("()").split(",")))
        self.stage += 1

    def arrive(self, minute):
        """Start of a session: chests and the other gifts of the day."""
        self.rank_coins += (minute / DAY - self.day) * rank_coins_a_day(minute / DAY)
        self.day = minute / DAY
        for chest, a_day in CHESTS_A_DAY.items():
            self.chests.due[chest] += a_day / (3 if self.day < 0.5 else 4)
            while self.chests.due[chest] >= 1:
                self.chests.due[chest] -= 1
                for item, count in self.chests.open(chest):
                    self.gain(item, count)
        self.coins += OTHER_MINUTES_A_DAY / 4 * self.rate()

    def collect(self, minute):
        self.day = minute / DAY
        if self.stage > 1:
            self.coins += min(IDLE_CAP, minute - self.collected) * self.rate()
        self.collected = minute

    def statue_level(self):
        stones, level = max(0.0, self.day - 0.5) * BLESS_STONES_A_DAY, 0
        while level < model.STATUE_LEVELS and stones >= model.bless_need(level + 1):
            level += 1
            stones -= model.bless_need(level)
        return level

    def bless(self):
        return model.bless_values(self.statue_level())

    def power(self, number):
        return own_power(number, *self.managers[number], self.bless())

    def team(self):
        slots = sum(1 for level in model.SLOT_HOME_LEVELS if home_level(self.day) >= level)
        best = sorted(self.managers, key=self.power, reverse=True)[:slots]
        return sorted(best, key=lambda i: (model.SHIELD, model.WARRIOR, model.SHOOTER).index(model.BY_ID[i].line))

    def team_power(self):
        return sum(self.power(i) for i in self.team())

    def side(self):
        return [own_group(i, *self.managers[i], era(self.day), self.bless()) for i in self.team()]

    def army(self):
        powers = sorted(map(self.power, self.managers), reverse=True)
        team = [(i, *self.managers[i]) for i in self.team()]
        return Army(self.side(), self.bless()[2], self.team_power(), powers, era(self.day), self.statue_level(), team)

    def raise_ranks(self, number):
        m, (level, rank) = model.BY_ID[number], self.managers[number]
        while rank < model.TOP_RANK:
            chips, coins = model.RANK_CHIPS[m.quality][rank + 1], model.rank_coins(m, rank + 1)
            if self.chips[number] < chips or self.rank_coins < coins:
                break
            self.chips[number] -= chips
            self.rank_coins -= coins
            rank += 1
        self.managers[number][1] = rank

    def spend(self):
        """Ranks as soon as they can be paid; then the level that gives most power for its price."""
        while True:
            team = self.team()
            weakest = min(model.BY_ID[i].quality for i in team)
            better = [i for i in self.managers if i not in team and model.BY_ID[i].quality > weakest][:1]
            offers = []
            for number in team + better:
                self.raise_ranks(number)
                level, rank = self.managers[number]
                m = model.BY_ID[number]
                price = model.level_price(m, level + 1) / model.windfall(level + 1)
                if level < min(model.TOP_LEVEL, model.RANK_MAX_LEVEL[m.quality][rank]) and price <= self.coins:
                    gain = own_power(number, level + 1, rank) - own_power(number, level, rank)
                    offers.append((gain / price, number, price))
            if not offers:
                return
            _, number, price = max(offers)
            self.coins -= price
            self.managers[number][0] += 1


def planned_armies(job):
    """One player's armies on the planned day of each stage, whose victories come as planned, and on further days.
    Keys are stage numbers and ("day", day)."""
    seed, days = job
    player, found = Player(seed), {}
    marks = [(planned_day(s), s) for s in range(1, STAGES + 1)] + [(d, ("day", d)) for d in days]
    marks.sort(key=lambda m: m[0])
    for start, end in sessions(int(marks[-1][0]) + 3):
        player.arrive(start)
        for minute in range(start, end + 1, 5):
            player.collect(minute)
            player.spend()
            while marks and marks[0][0] <= player.day:
                key = marks.pop(0)[1]
                found[key] = player.army()
                if isinstance(key, int):
                    player.win()
                    player.spend()
    return found
