"""Everything that is given, sold or promised to the player, except the chests (chests.py).
Change numbers here, then run write.py and simulate.py.

Rewards are lists of (item, count); "1m" and "4m" are minutes of coin and hero-coin income.
Prices are jewels; a price ("1m", n) is n minutes of coin income; None is a gift.
"""
from .chests import BLUE, ORANGE, PURPLE, QUALITY

COIN, JEWEL, HERO_COIN, RANK_COIN, ORE, BATTLE_STONE, BUILDER_STONE, TIME, SILVER_KEY, GOLD_KEY, SPIN, HALF = \
    1, 2, 4, 5, 6, 7, 8, 9, 10, 11, 12, 15
WILD_B, WILD_A, WILD_S = 997, 998, 999
CHOICE_B, CHOICE_A, CHOICE_S, CHOICE_MATERIAL = 211, 212, 213, 214
CARD_B, CARD_A, CARD_S = 221, 222, 223
INCOME, HERO_INCOME = "1m", "4m"


def card(m): return 1100 + m
def chips(m): return 1000 + m


CHIP_VALUE = {3: 5, 4: 12, 5: 30}
CARD_VALUE = {3: 50, 4: 180, 5: 600}
# What a thing is worth in jewels. Direct purchase (ItemData.JewelBuy) asks the same for what can be bought.
VALUE = {INCOME: 1.25, HERO_INCOME: 0.35, JEWEL: 1, HERO_COIN: 0.01, RANK_COIN: 1, ORE: 1, BATTLE_STONE: 1,
         BUILDER_STONE: 4, TIME: 1, SILVER_KEY: 40, GOLD_KEY: 150, SPIN: 30, HALF: 10, 81: 20, 92: 1.5, 94: 0.5, 96: 30,
         101: 80, 102: 290, 103: 800, WILD_B: 5, WILD_A: 12, WILD_S: 30,
         CHOICE_B: 60, CHOICE_A: 120, CHOICE_S: 240, CHOICE_MATERIAL: 60, CARD_B: 50, CARD_A: 180, CARD_S: 600}
for _m, _q in QUALITY.items():
    VALUE[chips(_m)], VALUE[card(_m)] = CHIP_VALUE[_q], CARD_VALUE[_q]


def worth(rewards):
    return sum(VALUE[item] * count for item, count in rewards)


# --- items -----------------------------------------------------------------------------------------------------
INVENTORY, MANAGER, PACKAGE, CHEST, CHOOSE_ONE, CHOOSE_IN_SHOP = 1, 4, 5, 6, 7, 8
ORDERS, BATTLES, SHOP, ACTIVITIES, ORDER_EVENT = 1, 2, 3, 4, 5

