using Kelvory.Game.Config;

namespace Kelvory.Game.Ui;

/// <summary>
/// The values from which a text was last written. A view that is refreshed often, such as a countdown, checks it first,
/// and so allocates no new text while these values and the language stay the same.
/// </summary>
public sealed class Shown<T>
    where T : struct, IEquatable<T>
{
    private SystemLanguage? language;

    public T Values { get; private set; }

    /// <summary>Records the values, and returns whether the text must be rewritten.</summary>
    public bool Changes(T values)
    {
        if (language == LanguageConfig.CurrentLanguage && values.Equals(Values))
            return false;
        (language, Values) = (LanguageConfig.CurrentLanguage, values);
        return true;
    }
}
