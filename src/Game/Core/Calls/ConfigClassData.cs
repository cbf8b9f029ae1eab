namespace Kelvory.Game.Core.Calls;

/// <summary>One call of the design data: a keyword and its arguments, as in "FactoryIncome(0.2)".</summary>
public sealed class ConfigClassData
{
    public string key { get; init; } = "";

    public Params args { get; init; }

    /// <summary>The text as it was written.</summary>
    public string source { get; init; } = "";

    public static ConfigClassData Parse(string s)
    {
        string text = s.Replace(" ", "");
        int open = text.IndexOf('(');
        return open < 0
            ? new ConfigClassData { key = text, source = s }
            : new ConfigClassData { key = text[..open], args = new Params(text[open..]), source = s };
    }

    public override string ToString() => $"{source}   {key}   {args}";
}