# id: quality, kind, reward row or manager, icon, jewels per unit (0 = not sold singly), where it is earned
ITEMS = {
    1: (3, INVENTORY, 0, "coin", 0, 0),
    2: (4, INVENTORY, 0, "jewel", 0, 0),
    3: (5, INVENTORY, 0, "star", 0, 0),
    4: (3, INVENTORY, 0, "hero_coin", VALUE[4], BATTLES),
    5: (4, INVENTORY, 0, "rankcoin", VALUE[5], ORDERS),
    6: (4, INVENTORY, 0, "ore", VALUE[6], ORDERS),
    7: (3, INVENTORY, 0, "battle_stone", VALUE[7], ACTIVITIES),
    8: (4, INVENTORY, 0, "builder_stone", VALUE[8], ACTIVITIES),
    9: (3, INVENTORY, 0, "time_card", 0, 0),
    10: (3, INVENTORY, 0, "old_key", VALUE[10], ORDERS),
    11: (5, INVENTORY, 0, "key", VALUE[11], ORDERS),
    12: (4, INVENTORY, 0, "ticket_purple", 0, 0),
    15: (3, INVENTORY, 0, "label", 0, ORDER_EVENT),
    16: (4, INVENTORY, 0, "star_stone", 0, 0),
    81: (3, INVENTORY, 0, "ticket_red", 0, ACTIVITIES),
    82: (4, INVENTORY, 0, "rankcoin_arena", 0, ACTIVITIES),
    91: (3, INVENTORY, 0, "sports_medal", 0, ORDERS),
    92: (3, INVENTORY, 0, "energy", 0, 0),
    93: (2, INVENTORY, 0, "compass", 0, ACTIVITIES),
    94: (4, INVENTORY, 0, "badge_gold", 0, 0),
    95: (3, INVENTORY, 0, "sun_point", 0, 0),
    96: (3, INVENTORY, 0, "ticket_blue", 0, ACTIVITIES),
    97: (4, INVENTORY, 0, "ticket_gold", 0, ACTIVITIES),
    98: (3, INVENTORY, 0, "four_leaf_clover", 0, 0),
    101: (2, INVENTORY, 0, "money_bag", 0, SHOP),
    102: (3, INVENTORY, 0, "money_bag", 0, SHOP),
    103: (4, INVENTORY, 0, "chest_fine", 0, SHOP),
    111: (2, INVENTORY, 0, "income_card", 0, 0),
    112: (3, INVENTORY, 0, "income_card", 0, 0),
    113: (4, INVENTORY, 0, "income_card", 0, 0),
    201: (5, CHOOSE_ONE, 9201, "wrapped_gift", 0, 0),
    211: (3, CHOOSE_IN_SHOP, 9211, "chips_rare", 0, 0),
    212: (4, CHOOSE_IN_SHOP, 9212, "chips_epic", 0, 0),
    213: (5, CHOOSE_IN_SHOP, 9213, "chips_legend", 0, 0),
    214: (4, CHOOSE_IN_SHOP, 9214, "toolbox", 0, 0),
    221: (3, PACKAGE, 9221, "card_rare", 0, 0),
    222: (4, PACKAGE, 9222, "card_epic", 0, 0),
    223: (5, PACKAGE, 9223, "card_legend", 0, 0),
    301: (4, CHEST, 9001, "chest_rare", 0, SHOP),
    302: (5, CHEST, 9002, "chest_legend", 0, SHOP),
    997: (3, INVENTORY, 0, "chips_rare", 0, SHOP),
    998: (4, INVENTORY, 0, "chips_epic", 0, SHOP),
    999: (5, INVENTORY, 0, "chips_legend", 0, SHOP),
}
RECYCLED = {3: 1, 4: 2, 5: 5}      # jewels for a surplus chip of a manager at the top rank

# Reward rows beside the chests: each option or drawn thing is (item, count). True = one of them is drawn.
CHOICES = {
    9201: (False, [(card(m), 1) for m in ORANGE], "one S-class hero of the player's choice"),
    9211: (False, [(chips(m), 12) for m in BLUE], "chips of one B-class hero"),
    9212: (False, [(chips(m), 10) for m in PURPLE], "chips of one A-class hero"),
    9213: (False, [(chips(m), 8) for m in ORANGE], "chips of one S-class hero"),
    9214: (False, [(RANK_COIN, 60), (ORE, 60), (BATTLE_STONE, 60), (BUILDER_STONE, 15)], "one kind of material"),
    9221: (True, [(card(m), 1) for m in BLUE], "a random B-class hero"),
    9222: (True, [(card(m), 1) for m in PURPLE], "a random A-class hero"),
    9223: (True, [(card(m), 1) for m in ORANGE], "a random S-class hero"),
}

# --- shop ------------------------------------------------------------------------------------------------------
FREE, JEWELS, ADVERT, CASHIER = 1, 2, 3, 4
ONCE, DAY, WEEK, MONTH, ALWAYS = "once", "day", "week", "month", ""
SHOP_ROWS = {}


def sell(id, icon, rewards, pay=CASHIER, price=None, limit=1, period=ONCE, first=(), show=False):
    SHOP_ROWS[id] = dict(icon=icon, rewards=list(rewards), pay=pay, price=price, limit=limit, period=period,
                         first=list(first), show=show)


sell(1, "jewel_pile_1", [(JEWEL, 15)], FREE, limit=0, period=ALWAYS)
for _id, _n, _minutes, _period in ((2, 20, 40, DAY), (3, 60, 110, WEEK), (4, 120, 200, WEEK), (5, 250, 400, MONTH),
                                   (6, 500, 750, MONTH)):
    sell(_id, f"jewel_pile_{_id - 1}", [(JEWEL, _n)], price=(INCOME, _minutes), period=_period, first=[(JEWEL, _n)])
