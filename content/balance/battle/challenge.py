"""The challenge dungeon: a hundred levels of mixed bands, a monster king on every tenth."""
from .plan import challenge_day

BANDS = (
    ("22@|22@|24@", "21@|24@|22@", "23@,22@,2|24@|24@", "11@,71@,3|12@,72@,2", "21@|21@|23@", "13@,73@,3|12@,72@,3|22@",
     "23@,22@,3|21@|24@", "11@,71@,3|13@,73@,3|12@,72@,2", "21@|23@|22@,22@,3|24@"),
    ("36@,31@,3|37@,32@,3|34@", "38@,33@,4|22@|22@|34@", "46@,41@,4|47@,42@,3|24@", "36@,31@,4|38@,33@,3|37@,32@,3",
     "25@|36@,31@,4|37@,32@,4", "46@,41@,4|46@,41@,3|43@", "21@|38@,33@,4|47@,42@,4", "36@,31@,4|24@|34@|37@,32@,4",
     "46@,41@,4|38@,33@,4|47@,42@,4"),
    ("56@,51@,4|57@,52@,4|43@", "58@,53@,4|46@,41@,4|57@,52@,4", "25@|56@,51@,4|57@,52@,4",
     "56@,51@,5|24@|26@|57@,52@,4",
     "58@,53@,5|58@,53@,4|43@", "46@,41@,5|56@,51@,4|47@,42@,4|34@", "66@,61@,4|68@,63@,4|67@,62@,4",
     "25@|58@,53@,4|57@,52@,4|24@", "68@,63@,5|66@,61@,4|26@|67@,62@,4"),
)
KINGS = ("20@|23@|22@|22@", "35@|36@,31@,3|37@,32@,3", "45@|46@,41@,3|47@,42@,4", "35@|38@,33@,4|34@",
         "45@|46@,41@,4|43@",
         "55@|56@,51@,4|57@,52@,4", "20@|58@,53@,4|57@,52@,4", "65@|66@,61@,4|67@,62@,4", "55@|58@,53@,5|57@,52@,4|43@",
         "65@|68@,63@,5|66@,61@,4|67@,62@,4")
PICTURES = ("战斗场景_沙漠", "战斗场景_雪原")


def formation(level, tier):
    if level % 10 == 0:
        text = KINGS[level // 10 - 1]
    else:
        band = BANDS[0 if level < 20 else 1 if level < 55 else 2]
        text = band[(level + level // 10) % len(band)]
    return text.replace("@", f"{tier:03d}")


def picture(level):
    return PICTURES[(level - 1) // 10 % 2]


def skill_level(level):
    return 1 + min(5, level // 17)


def crit(level):
    return min(0.1, level // 10 / 100)


def rewards(level):
    """Small enough for a daily sweep: battle stones, rank coins, a quarter of an hour of hero coins."""
    return f"(7,{6 + level // 8})|(5,{4 + level // 12})|(4m,15)"


def home_level_needed(level, home_level):
    return 1 if level < 6 else home_level(challenge_day(level) * 0.5)
