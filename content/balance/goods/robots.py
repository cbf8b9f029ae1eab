"""Where does a player end in the order-score event? Plays its three days against the 49 robots."""
import random

from sheets import read_text

from .write import EVENT_DAYS

ROBOTS = {int(row["Group"]): row for row in read_text("IndentActive_RobotScore")}
MINUTES = read_text("IndentActive_ScoreInscreaseParam")
ORDERS = read_text("ExpeditionData")[0]


def number(rng, text):
    low, _, high = text.partition("-")
    return rng.randint(int(low), int(high or low))


def event(rng, sessions, minutes, seconds_per_order, start_hour=20):
    robots = [[group, 0] for group in [1] * 10 + [2] * 20 + [3] * 19]
    score = last_score = 0
    begin = start_hour * 3600
    last, end, ready = begin, begin + EVENT_DAYS * 86400, begin
    for day in range(EVENT_DAYS + 1):
        for session in range(sessions):
            at = day * 86400 + (8 + session * 14 / max(1,
                sessions - 1)) * 3600 if sessions > 1 else day * 86400 + 20 * 3600
            if not begin <= at < end:
                continue
            now, ready = at, max(ready, at)
            for tick in range(int(minutes * 60 // 600) + 1):
                elapsed = (now - last) // 60
                row = [row["J"] for row in MINUTES if int(row["Min"]) < elapsed]
                if now - last >= 60 and row:
                    gain, last_score, last = score - last_score, score, now
                    for robot in robots:
                        group = ROBOTS[robot[0]]
                        if rng.randrange(100) < number(rng, group["P"]):
                            x = gain * number(rng, group["L"]) * 0.01 + number(rng, group["K"])
                            x *= number(rng, row[-1]) * 0.01
                            robot[1] += 5 * int(x / 5 + 1)
                stop = min(now + 600, at + minutes * 60)
                while ready < stop:
                    kind = 3 if rng.random() < 0.12 else 1 if rng.random() < 55 / 85 else 2
                    score += number(rng, ORDERS[f"ActiveScoreCoefficient{kind}"])
                    ready += seconds_per_order
                now += 600
    return 1 + sum(r[1] > score for r in robots), score


if __name__ == "__main__":
    for name, sessions, minutes in (("two short visits a day", 2, 10), ("four sessions of 20 minutes", 4, 20),
                                    ("four sessions of 45 minutes", 4, 45), ("one long evening", 1, 120),
                                    ("first day only", 1, 5)):
        for pace in (200, 320, 480):
            runs = sorted(event(random.Random(i), sessions, minutes, pace) for i in range(300))
            print(f"{name:28} order every {pace} s: score {sum(r[1] for r in runs) / 300:5.0f}, "
                  f"rank {runs[30][0]} - {runs[150][0]} - {runs[270][0]}")
