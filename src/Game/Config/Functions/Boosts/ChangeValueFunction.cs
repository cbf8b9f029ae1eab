namespace Kelvory.Game.Config.Functions.Boosts;

/// <summary>Adds its one argument to a value of the whole base while it is applied.</summary>
public abstract class ChangeValueFunction : FunctionCanFromConfig
{
    public double change_value { get; private set; }

    protected abstract double target { get; set; }

    public override void ParseFrom(Params ccd, IReadOnlyDictionary<string, object>? binds) =>
        change_value = ccd.GetDouble(0);

    public override void Apply(object? owner) => target = Shares.Add(this, change_value, target);

    protected override void TakeBack() => target = Shares.Remove(this, target);
}
