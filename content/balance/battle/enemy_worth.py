"""Is each sort of enemy as dangerous as its shown power says? Prints the beaten power divided by the army's power."""
from . import model
from .hero_worth import limit
from .sides import own_group, own_power

ARMIES = (((6, 5, 1, 7, 2), 45, 3), ((10, 9, 13, 4, 16), 90, 7))
LONE = (20, 21, 22, 23, 24, 25, 26, 34, 35, 43, 45, 55, 65)
SQUADS = [(captain, soldier) for soldier, captain in model.CAPTAINS]

if __name__ == "__main__":
    rows = []
    for number in LONE:
        if model.KINDS[number].boss:
            rows.append((number, f"{number}@|36@,31@,4|37@,32@,4"))
        else:
            rows.append((number, f"{number}@|{number}@|{number}@|{number}@"))
            rows.append((number, f"{number}@|36@,31@,4|37@,32@,4"))
    for captain, soldier in SQUADS:
        rows.append((soldier, f"{captain}@,{soldier}@,4|{captain}@,{soldier}@,4|{captain}@,{soldier}@,4"))
    for m in model.MANAGERS:
        rows.append((80 + m.id, f"{80 + m.id}@,31@,4|36@,31@,4|37@,32@,4"))
    for number, text in rows:
        ratios = []
        for team, level, rank in ARMIES:
            own = [own_group(i, level, rank, 3) for i in team]
            ratios.append(limit(own, text, 3) / sum(own_power(i, level, rank) for i in team))
        print(f"{number:3} {model.look(number)['Model']:16}", " ".join(f"{r:.2f}" for r in ratios), text)
