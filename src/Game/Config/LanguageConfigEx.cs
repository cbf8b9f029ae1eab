namespace Kelvory.Game.Config;

/// <summary>Lets code give a label a key in place of a text.</summary>
public static class LanguageConfigEx
{
    /// <summary>Shows the key's text now, and again whenever the language changes.</summary>
    public static void Binding(this Label label, [LanguageKey] string languageKey, params object[] formats) =>
        label.Object.GetOrAdd<LanguagePitch>().Set(languageKey, formats);
}
