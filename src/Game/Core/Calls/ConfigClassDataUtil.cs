namespace Kelvory.Game.Core.Calls;

/// <summary>Builds the object for a call. The text only chooses from the caller's registry: it names no type.</summary>
public static class ConfigClassDataUtil
{
    /// <summary>Creates the object for the call's keyword; an unknown keyword is logged and returns null.</summary>
    public static T? Create<T>(
        ConfigClassData config,
        IReadOnlyDictionary<string, Func<T>> possibleTypes,
        IReadOnlyDictionary<string, object>? binds = null)
        where T : class, IParseFromConfigClassData
    {
        if (possibleTypes.TryGetValue(config.key, out var make))
            return Fill(make(), config, binds);
        Log.Error($"找不到 {config} 对应的类型");
        return null;
    }

    /// <summary>A T with the call's arguments, whatever its keyword.</summary>
    public static T Create<T>(ConfigClassData config, IReadOnlyDictionary<string, object>? binds = null)
        where T : class, IParseFromConfigClassData, new() => Fill(new T(), config, binds);

    private static T Fill<T>(T made, ConfigClassData config, IReadOnlyDictionary<string, object>? binds)
        where T : class, IParseFromConfigClassData
    {
        made.ParseFrom(config.args, binds);
        return made;
    }
}
