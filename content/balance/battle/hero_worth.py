"""How much each manager is worth beside its shown power: the strongest enemies a team with it still beats."""
from . import model
from .fight import fight
from .sides import enemy_power, enemy_side, own_group, own_power

# "@" stands for the tier.
PATTERNS = ("35@|36@,31@,4|38@,33@,3|37@,32@,4", "20@|22@|23@|22@,22@,3", "25@|56@,51@,5|58@,53@,4|57@,52@,5",
            "46@,41@,5|84@,42@,4|43@|47@,42@,4")
SEEDS = range(1, 9)
LEVEL, RANK = 50, 4
MATES = {model.WARRIOR: 5, model.SHOOTER: 7, model.SHIELD: 6}
SPARE = {5: 1, 7: 4, 6: 8}


def limit(own, pattern, skill_level=1):
    """Shown power of the enemy that the team beats in half of the fights."""
    low, high = 0, 900
    while high - low > 1:
        middle = (low + high) // 2
        won = fight(own, enemy_side(pattern.replace("@", f"{middle:03d}"), skill_level), SEEDS)["win"]
        low, high = (middle, high) if won >= 0.5 else (low, middle)
    return enemy_power(pattern.replace("@", f"{low:03d}"))


def front_first(team):
    return sorted(team, key=lambda i: (model.SHIELD, model.WARRIOR, model.SHOOTER).index(model.BY_ID[i].line))


if __name__ == "__main__":
    for m in model.MANAGERS:
        team = front_first([m.id] + [SPARE[i] if i == m.id else i for i in MATES.values()])
        own = [own_group(i, LEVEL, RANK) for i in team]
        shown = sum(own_power(i, LEVEL, RANK) for i in team)
        ratios = [limit(own, p) / shown for p in PATTERNS]
        print(f"{m.id:2} {m.name:9} power {own_power(m.id, LEVEL, RANK):6}  beats/shown",
              " ".join(f"{r:.2f}" for r in ratios), f" mean {sum(ratios) / len(ratios):.2f}")
