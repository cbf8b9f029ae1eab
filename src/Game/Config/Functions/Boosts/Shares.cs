namespace Kelvory.Game.Config.Functions.Boosts;

/// <summary>
/// The bonus that each applied function adds to one multiplier. The total is summed again at each change: adding and
/// subtracting would accumulate rounding errors with every level that a hero gains.
/// </summary>
internal sealed class Shares(double start)
{
    private static readonly Dictionary<(Type Kind, int Area), Shares> All = [];

    private readonly List<(FunctionBase Source, double Amount)> shares = [];

    static Shares() => Loop.Restarted += All.Clear;

    private double Total => start + shares.Sum(share => share.Amount);

    /// <summary>Adds a bonus to the multiplier that functions of this kind change, and returns its new value.</summary>
    public static double Add(FunctionBase source, double amount, double present, int area = 0)
    {
        if (!All.TryGetValue((source.GetType(), area), out var multiplier) || multiplier.shares.Count == 0)
            All[(source.GetType(), area)] = multiplier = new Shares(present);
        multiplier.shares.Add((source, amount));
        return multiplier.Total;
    }

    /// <summary>Removes the function's bonus, if it has one, and returns the multiplier's new value.</summary>
    public static double Remove(FunctionBase source, double present, int area = 0) =>
        All.TryGetValue((source.GetType(), area), out var multiplier)
        && multiplier.shares.RemoveAll(share => share.Source == source) > 0
            ? multiplier.Total
            : present;
}
