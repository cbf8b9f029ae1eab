using System.Globalization;
using Binds = System.Collections.Generic.IReadOnlyDictionary<string, object>;

namespace Kelvory.Game.Core.Calls;

/// <summary>The supported argument types, each with its conversion to and from text.</summary>
public static class CustomParamsUtil
{
    private static readonly Dictionary<Type, (Func<object, string> Write, Func<string, Binds?, object> Read)>
        Types = [];

    static CustomParamsUtil()
    {
        Clear();
        Loop.Restarted += Clear;
    }

    /// <summary>Registers a type, replacing its earlier entry.</summary>
    public static void Registor(Type type, Func<object, string> toString, Func<string, Binds?, object> parser) =>
        Types[type] = (toString, parser);

    /// <summary>The argument text of a value; empty for a type that has no entry.</summary>
    public static string ObjToParams(object? obj) =>
        obj != null && Types.TryGetValue(obj.GetType(), out var entry) ? entry.Write(obj) : "";

    /// <summary>The value of an argument text; the default for a type that has no entry.</summary>
    public static T ParamsToObj<T>(string param, Binds? binds = null) =>
        Types.TryGetValue(typeof(T), out var entry) ? (T)entry.Read(param, binds) : default!;

    private static void Clear()
    {
        Types.Clear();
        Plain<int>();
        Plain<long>();
        Plain<float>();
        Plain<double>();
        Plain<string>();
        Plain<bool>();
        Registor(typeof(Params), Write, static (text, _) => new Params(text));
        Registor(
            typeof(ConfigUtil.IntDesc),
            static _ => throw new NotSupportedException("A count description cannot be written as an argument."),
            static (text, _) => new ConfigUtil.IntDesc(text));
        Registor(typeof(Vector3), static value => WriteVector((Vector3)value), static (text, binds) =>
        {
            var parts = new Params(text);
            return new Vector3(parts.Get(0, 0f, binds), parts.Get(1, 0f, binds), parts.Get(2, 0f, binds));
        });
    }

    private static void Plain<T>()
        where T : IParsable<T> =>
        Registor(typeof(T), Write, static (text, _) => T.Parse(text, CultureInfo.InvariantCulture));

    private static string Write(object value) => Convert.ToString(value, CultureInfo.InvariantCulture)!;

    private static string WriteVector(Vector3 value) => new Params([value.X, value.Y, value.Z]).ToString();
}
