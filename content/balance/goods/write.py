"""Writes the levels of the season pass and the calendar of seasons and events."""
from datetime import datetime, timedelta

from sheets import write_sheet

from .model import PASS_DAYS, PASS_LEVELS, pass_exp, pass_rewards

FIRST_SEASON, LAST_YEAR = datetime(2026, 12, 7), 2050
EVENT_DAYS, EVENT_REST = 3, 4              # of the order-score event
PASS_BOX = "(11,1)|(2,20)"


def stamp(moment):
    """Seconds since year 1, UTC."""
    return int((moment - datetime(1, 1, 1)).total_seconds())


def windows():
    yield 1, 1, "活动_订单", stamp(FIRST_SEASON), EVENT_DAYS * 86400, "限时活动_订单积分", EVENT_REST * 86400, ""
    season, begin = 0, FIRST_SEASON
    while begin.year <= LAST_YEAR:
        # One second shorter than the distance, because both ends belong to a window.
        yield (301 + season, 3, f"赛季_{season % 13 + 1}", stamp(begin), PASS_DAYS * 86400 - 1, "主线通行证", "",
               PASS_BOX)
        season, begin = season + 1, begin + timedelta(days=PASS_DAYS)


def season_levels():
    for level in range(1, PASS_LEVELS + 1):
        exp = pass_exp(level)
        yield level, exp, *pass_rewards(level), max(10, round(exp * 0.4 / 10) * 10)


def main():
    write_sheet("PassportUpgradeData", ("level", "exp", "free_award", "pay_award", "price"), season_levels(), "goods")
    write_sheet("ActiveOpen", ("ID", "Type", "Key", "StartTime", "Duration", "UnlockKey", "Cooltime", "Unknow"),
                windows(), "goods")


if __name__ == "__main__":
    main()
