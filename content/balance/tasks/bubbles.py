"""Writes BubbleData from the lines in texts/tasks.tsv: general lines are numbered, those of an era carry its sign."""
import re
from collections import defaultdict

from sheets import CONTENT

from .write import write

ERAS = {"石": 2, "骑": 3, "钢": 4}

# Seconds before the same kind speaks again; faces and how often one replaces the words.
FIRST_STEPS, TRAINING, TRAP = (30, "0|3|24", 0.2), (45, "1|9|10|11", 0.25), (25, "13|14|15|20", 0.35)
DONE, FULL, FAREWELL = (40, "4|5|24", 0.3), (60, "7|14|21", 0.2), (45, "0|3|13", 0.25)
RULES = {**dict.fromkeys(range(1, 6), FIRST_STEPS), **dict.fromkeys(range(6, 15), TRAINING), 9: TRAP, 17: FULL,
         **dict.fromkeys(range(20, 29), DONE), 29: (40, "17|19", 0.3), 30: (40, "11|17", 0.3), 31: (40, "7|12", 0.3),
         32: DONE, 33: (40, "7|21", 0.3), 34: DONE, 35: TRAINING, 36: DONE, 37: FAREWELL, 38: (30, "12", 0.5),
         39: (60, "", 0), **dict.fromkeys(range(100, 115), FULL)}
TAVERN_LINE = "冒泡_114_1"                   # the tavern opens in the third era


def main():
    lines = defaultdict(list)
    for row in (CONTENT / "texts" / "tasks.tsv").open(encoding="utf-8"):
        if found := re.match(r"冒泡_(\d+)_([石骑钢]?)\d+\t", row):
            lines[int(found[1]), ERAS.get(found[2], 0)].append(found[0].strip())
    rows = []
    for (kind, era), keys in sorted(lines.items(), key=lambda item: (item[0][0], item[0][1])):
        wait, faces, rate = RULES[kind]
        if era:
            keys = [key for key in lines[kind, 0] if (era, key) != (2, TAVERN_LINE)] + keys
        rows.append((kind + era * 1000, kind, era, wait, "|".join(keys), faces, rate))
    assert set(RULES) == {kind for kind, era in lines if not era}
    write("BubbleData", ("ID", "BubbleID", "Age", "CD", "DescKey", "FaceKey", "FaceRate"), rows)


if __name__ == "__main__":
    main()
