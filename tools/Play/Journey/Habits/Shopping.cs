/*
 * Takes one free thing from the shop in each Follow, so several that wait at once need several
 * rounds. A free pack in the chain comes first and has its own window; the rest is found in the
 * shop panel, in the order of chests, earned hero prize, free jewels and coin vouchers. OpenChest
 * carries a chest through to its reward button.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shop;
using Kelvory.Game.Shop.ChainPacks;
using Kelvory.Game.Shop.Chests;
using Kelvory.Game.Shop.Goods;
using Kelvory.Game.Shop.Rows;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Items;
using Kelvory.Play.Journey.Hands;

namespace Kelvory.Play.Journey.Habits;

/// <summary>Opens free chests and those with a key, and takes what the shop gives away. Jewels are not spent.</summary>
internal sealed class Shopping : Habit
{
    /// <summary>
    /// Beckons stands before FreeLink here and in Follow, because FreeLink reads the first chain
    /// and needs the list to have one.
    /// </summary>
    protected override bool IsDue => Beckons(Home.btnShop) || (IsOpen(E_unlock.商城_经理箱子) && ChestPrize.IsEarned)
        || (Beckons(Home.btnChainPackage) && FreeLink != null);

    /// <summary>The chain of packs that is on show, if its next pack costs nothing.</summary>
    private static ChainPackageData? FreeLink =>
        ChainPackageCtrl.Row(ChainPackageCtrl.chainDatas[0]) is var chain
        && chain.PackageList.ElementAtOrDefault(ChainPackageCtrl.AlreadyBuyIndex(chain.ID)) is > 0 and var good
        && ShopGoods.Row(good).PayType.Contains(PayType.Free) ? chain : null;

    protected override void Follow()
    {
        if (Beckons(Home.btnChainPackage) && FreeLink is { } chain)
        {
            // The number of packs already bought is also the place of the next one, and its rise
            // proves the claim.
            int link = ChainPackageCtrl.AlreadyBuyIndex(chain.ID);
            var packs = Hand.Open<ChainPackageContent>(Home.btnChainPackage);
            var pack = packs.items.Shown.ElementAt(link);
            Hand.Click(pack.btnGroup.btnFunc, () => ChainPackageCtrl.AlreadyBuyIndex(chain.ID) > link);
            return;
        }

        var shop = Hand.Open<Panel_Shop>(Home.btnShop);
        var (silver, gold) = (shop.chestContent.items[0], shop.chestContent.items[1]);
        // A free chest is opened with the silver button too. When none of the cases applies, the
        // last branch expects a coin row with a voucher, since First throws if there is none.
        if (ShopCtrl.CheckFreeChestRedPoint() || Held(Const.SilverKey) > 0)
            OpenChest(silver.btnOpen);
        else if (Held(Const.GoldenKey) > 0)
            OpenChest(gold.btnOpen);
        else if (ChestPrize.IsEarned)
            Hand.Open<RewardSelectContent>(shop.chestContent.btnOptionalReward);
        else if (ShopCtrl.CheckFreeJewelRedPoint())
            Hand.Click(shop.jewelItems[0].btnGroup.btnFunc, () => !ShopCtrl.CheckFreeJewelRedPoint());
        else
            Hand.Open<RewardResultContent>(shop.coinItems.First(HasVoucher).btnGroup.btnFunc);
    }

    private static bool HasVoucher(ShopCoinItem row) => Held(IncomeGoods.GetItemID(row.ID)) > 0;

    private void OpenChest(FuncButton button)
    {
        var chest = Hand.Open<OpenChestContent2>(button);
        if (IsFirstTime("turn the cards"))
        {
            // The bound ends the loop even if the opening view stays; the view ends it earlier
            // when there are fewer cards.
            for (int cards = 0; cards < Chest.MostAtOnce && chest.openingContent.Active; cards++)
            {
                Hand.Click(chest.btnNext);
                Hand.Time.Idle(2);
            }
        }

        // From the second chest on, this skips the cards; the first time it only acts if some are
        // left after the loop.
        if (chest.openingContent.Active)
            Hand.Click(chest.btnJump);
        Hand.Click(chest.resultContent.btnReward);
    }
}
