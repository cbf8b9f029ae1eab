using Kelvory.Game.Shop.NewcomerPacks;

namespace Kelvory.Game.Home.Offers.Checks;

/// <summary>Offers the newcomer pack that is on sale.</summary>
public sealed class Command_check_levelGift_1 : OfferCheck
{
    protected override Action? OnExecute() =>
        LevelPackageCtrl.GetCurrentPackage(out _, out _) ? Popup_LevelPackageContent.OpenCurrent : null;
}
