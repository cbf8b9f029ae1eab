namespace Kelvory.Play.Playing;

/// <summary>Sums over a stretch of play.</summary>
/// <param name="Shown">The coins that the income in the status bar promised.</param>
/// <param name="Brought">The coins that walkers paid.</param>
public record struct Ledger(double Seconds, double Shown, double Brought, int Purchases)
{
    public readonly double Share => Shown > 0 ? Brought / Shown : 0;

    public static Ledger operator -(Ledger now, Ledger before) => new(
        now.Seconds - before.Seconds, now.Shown - before.Shown, now.Brought - before.Brought,
        now.Purchases - before.Purchases);
}
