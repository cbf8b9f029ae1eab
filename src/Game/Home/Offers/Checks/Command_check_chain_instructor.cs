namespace Kelvory.Game.Home.Offers.Checks;

/// <summary>The chain of packs with chest keys.</summary>
public sealed class Command_check_chain_instructor : OfferCheck
{
    protected override Action? OnExecute() => null;
}
