namespace Kelvory.Game.Config.Functions.Boosts;

/// <summary>
/// What each function in force adds to one multiplier. The total is summed anew at each change: adding and taking away
/// again would leave rounding errors behind, more of them with every level that a manager gains.
/// </summary>
internal sealed class Shares(double start)
{
    private static readonly Dictionary<(Type Kind, int Area), Shares> All = [];

    private readonly List<(FunctionBase Source, double Amount)> shares = [];

    static Shares() => Loop.Restarted += All.Clear;

    private double Total => start + shares.Sum(share => share.Amount);

    /// <summary>Adds a share to the multiplier that functions of this kind change, and gives its new value.</summary>
    public static double Add(FunctionBase source, double amount, double present, int area = 0)
    {
        if (!All.TryGetValue((source.GetType(), area), out var multiplier) || multiplier.shares.Count == 0)
            All[(source.GetType(), area)] = multiplier = new Shares(present);
        multiplier.shares.Add((source, amount));
        return multiplier.Total;
    }

    /// <summary>Takes the function's share out again, if it has one, and gives the multiplier's new value.</summary>
    public static double Remove(FunctionBase source, double present, int area = 0) =>
        All.TryGetValue((source.GetType(), area), out var multiplier)
        && multiplier.shares.RemoveAll(share => share.Source == source) > 0
            ? multiplier.Total
            : present;
}
