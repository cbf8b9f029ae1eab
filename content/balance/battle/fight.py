"""Battle simulator: two formations fight by the game's rules, without collisions between bodies.

A formation is a list of up to five groups (None = empty slot). A group is a dict:
  hero    (attack, life, attack row, speed m/s, size offset m, boss 0/1)
  skill   None or (record, first charge, later charges, damage factor)
  soldier None or the same tuple as hero, without skill
  count   soldiers led
"""
import heapq
import random
from math import hypot

from . import model

STEP = 0.1
TIME_LIMIT = 150
METRE = 50
# Slot centres of the player's side; the enemy stands mirrored. Front pair, middle, rear pair.
SLOTS = ((-130, 130), (-130, -130), (-230, 0), (-330, 190), (-330, -190))
SHAPE = ((45, 35), (45, -35), (-45, 35), (-45, -35), (0, 70), (0, -70))


class Unit:
    __slots__ = ("enemy", "x", "y", "life", "full", "attack", "row", "interval", "melee", "reach", "speed", "offset",
                 "boss", "hero", "skill", "charge", "needed", "ready", "blow", "started", "target", "choose", "alive",
                 "stun", "weak", "fast", "fast_until")

    def __init__(self, stats, enemy, x, y, hero, skill=None):
        attack, life, row, speed, offset, boss = stats
        self.enemy, self.x, self.y, self.hero, self.skill = enemy, x, y, hero, skill
        self.life = self.full = life
        self.attack, self.row, self.offset, self.boss = attack, model.ATTACKS[row], offset, boss
        self.melee, self.reach, self.interval = self.row["Type"] == 1, self.row["CheckRange"], self.row["AtkSpeed"]
        self.speed = (speed or 3.6) * METRE
        self.charge, self.needed = 0.0, skill[1] if skill else 0
        self.ready, self.blow, self.started, self.choose = 0.0, None, 0.0, 0.0
        self.target, self.alive = None, life > 0
        self.stun = self.weak = self.fast = self.fast_until = 0.0


