namespace Kelvory.Game.Home.Offers.Checks;

/// <summary>The three-day offer for a first purchase.</summary>
public sealed class Command_check_tehui : OfferCheck
{
    protected override Action? OnExecute() => null;
}
