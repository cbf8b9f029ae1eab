namespace Kelvory.Game.Config;

/// <summary>Keeps the label on its object in the player's language, with a key and values that code gives it.</summary>
public sealed class LanguagePitch : Component
{
    /// <summary>If empty, the label's initial text is the key.</summary>
    [LanguageKey] public string key = "";

    /// <summary>The values for {0}, {1} ... in the text; no space is appended to them.</summary>
    [Kept] private object[] formats = [];

    public string GetKey() => key;

    public void Set(string key, params object[] formats)
    {
        (this.key, this.formats) = (key, formats);
        Set();
    }

    public void Set()
    {
        string text = LanguageConfig.Get(key);
        Object.Get<Label>()?.Text = formats.Length == 0 ? text : LanguageConfig.Fill(text, formats);
    }

    protected override void OnStart()
    {
        LanguageConfig.LanguageChangeEvent += OnLanguageChanged;
        if (key.Length == 0)
            key = Object.Get<Label>()?.Text ?? "";
        Set();
    }

    protected override void OnDestroy() => LanguageConfig.LanguageChangeEvent -= OnLanguageChanged;

    private void OnLanguageChanged(SystemLanguage language) => Set();
}
