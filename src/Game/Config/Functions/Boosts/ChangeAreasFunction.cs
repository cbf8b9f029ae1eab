namespace Kelvory.Game.Config.Functions.Boosts;

/// <summary>
/// Adds a bonus to some areas while it is applied. Its arguments: one area or a list, and the bonus as a fraction.
/// </summary>
public abstract class ChangeAreasFunction<T> : FunctionCanFromConfig
    where T : struct, INumber<T>
{
    public IReadOnlyList<int> machineIDs { get; private set; } = [];

    public double changeValue { get; private set; }

    protected abstract Dictionary<int, T> Rates { get; }

    public override void ParseFrom(Params ccd, IReadOnlyDictionary<string, object>? binds)
    {
        var areas = ccd.Length > 0 ? ccd.GetCustomArg(0) : default;
        machineIDs = [.. Enumerable.Range(0, areas.Length).Select(areas.GetInt).Where(area => area > 0)];
        changeValue = ccd.GetDouble(1);
    }

    public override void Apply(object? owner) => Change((area, rate) => Shares.Add(this, changeValue, rate, area));

    protected override void TakeBack() => Change((area, rate) => Shares.Remove(this, rate, area));

    protected virtual void OnChanged()
    {
    }

    private void Change(Func<int, double, double> newRate)
    {
        foreach (int area in machineIDs)
            Rates[area] = T.CreateTruncating(newRate(area, double.CreateTruncating(Rates.GetValueOrDefault(area))));
        OnChanged();
    }
}
