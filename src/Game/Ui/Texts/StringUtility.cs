using System.Text;
using Kelvory.Game.Config;

namespace Kelvory.Game.Ui.Texts;

/// <summary>Builds the texts of labels with one shared builder.</summary>
public static class StringUtility
{
    private static readonly StringBuilder SharedStringBuilder = new(1024);

    /// <summary>The shared builder, emptied. Main thread only; read its text before the next use.</summary>
    public static StringBuilder Builder() => SharedStringBuilder.Clear();

    public static string Concat(string a, string b, string c = "") => string.Concat(a, b, c);

    /// <summary>A pattern that does not match its arguments is returned unformatted.</summary>
    public static string Format(string pattern, params object[] arguments) => LanguageConfig.Fill(pattern, arguments);
}
