using System.Globalization;

namespace Kelvory.Game.Core.Calls;

/// <summary>
/// An argument list of the design data, such as "(1,(2,3),text)". Only parentheses hold a comma inside an argument.
/// Copies share one list; the default value is an empty one.
/// </summary>
public readonly struct Params
{
    private readonly List<string>? args;

    public Params(string text) => args = Split(text);

    /// <summary>Uses the list without copying it.</summary>
    public Params(List<string> args) => this.args = args;

    public Params(IEnumerable<object?> values) => args = [.. values.Select(CustomParamsUtil.ObjToParams)];

    public int Length => args?.Count ?? 0;

    /// <summary>The argument's text; the index must exist.</summary>
    public string GetString(int index) => (args ?? [])[index];

    /// <summary>The argument as a list of its own; the index must exist.</summary>
    public Params GetCustomArg(int index) => new(GetString(index));

    /// <summary>
    /// Returns 0 past the end. Text that is not a number is logged and returns 0. The other getters do the same.
    /// </summary>
    public int GetInt(int index) => Read<int>(index, "int");

    public float GetFloat(int index) => Read<float>(index, "float");

    public double GetDouble(int index) => Read<double>(index, "double");

    public bool GetBool(int index) => Read<bool>(index, "bool");

    /// <summary>A nested list of up to three numbers; what is missing is 0.</summary>
    public Vector3 GetVector(int index)
    {
        var parts = index < Length ? GetCustomArg(index) : default;
        return new Vector3(parts.GetFloat(0), parts.GetFloat(1), parts.GetFloat(2));
    }

    /// <summary>The argument as one of the types of <see cref="CustomParamsUtil"/>. Unreadable text throws.</summary>
    /// <param name="index">Which argument.</param>
    /// <param name="defaultT">The result if the argument is missing or empty.</param>
    /// <param name="refData">
    /// Objects that an argument can name as "%name%"; the text after the name is the fallback.
    /// </param>
    public T Get<T>(int index, T defaultT = default!, IReadOnlyDictionary<string, object>? refData = null)
    {
        if (index >= Length)
            return defaultT;
        string[] pieces = GetString(index).Split('%');
        for (int name = 1; name < pieces.Length - 1; name += 2)
        {
            if (refData?.GetValueOrDefault(pieces[name]) is T bound)
                return bound;
        }

        string rest = pieces.Length % 2 == 0 ? "%" + pieces[^1] : pieces[^1];
        return rest == "" ? defaultT : CustomParamsUtil.ParamsToObj<T>(rest, refData);
    }

    public override string ToString() => $"({string.Join(',', args ?? [])})";

    private static List<string> Split(string text)
    {
        var rest = text.Replace(" ", "").Replace("\n", "").AsSpan();
        if (rest.StartsWith('('))
            rest = rest[1..];
        if (rest.EndsWith(')'))
            rest = rest[..^1];

        var found = new List<string>();
        int depth = 0, start = 0;
        for (int i = 0; i < rest.Length; i++)
        {
            depth += rest[i] switch { '(' => 1, ')' => -1, _ => 0 };
            if (rest[i] != ',' || depth != 0)
                continue;
            found.Add(rest[start..i].ToString());
            start = i + 1;
        }

        if (start < rest.Length)
            found.Add(rest[start..].ToString());
        return found;
    }

    private T Read<T>(int index, string typeName)
        where T : struct, IParsable<T>
    {
        if (index >= Length)
            return default;
        if (!T.TryParse(GetString(index), CultureInfo.InvariantCulture, out var value))
            Log.Error($"{this} 的第{index}个参数{GetString(index)}解析成{typeName}类型失败");
        return value;
    }
}