for _id, _minutes, _price in ((11, 60, 80), (12, 240, 290), (13, 720, 800)):
    sell(_id, f"coin_pile_{_id - 10}", [(INCOME, _minutes)], JEWELS, _price, 0, ALWAYS)
PERIODS = (DAY, WEEK, WEEK)
for _i, (_minutes, _price) in enumerate(((240, 60), (720, 170), (1440, 320))):
    sell(21 + _i, f"hero_coin_pile_{_i + 1}", [(HERO_INCOME, _minutes)], price=_price, period=PERIODS[_i])
for _i, (_n, _price) in enumerate(((40, 32), (120, 90), (300, 210))):
    sell(31 + _i, f"rank_coin_pile_{_i + 1}", [(RANK_COIN, _n)], price=_price, period=PERIODS[_i])
    sell(41 + _i, f"ore_pile_{_i + 1}", [(ORE, _n)], price=_price, period=PERIODS[_i])

# After a lost battle, one after the other. All three together call the archmage.
sell(1001, "crystal_ball", [(chips(11), 20), (HERO_INCOME, 120)], price=150, show=True)
sell(1002, "test_tube", [(chips(11), 25), (HERO_INCOME, 240)], price=200, show=True)
sell(1003, "magic_wand", [(chips(11), 35), (HERO_INCOME, 360)], price=300, show=True)

sell(1101, "wrapped_gift", [(JEWEL, 5), (TIME, 5)], FREE, period=DAY)
sell(1102, "hourglass_done", [(TIME, 10), (HERO_INCOME, 30)], ADVERT, period=DAY)
sell(1103, "package", [(SILVER_KEY, 1), (HERO_INCOME, 90), (TIME, 15)], price=50, period=DAY, show=True)
sell(1104, "key", [(GOLD_KEY, 1), (WILD_B, 4), (TIME, 20)], price=120, period=DAY, show=True)
sell(1105, "crown", [(CHOICE_A, 1), (HERO_INCOME, 120), (RANK_COIN, 30)], price=130, period=DAY, show=True)
sell(1201, "wrapped_gift", [(SILVER_KEY, 2), (JEWEL, 20)], FREE, period=WEEK)
sell(1202, "key", [(GOLD_KEY, 1), (TIME, 20)], ADVERT, period=WEEK)
sell(1203, "package", [(GOLD_KEY, 1), (SILVER_KEY, 3), (HERO_INCOME, 360)], price=200, period=WEEK, show=True)
sell(1204, "toolbox", [(CHOICE_MATERIAL, 1), (GOLD_KEY, 3), (CHOICE_A, 1), (INCOME, 240)], price=440, period=WEEK,
     show=True)
sell(1205, "crown", [(CHOICE_S, 1), (GOLD_KEY, 5), (WILD_S, 6), (INCOME, 480)], price=850, period=WEEK, show=True)
sell(1301, "prohibited", [], price=500)

# The chest chain starts anew every day.
sell(1501, "time_card", [(TIME, 5)], FREE, period=DAY)
sell(1502, "hero_coin", [(HERO_INCOME, 30)], ADVERT, period=DAY)
sell(1503, "package", [(SILVER_KEY, 1), (HERO_INCOME, 60), (TIME, 10)], price=40, period=DAY)
sell(1504, "jewel", [(JEWEL, 10)], FREE, period=DAY)
sell(1505, "chips_rare", [(WILD_B, 3)], ADVERT, period=DAY)
sell(1506, "key", [(GOLD_KEY, 1), (TIME, 15)], price=100, period=DAY)
sell(1507, "jewel", [(JEWEL, 15)], FREE, period=DAY)
sell(1508, "chips_epic", [(WILD_A, 2)], ADVERT, period=DAY)
sell(1509, "chest_legend", [(GOLD_KEY, 1), (SILVER_KEY, 2), (RANK_COIN, 25)], price=150, period=DAY)
CHAIN = [1501, 1502, 1503, 1504, 1505, 1506, 1507, 1508, 1509]