class Fight:
    def __init__(self, own, enemy, seed=1, own_crit=0.0, enemy_crit=0.0):
        self.random = random.Random(seed)
        self.crit = (own_crit, enemy_crit)
        self.time = 0.0
        self.events, self.order = [], 0
        self.sides = ([], [])
        self.first_skill, self.skills, self.frozen = None, 0, 0.0
        for side, formation in enumerate((own, enemy)):
            sign = -1 if side else 1
            for (x, y), group in zip(SLOTS, formation):
                if not group:
                    continue
                self.sides[side].append(Unit(group["hero"], side == 1, sign * x, y, True, group.get("skill")))
                for i in range(min(6, group.get("count", 0))):
                    dx, dy = SHAPE[i]
                    self.sides[side].append(Unit(group["soldier"], side == 1, sign * (x + dx), y + dy, False))
        self.total = [sum(u.full for u in s) for s in self.sides]

    def run(self):
        while self.time < TIME_LIMIT:
            self.time += STEP
            while self.events and self.events[0][0] <= self.time:
                heapq.heappop(self.events)[2]()
            for side in self.sides:
                for unit in side:
                    if unit.alive:
                        self.act(unit)
            for side in self.sides:
                if any(not u.alive for u in side):
                    side[:] = [u for u in side if u.alive]
            if not self.sides[0] or not self.sides[1]:
                break
        left = [sum(u.life for u in s) / t if t else 0 for s, t in zip(self.sides, self.total)]
        return {"win": bool(self.sides[0]) and not self.sides[1], "seconds": self.time + self.frozen, "left": left,
                "first_skill": self.first_skill, "skills": self.skills}

    def later(self, delay, action):
        self.order += 1
        heapq.heappush(self.events, (self.time + delay, self.order, action))

    def nearest(self, unit):
        best, best_distance = None, 1e18
        x, y = unit.x, unit.y
        for other in self.sides[0 if unit.enemy else 1]:
            if other.alive:
                distance = (other.x - x) ** 2 + (other.y - y) ** 2
                if distance < best_distance:
                    best, best_distance = other, distance
        return best

    def act(self, unit):
        now = self.time
        if unit.skill:
            unit.charge += STEP
        if unit.fast and now >= unit.fast_until:
            unit.fast = 0.0
        if now < unit.stun:
            return
        if unit.blow is not None:
            if now >= unit.blow:
                unit.blow = None
                unit.ready = unit.started + unit.interval / (1 + unit.fast)
                self.strike(unit)
            return
        charged = unit.skill and unit.charge >= unit.needed
        if now < unit.ready and not charged:
            return
        target = unit.target
        if target is None or not target.alive:
            target = unit.target = self.nearest(unit)
            if target is None:
                return
        dx, dy = target.x - unit.x, target.y - unit.y
        reach = unit.reach - (1 if unit.melee and not target.hero else 0) + unit.offset + target.offset
        if charged and (unit.skill[0]["近战无需距离"] or hypot(dx, 1.5 * dy) < reach * METRE):
            self.cast(unit)
            return
        if hypot(dx, 1.5 * dy) < reach * METRE:
            if now >= unit.ready:
                unit.started = now
                unit.blow = now + (0.4 if unit.hero else 0.45 if unit.melee else 0.8)
            return
        if now >= unit.choose:
            unit.choose = now + 0.5
            unit.target = self.nearest(unit)
        length = hypot(dx, dy) or 1
        move = min(unit.speed * STEP, length)
        unit.x += dx / length * move
        unit.y += dy / length * move

    def power(self, unit):
        return int((0.75 if self.time < unit.weak else 1) * unit.attack)

    def roll(self, unit, damage):
        if damage > 0 and self.random.random() <= self.crit[unit.enemy]:
            return int(model.CRIT_DAMAGE * damage)
        return damage

    def strike(self, unit):
        target = unit.target
        if target is None or not target.alive:
            if unit.melee:
                return
            target = unit.target = self.nearest(unit)
            if target is None:
                return
        if unit.melee:
            self.land(unit)
            return
        length = hypot(hypot(target.x - unit.x, target.y - unit.y), 100)
        if length < 180:
            self.land(unit)
        else:
            self.later(length / (unit.row["BulletFlySpeed"] * METRE), lambda: self.land(unit))

    def land(self, unit):
        target = unit.target
        if target is None or target.enemy == unit.enemy:
            return
        damage = self.roll(unit, self.power(unit))
        area, limit, push = unit.row["Range"], unit.row["Limit"], unit.row["HitBack"]
        if limit <= 1:
            if target.alive:
                self.hurt(target, damage)
            return
        near = sorted(((hypot(o.x - target.x, o.y - target.y), i, o)
                       for i, o in enumerate(self.sides[target.enemy]) if o.alive), key=lambda n: n[:2])
        for distance, _, other in near[:limit]:
            if distance <= area // 2 + 20:
                self.hurt(other, damage)
                self.push(other, push, target.x)

    def hurt(self, unit, damage):
        if not unit.alive:
            return
        unit.life = min(unit.full, unit.life - damage)
        if unit.life < 1:
            unit.life, unit.alive = 0, False

    @staticmethod
    def push(unit, strength, from_x):
        if strength and not unit.boss:
            unit.x = max(-350, min(350, unit.x + (strength if unit.x > from_x else -strength
                                                  if unit.x < from_x else 0)))

    # --- skills ---
    def cast(self, unit):
        record, _, again, factor = unit.skill
        unit.charge, unit.needed = 0.0, again
        self.skills += 1
        if not unit.enemy:
            self.first_skill = self.first_skill or self.time
            self.frozen += record["最小时停"]
        # The player's skills freeze the field, so they cost hardly any battle time.
        unit.ready = max(unit.ready, self.time + (1.0 if unit.enemy else 0.4))
        if unit.melee:
            face = 1 if unit.target.x > unit.x else -1
            hits = [float(h.split("_")[0]) for h in record["伤害序列"].split("|")]
            for i, hit in enumerate(hits):
                self.later(0.15 * (i + 1), lambda hit=hit: unit.alive and self.time >= unit.stun and
                           self.skill_hit(unit, record, hit * factor, unit.x, unit.y, face))
            return
        target = self.skill_target(unit, record)
        if target is None:
            return
        face = 1 if target.x > unit.x else -1
        x, y = target.x, target.y
        if record["远程伤害序列"] == "0_0":
            self.buff(target, record)
            return
        flight = 0.0
        if record["特效出现点"] != model.AT_TARGET:
            flight = max(0.2, hypot(x - unit.x, y - unit.y) / (record["飞行速度"] * METRE))
        for entry in record["远程伤害序列"].split("|"):
            moment, hit = map(float, entry.split("_"))
            self.later(0.1 + flight + moment * record["远程动画时间"], lambda hit=hit:
                       self.skill_hit(unit, record, hit * factor, x, y, face))

    def skill_target(self, unit, record):
        units = [u for u in self.sides[unit.enemy if record["友方目标"] else not unit.enemy] if u.alive]
        if record["优先经理"]:
            units = [u for u in units if u.hero] or units
        if not units:
            return None
        kind = record["目标优先级"]
        if kind in (model.NEAREST, model.FARTHEST):
            ranked = sorted(units, key=lambda u: hypot(u.x - unit.x, u.y - unit.y))
        else:
            ranked = sorted(units, key=lambda u: u.life / u.full)
        return ranked[0] if kind in (model.NEAREST, model.LOWEST) else ranked[-1]

    def skill_hit(self, unit, record, factor, x, y, face):
        width, height = record["碰撞区域"][0] * 100, record["碰撞区域"][1] * 100
        mode = record["碰撞区域模式"]
        centre = x if mode == model.CENTRED else x + face * width / 2
        side = unit.enemy if record["友方目标"] else not unit.enemy
        found = [o for o in self.sides[side] if o.alive and abs(o.x - centre) <= width / 2 + 15
                 and abs(o.y - y) <= height / 2 + 15]
        if mode == model.FORWARD_ONE:
            found = ([o for o in found if o.hero] or found)[:1]
        damage = int(self.power(unit) * factor)
        for other in found:
            self.hurt(other, self.roll(unit, damage))
            if other.alive:
                self.push(other, record["击退"] * METRE, x)
                self.buff(other, record)

    def buff(self, unit, record):
        kind, until = record["BUFF"], self.time + record["BUFF_时间"]
        if kind == model.STUN:
            unit.stun, unit.blow = max(unit.stun, until), None
        elif kind == model.WEAKER:
            unit.weak = max(unit.weak, until)
        elif kind == model.FASTER and unit.skill:
            unit.fast, unit.fast_until = unit.skill[3], until


def fight(own, enemy, seeds=(1, 2, 3), own_crit=0.0, enemy_crit=0.0):
    """Mean result of several fights: share won, seconds, life left on both sides."""
    runs = [Fight(own, enemy, seed, own_crit, enemy_crit).run() for seed in seeds]
    n = len(runs)
    return {"win": sum(r["win"] for r in runs) / n, "seconds": sum(r["seconds"] for r in runs) / n,
            "own": sum(r["left"][0] for r in runs) / n, "enemy": sum(r["left"][1] for r in runs) / n,
            "first_skill": runs[0]["first_skill"], "skills": runs[0]["skills"]}
