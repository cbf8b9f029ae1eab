namespace Kelvory.Game.Home.Offers.Checks;

/// <summary>The day's sign-in gift, while it is not taken.</summary>
public sealed class Command_check_7day : OfferCheck
{
    protected override Action? OnExecute() => null;
}