# Seven-day gifts: free, for an advert, a crate, a hero.
SEVEN_DAYS = [
    ([(SILVER_KEY, 2)], [(HERO_INCOME, 60)], [(SILVER_KEY, 3), (HERO_INCOME, 120)], 50, [(chips(1), 25), (TIME, 60)],
     70),
    ([(TIME, 30)], [(SILVER_KEY, 1)], [(INCOME, 120), (TIME, 30)], 50, [(chips(17), 20), (SILVER_KEY, 2)], 130),
    ([(JEWEL, 40)], [(INCOME, 30)], [(WILD_A, 10), (HERO_INCOME, 240)], 80, [(chips(13), 20), (SILVER_KEY, 2)], 130),
    ([(GOLD_KEY, 1)], [(WILD_B, 6)], [(GOLD_KEY, 1), (RANK_COIN, 60)], 80, [(chips(17), 20), (HERO_INCOME, 240)], 130),
    ([(SPIN, 2)], [(TIME, 30)], [(INCOME, 150), (BUILDER_STONE, 15)], 80, [(chips(13), 20), (HERO_INCOME, 240)], 130),
    ([(WILD_A, 5)], [(SILVER_KEY, 2)], [(WILD_B, 20), (WILD_A, 10)], 90, [(chips(9), 25), (GOLD_KEY, 1)], 180),
    ([(GOLD_KEY, 2)], [(JEWEL, 30)], [(GOLD_KEY, 2), (HERO_INCOME, 360)], 160,
     [(card(14), 1), (chips(14), 10), (GOLD_KEY, 1)], 450),
]
for _day, (_free, _advert, _crate, _crate_price, _hero, _hero_price) in enumerate(SEVEN_DAYS):
    _id = 2000 + 10 * _day
    sell(_id, "wrapped_gift", _free, FREE)
    sell(_id + 1, "clapper_board", _advert, ADVERT)
    sell(_id + 2, "package", _crate, price=_crate_price, show=True)
    sell(_id + 3, "card_legend" if _day == 6 else "card_epic", _hero, price=_hero_price, show=True)

