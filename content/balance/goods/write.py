"""Writes the goods tables."""
from datetime import datetime, timedelta

from sheets import columns_of, write_sheet

from . import chests
from .model import (ADVERTS, CHAIN, CHIP_VALUE, CHOICES, CODES, COUNTED_BY_CASHIER, COUNTED_BY_LIMIT, EVENT_DAYS,
                    EVENT_MILESTONES, EVENT_PACKAGES, EVENT_RANKS, EVENT_REST, EXCHANGE, HERO_PACK_TIME, ITEMS, JARS,
                    MAILS, MANAGER, PACKS, PASS_BOX, PASS_DAYS, PASS_LEVELS, RECYCLED, ROBOTS, ROBOT_MINUTES, SHOP,
                    SHOP_ROWS, SIGN_IN, SPINS, SPIN_ADVERTS, SPIN_WEIGHTS, card, chips, pass_exp, pass_rewards, worth)

PORTRAITS = ["", "Caspery", "Noctarn", "拳王", "西部牛仔", "Velquist", "Tolvane", "Dunsley", "矮人", "女武神", "Oskarel",
             "Orlunde",
             "机器人", "狂战士", "雷神", "亚马逊", "宙斯", "忍者", "圣骑士"]
FIRST_SEASON, LAST_YEAR = datetime(2026, 12, 7), 2050


def reward(entries):
    return "|".join(f"({item},{count})" for item, count in entries)


def write(table, rows, *notes):
    """Rows are dictionaries; columns that none of them fills are left out."""
    rows, known = list(rows), columns_of(table)
    unknown = {c for row in rows for c in row} - set(known)
    assert not unknown, f"{table}: {unknown}"
    columns = [c for c in known if any(row.get(c, "") != "" for row in rows)]
    write_sheet(table, columns, ([row.get(c, "") for c in columns] for row in rows), "goods", notes)


def stamp(moment):
    """Seconds since year 1, UTC."""
    return int((moment - datetime(1, 1, 1)).total_seconds())


def items():
    for id, (quality, kind, row, icon, jewels, jump) in ITEMS.items():
        yield dict(ID=id, Quality=quality, NameKey=f"物品_{id}", DescriptionKey=f"物品说明_{id}", Type=kind, TypeID=row or "",
                   IconName=icon, CanPile=1, JewelBuy=float(jewels) or "", ResourceJump=jump or "")
    for m, quality in sorted(chests.QUALITY.items()):
        common = dict(Quality=quality, Type=MANAGER, TypeID=m, CanPile=1, ResourceJump=SHOP)
        yield dict(common, ID=chips(m), NameKey=f"物品_{chips(m)}", DescriptionKey=f"物品说明_{chips(m)}",
                   IconName=f"hero_chips_{m}",
                   JewelBuy=float(CHIP_VALUE[quality]), ManagerChipDiscount=float(RECYCLED[quality]))
        yield dict(common, ID=card(m), NameKey=f"物品_{card(m)}", DescriptionKey=f"物品说明_{card(m)}",
                   IconName=f"hero_card_{m}")


def reward_rows():
    """RewardData and RewardInfoData: the chests, then the bags and choices."""
    notes = {chests.SILVER: "silver chest: heroes and supplies", chests.GOLD: "gold chest: heroes and supplies"}
    for id, (normal, sure) in chests.CHESTS.items():
        yield "RewardData", dict(ID=id, UseSperCount=chests.GUARANTEE[id], ProgrammedDesc=notes[id],
                                 RewardInfoIDs=normal, SpecialRewardInfoIDs=sure)
    number = 0
    for group, rows in chests.GROUPS.items():
        for item, count, weight, level in rows:
            number += 1
            yield "RewardInfoData", dict(ID=number, InfoID=group, ItemID=item, ItemCount=count, Weight=weight,
                                         NeedFactoryLevel=level)
    for id, (drawn, options, note) in CHOICES.items():
        groups = [id * 10] * len(options) if drawn else [id * 10 + n for n in range(len(options))]
        yield "RewardData", dict(ID=id, ProgrammedDesc=note, RewardInfoIDs=sorted(set(groups)))
        for group, (item, count) in zip(groups, options):
            number += 1
            yield "RewardInfoData", dict(ID=number, InfoID=group, ItemID=item, ItemCount=count, Weight=1,
                                         NeedFactoryLevel=1)


def shop_name(id):
    if id - 4000 in (pack[0] for pack in PACKS):
        return f"英雄礼包_{id - 4000}"
    for first, last, key in ((1, 6, "商品_钻石"), (11, 13, "商品_金币"), (21, 23, "商品_英雄币"), (31, 33, "商品_升星币"),
                             (41, 43, "商品_矿石"), (1501, 1509, "主页_连环礼包"), (1601, 1606, "地鼠_礼包")):
        if first <= id <= last:
            return key
    return f"存钱罐_{id - 5003}" if 5004 <= id <= 5006 else f"商品_{id}"


def shop():
    for id, row in sorted(SHOP_ROWS.items()):
        price = row["price"]
        show = round(worth(row["rewards"]) / price * 10) * 10 if row["show"] else ""
        yield dict(ID=id, Name=shop_name(id), Rewards=reward(row["rewards"]),
                   FirstBuyAppendRewards=reward(row["first"]), PayType=row["pay"],
                   PayKey=row["period"] if id in COUNTED_BY_CASHIER else "",
                   Price=reward([price]) if isinstance(price, tuple) else price or "",
                   CountLimit=row["limit"] if id in COUNTED_BY_CASHIER + COUNTED_BY_LIMIT else "", Icon=row["icon"],
                   PriceShow=show)


