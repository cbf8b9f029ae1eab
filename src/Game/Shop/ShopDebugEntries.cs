/*
 * Lets a tester reach shop states directly from the debug console. Each method is one call into
 * the system that owns the state, and its Description says what the entry does.
 */
using System.ComponentModel;
using Kelvory.Game.Config;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Debugging;
using Kelvory.Game.Shop.GiftCodes;
using Kelvory.Game.Shop.JewelJar;
using Kelvory.Game.Shop.NewcomerPacks;

namespace Kelvory.Game.Shop;

/// <summary>The shop's entries in the debug console.</summary>
public sealed class ShopDebugEntries : IDebugEntries
{
    [Description("Fill the jewel jar")]
    public void test_addGoldPigValue() => GameApp.GetSystem<IndentJewelPackageSystem>().debug_addValue();

    [Description("Offer a newcomer pack")]
    public void OfferNewcomerPack() => LevelPackageCtrl.OnTriggerByBattleFail();

    /// <summary>
    /// Both rewards go in with one call; they are the two items that ShopCtrl.HasChestCount adds up
    /// for the shop's badge.
    /// </summary>
    [Description("Get ten keys of each chest")]
    public void GrantChestKeys() =>
        GameApp.GetSystem<RewardSystem>().AddReward([new(Const.SilverKey, 10), new(Const.GoldenKey, 10)]);

    /// <summary>
    /// Reads entry 0 of the gift table, so the table must have one.
    /// </summary>
    [Description("Get the gift of the first code")]
    public void GrantFirstGift() => LocalGiftCodes.setDebugGift(TableManager.It.table.GiftBagData[0].ID);
}