# Packs of the mole game: the coins that pay for its matches.
sell(1601, "rankcoin", [(5, 5)], FREE)
for _i, _coins in enumerate((20, 50, 100, 200, 400)):
    sell(1602 + _i, "rankcoin", [(5, _coins)], price=_coins * 4 // 5, show=True)

# Shop of the order-score event: id, times it can be taken, whether they return every day.
sell(3001, "wrapped_gift", [(SILVER_KEY, 1), (HALF, 1)], FREE, period=DAY)
sell(3002, "time_card", [(TIME, 15)], ADVERT, limit=2, period=DAY)
sell(3003, "key", [(GOLD_KEY, 1), (HALF, 1)], price=100, limit=2, period=WEEK, show=True)
sell(3004, "chips_epic", [(GOLD_KEY, 2), (WILD_A, 8)], price=210, period=WEEK, show=True)
sell(3005, "chips_legend", [(GOLD_KEY, 3), (WILD_S, 6), (HERO_INCOME, 480)], price=400, period=WEEK, show=True)
EVENT_PACKAGES = [(1, 3001, 1, True), (2, 3002, 2, True), (3, 3003, 2, False), (4, 3004, 1, False), (5, 3005, 1, False)]

# Hero packs: three lines of five; the first one opens with its hero, each other one after the one before it.
HERO_PACKS = [[1, 13, 9, 17, 14], [7, 4, 15, 2, 16], [6, 8, 10, 12, 18]]
HERO_PACK_GOODS = {  # by class: rewards beside the hero's chips, number of chips, price
    3: (25, [(HERO_INCOME, 240)], 80), 4: (25, [(SILVER_KEY, 2), (RANK_COIN, 30)], 190),
    5: (30, [(GOLD_KEY, 1), (RANK_COIN, 60)], 480)}
HERO_PACK_TIME = 3 * 86400
PACKS = []                                 # (pack id, opened by manager, opened by pack, featured manager)
for _line in HERO_PACKS:
    for _step, _m in enumerate(_line):
        _pack = len(PACKS) + 1
        _chips, _more, _price = HERO_PACK_GOODS[QUALITY[_m]]
        PACKS.append((_pack, 0 if _step else _m, _pack - 1 if _step else 0, _m))
        sell(4000 + _pack, f"hero_card_{_m}", [(chips(_m), _chips)] + _more, price=_price, show=True)

# The following goods are granted by code and parameters; the rewards here are only shown.
sell(5000, "crown", [(JEWEL, 300)], price=900, limit=0, period=ALWAYS)
sell(5001, "badge_gold", [], price=500, limit=0, period=ALWAYS)
sell(5002, "compass", [(92, 100)], price=250, limit=0, period=ALWAYS)
sell(5003, "star_struck", [(card(2), 1)], price=120)

# Jewel jars: shown at the start, full at, days, jewels per easy, normal and hard order.
JARS = [(20, 60, 7, (1, 1, 3)), (30, 120, 14, (1, 1, 3)), (40, 200, 21, (1, 1, 3))]
for _i, (_start, _full, _days, _per_order) in enumerate(JARS):
    sell(5004 + _i, "piggy", [(JEWEL, _full)], limit=0, period=ALWAYS)

# Goods that no window counts: the cashier itself sells them once in their period.
COUNTED_BY_CASHIER = [*range(2, 7), *range(21, 24), *range(31, 34), *range(41, 44)]
COUNTED_BY_LIMIT = [*range(1101, 1106), *range(1201, 1206), *range(1601, 1607),
                    *(i for i in SHOP_ROWS if 2000 <= i < 2064)]

# --- calendar --------------------------------------------------------------------------------------------------
SIGN_IN = [  # first week, later weeks
    ([(JEWEL, 50)], [(JEWEL, 30)]),
    ([(SILVER_KEY, 3)], [(SILVER_KEY, 2)]),
    ([(TIME, 60)], [(HERO_INCOME, 120)]),
    ([(GOLD_KEY, 1)], [(TIME, 40)]),
    ([(WILD_A, 10)], [(RANK_COIN, 30)]),
    ([(INCOME, 90)], [(WILD_A, 4)]),
    ([(card(4), 1), (GOLD_KEY, 2), (JEWEL, 100)], [(GOLD_KEY, 2), (JEWEL, 50), (TIME, 30)]),
]

# Lucky wheel. The smallest weight comes at least on every third spin, so its true chance is about 1 in 3.
SPIN_WEIGHTS = [26, 20, 22, 16, 12, 4]
SPINS = [  # home level, prizes
    (1, [(INCOME, 10), (JEWEL, 10), (HERO_INCOME, 30), (TIME, 10), (SILVER_KEY, 1), (GOLD_KEY, 1)]),
    (15, [(INCOME, 15), (JEWEL, 10), (HERO_INCOME, 45), (RANK_COIN, 10), (SILVER_KEY, 1), (GOLD_KEY, 1)]),
    (40, [(INCOME, 20), (JEWEL, 15), (HERO_INCOME, 60), (RANK_COIN, 15), (SILVER_KEY, 2), (GOLD_KEY, 1)]),
    (80, [(INCOME, 30), (JEWEL, 20), (HERO_INCOME, 90), (RANK_COIN, 20), (SILVER_KEY, 2), (GOLD_KEY, 1)]),
]
SPIN_ADVERTS = 1

# Season pass: 28 days, 30 levels. The first level is reached at once.
PASS_DAYS = 28
PASS_LEVELS = 30
PASS_DAILY, PASS_WEEKLY = 100, 300         # item 94 from the daily and the weekly boxes
PASS_SHARE = 0.8                           # part of it that the 30 levels need
PASS_BOX = [(GOLD_KEY, 1), (JEWEL, 20)]


def pass_exp(level):
    """Rising steps that together need the planned share of a whole season."""
    if level == 1:
        return 0
    total = PASS_SHARE * (PASS_DAYS * PASS_DAILY + PASS_DAYS / 7 * PASS_WEEKLY)
    return round((0.6 + 0.8 * (level - 2) / (PASS_LEVELS - 2)) * total / (PASS_LEVELS - 1) / 5) * 5


PASS_FREE = [[(JEWEL, 15)], [(HERO_INCOME, 60)], [(SILVER_KEY, 1)], [(TIME, 20)], [(GOLD_KEY, 1)]]
PASS_FREE_SPECIAL = {10: [(SPIN, 2)], 15: [(GOLD_KEY, 1)], 20: [(CARD_A, 1)], 30: [(GOLD_KEY, 2), (WILD_S, 5)]}
PASS_GOLD = [[(TIME, 40)], [(SILVER_KEY, 2)], [(WILD_A, 6)], [(RANK_COIN, 50)], [(GOLD_KEY, 2)]]
PASS_GOLD_SPECIAL = {1: [(GOLD_KEY, 2), (JEWEL, 50)], 10: [(CARD_A, 1)], 20: [(GOLD_KEY, 3)], 25: [(WILD_S, 10)],
                     30: [(CARD_S, 1)]}


def pass_rewards(level):
    free = PASS_FREE_SPECIAL.get(level, PASS_FREE[(level - 1) % 5])
    return free, PASS_GOLD_SPECIAL.get(level, PASS_GOLD[(level - 1) % 5])


# --- order-score event: three days, then four days of rest -----------------------------------------------------
EVENT_DAYS, EVENT_REST = 3, 4
EVENT_SCORES = {1: "8-12", 2: "18-22", 3: "38-42"}       # expected of the order table, by difficulty
EVENT_MILESTONES = [
    (40, [(SILVER_KEY, 1)]), (100, [(TIME, 20)]), (180, [(JEWEL, 30)]), (280, [(GOLD_KEY, 1)]),
    (390, [(HERO_INCOME, 240)]),
    (520, [(HALF, 2), (SILVER_KEY, 2)]), (670, [(GOLD_KEY, 1), (JEWEL, 30)]), (850, [(WILD_A, 8)]),
    (1100, [(GOLD_KEY, 2), (WILD_S, 3)]),
]
EVENT_RANKS = [
    (1, [(GOLD_KEY, 5), (WILD_S, 10), (JEWEL, 200)]), (2, [(GOLD_KEY, 4), (WILD_S, 8), (JEWEL, 150)]),
    (3, [(GOLD_KEY, 3), (WILD_S, 6), (JEWEL, 120)]), (4, [(GOLD_KEY, 2), (WILD_A, 12), (JEWEL, 90)]),
    (11, [(GOLD_KEY, 1), (WILD_A, 8), (JEWEL, 60)]), (21, [(SILVER_KEY, 3), (JEWEL, 40)]),
    (36, [(SILVER_KEY, 2), (JEWEL, 20)]),
]
# Robots (group: chance in percent, percent of the player's gain, fixed part) and how absence counts.
ROBOTS = {1: ("55", "50-90", "12-20"), 2: ("45", "30-60", "6-12"), 3: ("30", "10-30", "1-5")}
ROBOT_MINUTES = [(0, "100"), (30, "150-250"), (120, "300-450"), (360, "600-800")]

# --- mail, codes, adverts --------------------------------------------------------------------------------------
MAILS = {101: 0, 102: 0, 400: 0, 500: 0, 501: 1, 510: 0, 601: 1, 602: 1, 603: 1}   # id: gone the day after it was read
CODES = {1: ("VIPHARBOUR", [(GOLD_KEY, 2), (JEWEL, 100)]), 2: ("VIPSEASON", [(SILVER_KEY, 5), (TIME, 60)]),
         3: ("VIPARENA", [(GOLD_KEY, 1), (WILD_A, 15)])}
ADVERTS = {"double_income": 0, "randomReward_money": 4, "randomReward_speed": 0, "randomReward_income": 0,
           "onlineReward": 0,
           "lucky_spin": SPIN_ADVERTS, "upgrade_rank_jump": 5, "coin_not_enough": 5, "shop_ad_chest": 4,
           "shop_ad_jewel": 4,
           "indent_refresh": 0, "indent_reward_chest": 3, "indent_double_reward": 0, "daily_package": 1,
           "weekly_package": 1,
           "task_double": 0, "offline_double": 0, "chain_package": 3, "challege": 2, "challege_enargy_buy": 3,
           "exploration_ad_enter": 1, "arena_challage": 2, "arena_refresh": 0, "indent_active": 2, "battle_addRate": 0}
# The mole game is closed; its exchange stays ready.
EXCHANGE = [(200, [(TIME, 20)], 10), (400, [(SILVER_KEY, 1)], 10), (1000, [(GOLD_KEY, 1)], 5),
            (1500, [(WILD_A, 10)], 5), (3000, [(WILD_S, 10)], 2)]
