using System.Globalization;
using Kelvory.Engine.Storage;
using Kelvory.Game.Config.Rows;

namespace Kelvory.Game.Config;

/// <summary>
/// Looks up texts by key, in the player's language. In a text, | begins a new line; in a key, &amp; joins several keys.
/// </summary>
public static class LanguageConfig
{
    private const string Preference = "userLanguage";
    private const int NoPreference = -1;

    private static SystemLanguage? current;

    static LanguageConfig() => Loop.Restarted += Clear;

    public static event Action<SystemLanguage>? LanguageChangeEvent;

    /// <summary>The languages that <see cref="ChangeToNextLanguage"/> cycles through.</summary>
    public static IReadOnlyList<SystemLanguage> usedLanguages { get; } =
        [SystemLanguage.English, SystemLanguage.ChineseSimplified, SystemLanguage.ChineseTraditional];

    /// <summary>The native names of the <see cref="usedLanguages"/>.</summary>
    public static IReadOnlyList<string> languageNames { get; } = ["English", "简体中文", "繁體中文"];

    /// <summary>The player's choice, else the language of the system.</summary>
    public static SystemLanguage CurrentLanguage => current ??= Choose();

    /// <summary>Subscribes to <see cref="LanguageChangeEvent"/> until the life ends.</summary>
    public static void ListenToChange(Action act, Life life) => life.Listen<Action<SystemLanguage>>(
        one => LanguageChangeEvent += one, one => LanguageChangeEvent -= one, _ => act());

    /// <summary>The text of a key, or of several keys joined with &amp;.</summary>
    public static string Get([LanguageKey] string key) =>
        key.Contains('&') ? string.Join(Connect(), key.Split('&').Select(GetSimple)) : GetSimple(key);

    /// <inheritdoc cref="Get"/>
    public static string GetFull([LanguageKey] string key) => Get(key);

    /// <summary>The text of exactly one key; "Key:" and the key if it is missing.</summary>
    public static string GetSimple([LanguageKey] string key)
    {
        if (key.Length == 0)
            return "";
        string text = TableManager.It.table.LanguageDataByLanguageKey.TryGetValue(key, out var row)
            ? TextOf(row)
            : $"Key:{key}";
        return text.Replace('|', '\n');
    }

    /// <summary>The separator between two words: empty in Chinese, otherwise a space.</summary>
    public static string Connect() => CurrentLanguage
        is SystemLanguage.Chinese or SystemLanguage.ChineseSimplified or SystemLanguage.ChineseTraditional ? "" : " ";

    /// <summary>The text of a key with its placeholders filled; <see cref="Connect"/> follows each value.</summary>
    public static string Format([LanguageKey] string key, params object[] args) =>
        Fill(Get(key), Array.ConvertAll(args, AsWord));

    /// <summary>Fills the placeholders of a text; one that does not fit its values is shown unfilled.</summary>
    public static string Fill(string text, object[] values)
    {
        try
        {
            return string.Format(CultureInfo.InvariantCulture, text, values);
        }
        catch (FormatException)
        {
            Log.Error($"The text \"{text}\" cannot be filled with {values.Length} values");
            return text;
        }
    }

    /// <summary>Makes templates translate their text keys. The start-up calls it once the tables are read.</summary>
    public static void TranslateTemplates() =>
        Translation.Use((key, values) => values.Length == 0 ? Get(key) : Format(key, [.. values]));

    public static void UserSetLanguage(SystemLanguage language)
    {
        current = language;
        TranslateTemplates();
        Failures.Raise(LanguageChangeEvent, language);
        Preferences.SetInt(Preference, (int)language);
    }

    public static void ChangeToNextLanguage()
    {
        int place = usedLanguages.Index().FirstOrDefault(used => used.Item == CurrentLanguage).Index;
        UserSetLanguage(usedLanguages[(place + 1) % usedLanguages.Count]);
    }

    /// <summary>The language for a locale such as "zh-TW" or "ko_KR"; English for one without texts.</summary>
    public static SystemLanguage OfLocale(string locale) => locale.ToLowerInvariant().Split('-', '_', '.') switch
    {
        ["zh", "hant" or "tw" or "hk" or "mo", ..] => SystemLanguage.ChineseTraditional,
        ["zh", ..] => SystemLanguage.ChineseSimplified,
        ["ko", ..] => SystemLanguage.Korean,
        _ => SystemLanguage.English,
    };

    private static SystemLanguage Choose()
    {
        int preferred = Preferences.GetInt(Preference, NoPreference);
        var language = preferred == NoPreference ? OfLocale(Application.Locale) : (SystemLanguage)preferred;
        Log.Info($"current language:{language}");
        return language;
    }

    private static string TextOf(LanguageData row) => CurrentLanguage switch
    {
        SystemLanguage.Chinese or SystemLanguage.ChineseSimplified => row.Chinese,
        SystemLanguage.ChineseTraditional => row.ChineseTraditional,
        SystemLanguage.Korean => row.Korean,
        _ => row.English,
    };

    private static object AsWord(object value) =>
        Convert.ToString(value, CultureInfo.InvariantCulture) is { Length: > 0 } text ? text + Connect() : "";

    private static void Clear()
    {
        current = null;
        LanguageChangeEvent = null;
    }
}
