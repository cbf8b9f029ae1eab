"""Prints what the goods are worth in per cent of their price, as PriceShow has it on the badges."""
from sheets import read, read_by

from .model import worth


def per_cent(goods):
    return round(sum(worth(good["Rewards"]) for good in goods) / sum(good["Price"] or 0 for good in goods) * 10) * 10


if __name__ == "__main__":
    shop = read_by("ID", "ShopData")
    for id, good in shop.items():
        if good["Rewards"] and isinstance(good["Price"], int):
            print(f"ShopData {id}: {per_cent([good])} %, badge {good['PriceShow'] or 'none'}")
    for chain in read("ChainPackageData"):
        print(f"ChainPackageData {chain['ID']}: {per_cent([shop[id] for id in chain['PackageList']])} %, "
              f"badge {chain['PriceShow'] or 'none'}")
