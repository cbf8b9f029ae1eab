using System.ComponentModel;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Debugging;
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
}
