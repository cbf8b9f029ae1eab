namespace Kelvory.Game.Home.Offers.Checks;

/// <summary>The chain of packs with the statue's stones.</summary>
public sealed class Command_check_chain_diaoxiang : OfferCheck
{
    protected override Action? OnExecute() => null;
}
