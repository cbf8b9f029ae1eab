namespace Kelvory.Engine.Content;

/// <summary>Turns the text keys of templates into the player's language. The game says how.</summary>
public static class Translation
{
    private static Func<string, string[], string>? lookup;

    static Translation() => Loop.Restarted += () => lookup = null;

    internal static event Action? Changed;

    /// <summary>Sets the translation, at the start and at each change of language; all keyed labels follow.</summary>
    /// <param name="translate">Gives the text of a key, with values for its placeholders if there are any.</param>
    public static void Use(Func<string, string[], string> translate)
    {
        lookup = translate;
        Failures.Raise(Changed);
    }

    /// <summary>The text for a key; the key itself while there is no translation.</summary>
    public static string Of(string key, params string[] values) => lookup?.Invoke(key, values) ?? key;
}
