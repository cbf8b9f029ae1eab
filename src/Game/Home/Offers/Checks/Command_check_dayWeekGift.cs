namespace Kelvory.Game.Home.Offers.Checks;

/// <summary>The packs of the day and of the week.</summary>
public sealed class Command_check_dayWeekGift : OfferCheck
{
    protected override Action? OnExecute() => null;
}
