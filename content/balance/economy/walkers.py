"""Lets people walk through a base, one by one, to see what they really bring compared with the income shown."""
import copy
import heapq
import itertools
import sys

from sheets import read

from .play import UNDER_WAY, Player
from .rules import (CAMPS, DESK, LINES, OFFICE, QUEUE, STEP_UP, TAVERN, WALK_BETWEEN, WALK_TO_CAMP, WALK_TO_PLACE,
                   Tables)

GATE, LEAVING = 8, 6  # seconds from the gate to the office, and until a discharged soldier is gone


class Place:
    """A queue in front of a desk or of training places."""
    def __init__(self, slots=1):
        self.waiting, self.free = [], slots


class Street:
    def __init__(self, base):
        self.base, self.now, self.events, self.number = base, 0.0, [], itertools.count()
        self.coins, self.people, self.turn = 0.0, 0, 0
        self.lost, self.crowd = 0, []              # soldiers turned away; people on the map at each enlistment
        self.lines = [line for line in LINES if base.open(line[0])]
        self.desks = [Place() for _ in range(base.era)]
        self.split = [Place() for _ in self.lines]
        self.camps = {id: Place(base.camps[id].slots) for id in CAMPS + [TAVERN] if base.open(id)}
        self.doors = [Place() for _ in self.lines]
        full = base.t.barracks[base.home]
        self.room = [full["WarriorMax"], full["ShooterMax"], full["KnightMax"]]
        self.stock = [0] * 3
        self.rest = [row for row in read("ExpeditionData")
                     if row["FactoryLevel"] <= base.home][-1]["Cooltime"] + UNDER_WAY

    def after(self, seconds, action, *arguments):
        heapq.heappush(self.events, (self.now + seconds, next(self.number), action, arguments))

    def run(self, seconds):
        row = self.base.t.recruit[self.base.home]
        self.after(0, self.arrive, row["SpawnSpeed"] / row["SpawnCount"])
        self.after(self.rest, self.ship)
        while self.events and self.events[0][0] < seconds:
            self.now, _, action, arguments = heapq.heappop(self.events)
            action(*arguments)
        return self.coins / seconds * 60

    def join(self, place, seconds, done, turned_away, may_start=lambda: True):
        """Waits for a free slot; the first in the queue starts as soon as he may."""
        if len(place.waiting) >= QUEUE:
            turned_away()
            return
        place.waiting.append((seconds, done, may_start))
        self.serve(place)

    def serve(self, place):
        if place.waiting and place.free > 0:
            seconds, done, may_start = place.waiting[0]
            if not may_start():
                self.after(0.5, self.serve, place)
                return
            place.waiting.pop(0)
            place.free -= 1
            self.after(seconds, self.finish, place, done)
            self.after(STEP_UP, self.serve, place)

    def finish(self, place, done):
        place.free += 1
        done()
        self.after(STEP_UP, self.serve, place)

    def pay(self, coins):
        self.coins += coins

    def leave(self):
        self.people -= 1

    # --- the way of one recruit ---------------------------------------------------------------------------
    def arrive(self, every):
        self.after(every, self.arrive, every)
        self.after(GATE, self.enlist)

    def enlist(self):
        desk = min(self.desks, key=lambda place: len(place.waiting) + 1 - place.free)
        self.join(desk, self.base.t.recruit[self.base.home]["Speed"], self.enlisted, lambda: None, self.counted)

    def counted(self):
        if self.people >= self.base.seconds(OFFICE):
            return False
        self.people += 1
        return True

    def enlisted(self):
        self.crowd.append(self.people)
        self.pay(self.base.coins(OFFICE))
        self.turn = (self.turn + 1) % len(self.lines)
        line = self.turn
        self.after(WALK_TO_CAMP / 2, self.join, self.split[line], 1, lambda: self.soldier(line), self.leave)

    def soldier(self, line):
        self.pay(self.base.t.distribute[self.base.home]["Income"] * self.base.factor(DESK))
        self.after(WALK_TO_CAMP / 2, self.train, line, 0)

    def train(self, line, tier):
        camp = self.lines[line][tier] if tier < 4 else None
        if camp is None or not self.base.open(camp):
            self.after(WALK_BETWEEN, self.store, line)
            return

        def trained():
            self.pay(self.base.coins(camp))
            self.after(WALK_BETWEEN, self.train, line, tier + 1)
        self.join(self.camps[camp], self.base.seconds(camp) + WALK_TO_PLACE, trained, self.turned_away)

    def turned_away(self):
        self.lost += 1
        self.after(LEAVING, self.leave)

    def store(self, line):
        def stored():
            self.stock[line] += 1
            self.leave()
        self.join(self.doors[line], 1, stored, self.no_bed, lambda: self.stock[line] < self.room[line])

    def no_bed(self):
        """The barracks are full: off to the tavern, if it has a free chair."""
        def drunk():
            self.pay(self.base.coins(TAVERN))
            self.after(LEAVING, self.leave)
        if self.base.open(TAVERN) and self.camps[TAVERN].free > 0:
            self.join(self.camps[TAVERN], self.base.seconds(TAVERN), drunk, self.leave)
        else:
            self.after(LEAVING, self.leave)

    def ship(self):
        """An order takes nearly half of the soldiers."""
        for line, room in enumerate(self.room):
            self.stock[line] -= min(self.stock[line], round(room * 0.45))
        self.after(self.rest, self.ship)


class Diary(Player):
    """Keeps the base as it was on each new home level."""
    def __init__(self, *arguments):
        self.pages = {}
        super().__init__(*arguments)

    def grant(self, text):
        before = self.base.home
        super().grant(text)
        if self.base.home != before:
            self.pages[self.base.home] = copy.deepcopy((self.base.camps, self.base.era, self.base.bonus))


def main(strategy="cheapest"):
    diary = Diary(Tables(), strategy).play(400)
    base, base.common, worst = diary.base, 1, (0, 0)
    for base.home, (base.camps, base.era, base.bonus) in sorted(diary.pages.items()):
        street, minutes = Street(base), 40
        brought = street.run(minutes * 60)
        ratio = base.shown() / brought
        worst = max(worst, (ratio, base.home))
        if base.home <= 10 or base.home % 10 == 0:
            crowd = sorted(street.crowd)
            print(f"home {base.home:3}, era {base.era}: shown {base.shown():10.4g}, brought {brought:10.4g}, "
                  f"ratio {ratio:.2f} "
                  f"(play.py counts {base.shown() / base.real():.2f}); people {crowd[len(crowd) // 2]} of "
                  f"{base.seconds(OFFICE):.0f}, {len(crowd) / minutes:.0f} a minute, "
                  f"{street.lost / len(crowd):.0%} turned away")
    print(f"worst ratio {worst[0]:.2f} at home level {worst[1]}")


if __name__ == "__main__":
    main(*sys.argv[1:])