def windows():
    yield dict(ID=1, Type=1, Key="活动_订单", StartTime=stamp(FIRST_SEASON), Duration=EVENT_DAYS * 86400,
               UnlockKey="限时活动_订单积分",
               Cooltime=EVENT_REST * 86400)
    season, begin = 0, FIRST_SEASON
    while begin.year <= LAST_YEAR:
        # One second shorter than the distance, because both ends belong to a window.
        yield dict(ID=301 + season, Type=3, Key=f"赛季_{season % 13 + 1}", StartTime=stamp(begin),
                   Duration=PASS_DAYS * 86400 - 1,
                   UnlockKey="主线通行证", Unknow=reward(PASS_BOX))
        season, begin = season + 1, begin + timedelta(days=PASS_DAYS)


def season_levels():
    for level in range(1, PASS_LEVELS + 1):
        free, golden = pass_rewards(level)
        yield dict(level=level, exp=pass_exp(level), free_award=reward(free), pay_award=reward(golden),
                   price=max(10, round(pass_exp(level) * 0.4 / 10) * 10))


def main():
    write("ItemData", items())
    rows = list(reward_rows())
    write("RewardData", (r for t, r in rows if t == "RewardData"))
    write("RewardInfoData", (r for t, r in rows if t == "RewardInfoData"),
          "For items 1 and 4 ItemCount means minutes of income.")
    write("ShopData", shop(), "PayType: 1 free, 2 jewels, 3 advert, 4 cashier.",
          "The cashier takes Price: a number = jewels, (1m,n) = n minutes of coin income, nothing = a gift.",
          "Where PayKey names a day, week or month (30 days), the cashier sells CountLimit pieces in that time.")
    write("InstructorPackage", (dict(ID=p, TriggerByInstructorID=m or "", TriggerByOtherPackageID=before or "",
                                     ShopID=4000 + p, NameKey=f"英雄礼包_{p}",
                                     DescKey=f"物品说明_{card(hero)}", HeadIcon=PORTRAITS[hero],
                                     PreviewIcon=f"hero_preview_{hero}", LimitTime=HERO_PACK_TIME)
                                for p, m, before, hero in PACKS))
    paid = [SHOP_ROWS[i] for i in CHAIN]
    value = sum(worth(r["rewards"]) for r in paid) / sum(r["price"] or 0 for r in paid)
    write("ChainPackageData",
          [dict(ID=2, Type=2, TitleKey="主页_连环礼包", PackageList=CHAIN, PriceShow=round(value * 10) * 10)])
    write("IndentJewelActiveData", (dict(ID=n, ShopID=5003 + n, NameKey=f"存钱罐_{n}", InitJewelCount=start,
                                         FinishJewelCount=full,
                                         LimitTime=days * 86400, IndentToJewelCount=per_order)
                                    for n, (start, full, days, per_order) in enumerate(JARS, 1)))
    write("GiftBagData", (dict(ID=n, Name=code, BagType=3, BagNum=1, Reward=reward(r))
                          for n, (code, r) in CODES.items()))
    write("AdData", (dict(Key=k, LimitDailyCount=n or "", ShowCountUI=int(bool(n))) for k, n in ADVERTS.items()))
    write("GameMailData", (dict(MailID=id, MailType=1, MailTitle=f"邮件标题_{id}", MailDec=f"邮件正文_{id}",
                                MailDelNextDay=gone) for id, gone in MAILS.items()))
    write("PassportUpgradeData", season_levels())
    write("ActiveOpen", windows())
    write("ActiveExchange", (dict(ID=n, Cost=reward([(98, cost)]), Reward=reward(r), LimitCount=limit)
                             for n, (cost, r, limit) in enumerate(EXCHANGE, 1)))
    write("SignInData", (dict(Index=n, NameKey=f"签到_{n}", Reward=reward(first), DefaultReward=reward(later))
                         for n, (first, later) in enumerate(SIGN_IN, 1)))
    write("SpinData", (dict(NeedFactoryLevel=level, Reward=[reward([p]) for p in prizes], Weight=SPIN_WEIGHTS,
                            DailyMaxCount=SPIN_ADVERTS) for level, prizes in SPINS))
    write("IndentActive_RobotScore", (dict(Group=g, P=p, L=share, K=fixed) for g, (p, share, fixed) in ROBOTS.items()))
    write("IndentActive_ScoreInscreaseParam", (dict(Min=m, J=j) for m, j in ROBOT_MINUTES))
    write("IndentActive_RankReward", (dict(Sort=rank, Rewards=reward(r)) for rank, r in EVENT_RANKS))
    write("IndentActive_ScoreReward", (dict(Index=n, NeedScore=score, Rewards=reward(r))
                                       for n, (score, r) in enumerate(EVENT_MILESTONES, 1)))
    write("IndentActive_Package", (dict(ID=id, ShopID=good, LimitUseCount=limit, DailyResetUseCount=daily)
                                   for id, good, limit, daily in EVENT_PACKAGES))


if __name__ == "__main__":
    main()
