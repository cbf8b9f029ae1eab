using Kelvory.Game.Home.Offers.Checks;

namespace Kelvory.Game.Home.Offers;

/// <summary>Queues the offers that follow a lost battle.</summary>
public sealed class Command_appenUI_afterBattleFail : OfferCommand
{
    protected override void OnExecute() =>
        QueueOnceADay(ref Save.PopLevelGiftAfterBattleFail, new Command_check_levelGift_1());
}
