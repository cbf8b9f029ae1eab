using System.Text;
using Kelvory.Game.Config;

namespace Kelvory.Game.Ui.Texts;

/// <summary>Puts the texts of labels together without a builder for each.</summary>
public static class StringUtility
{
    private static readonly StringBuilder SharedStringBuilder = new(1024);

    /// <summary>The one builder, emptied. For the main thread; take its text before anybody else asks for it.</summary>
    public static StringBuilder Builder() => SharedStringBuilder.Clear();

    public static string Concat(string a, string b, string c = "") => string.Concat(a, b, c);

    /// <summary>A pattern that does not go with its arguments comes back unfilled.</summary>
    public static string Format(string pattern, params object[] arguments) => LanguageConfig.Fill(pattern, arguments);
}
