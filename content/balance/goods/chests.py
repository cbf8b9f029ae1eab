"""The two chests: one place for their numbers. Used by write.py (tables) and simulate.py (players)."""

BLUE = [1, 3, 5, 6, 7, 8]
PURPLE = [2, 4, 9, 10, 12, 13, 15, 17]
ORANGE = [11, 14, 16, 18]
QUALITY = {**{m: 3 for m in BLUE}, **{m: 4 for m in PURPLE}, **{m: 5 for m in ORANGE}}

# As in the manager tables: chips for a duplicate card, chips that call a manager.
CARD_TO_CHIPS = {3: 10, 4: 15, 5: 20}
UNLOCK_CHIPS = {3: 20, 4: 40, 5: 80}

SILVER, GOLD = 9001, 9002                 # reward rows
GUARANTEE = {SILVER: 15, GOLD: 45}        # every n-th chest of the row draws the special groups


def each(ids, base, count, weight):
    return [(base + m, count, weight, 1) for m in ids]


# group id -> rows (item, count, weight, home level needed). Items 1 and 4: count = minutes of income.
# Hero groups hold nothing but cards and chips and no level gates, so that the odds shown are the true odds.
GROUPS = {
    101: each(PURPLE, 1100, 1, 30) + each(BLUE, 1100, 1, 160)
       + each(PURPLE, 1000, 2, 350) + each(BLUE, 1000, 4, 1000),
    102: [(4, 15, 40, 1), (4, 45, 12, 1), (1, 8, 28, 1), (9, 5, 14, 5), (5, 3, 14, 15), (997, 2, 6, 12)],
    103: each(PURPLE, 1100, 1, 1),
    201: each(ORANGE, 1100, 1, 5) + each(PURPLE, 1100, 1, 100)
       + each(ORANGE, 1000, 2, 595) + each(PURPLE, 1000, 5, 550) + each(BLUE, 1000, 10, 400),
    202: [(4, 60, 40, 1), (4, 180, 10, 1), (9, 20, 18, 5), (2, 30, 12, 1), (5, 10, 14, 15), (998, 2, 8, 12),
          (999, 1, 4, 20)],
    203: each(ORANGE, 1100, 1, 1),
}
CHESTS = {SILVER: ([101, 102], [103, 102]), GOLD: ([201, 202], [203, 202])}
