/*
 * Tests the shop entry when the command runs; the window opens later, when the queued action is
 * called.
 */
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shop;
using Kelvory.Game.Shop.DailyPacks;

namespace Kelvory.Game.Home.Offers.Checks;

/// <summary>Offers the daily and weekly packs.</summary>
public sealed class Command_check_dayWeekGift : OfferCheck
{
    protected override Action? OnExecute() =>
        ShopCtrl.IsOpen(E_unlock.每日周礼包) ? () => UIManager.It.Open<DailyPackgeContent>(UILayer.front) : null;
}
