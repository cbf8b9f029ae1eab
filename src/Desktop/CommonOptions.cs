/*
 * Builds options whose parsers check the value while the command line is read. A bad value goes
 * through Refuse, which records an error on the parse result instead of throwing.
 */
using System.CommandLine;
using System.CommandLine.Parsing;
using System.Globalization;

namespace Kelvory.Desktop;

/// <summary>Options that the game and the tool that plays it have in common.</summary>
public static class CommonOptions
{
    public static Option<string> Folder(string description) => new("--folder")
    {
        Description = description,
        HelpName = "PATH",
        CustomParser = result => string.IsNullOrWhiteSpace(result.Tokens[0].Value)
            ? Refuse<string>(result, "a path")
            : result.Tokens[0].Value,
    };

    /// <summary>
    /// Exactly one token is demanded, so Tokens[0] exists. "540x960" gives (540, 960); "540",
    /// "540x", "0x960" and "540x1" are refused, and so is a capital X, because the split is
    /// case-sensitive.
    /// </summary>
    public static Option<(int Width, int Height)?> Size(string description) => new("--size")
    {
        Description = description,
        HelpName = "WIDTHxHEIGHT",
        Arity = ArgumentArity.ExactlyOne,
        CustomParser = result =>
            result.Tokens[0].Value.Split('x') is [var first, var second]
            && int.TryParse(first, CultureInfo.InvariantCulture, out int width) && width > 0
            && int.TryParse(second, CultureInfo.InvariantCulture, out int height) && height > 1
                ? (width, height)
                : Refuse<(int, int)?>(result, "a size such as 540x960"),
    };

    /// <summary>Reports that an option's value is not what it must be.</summary>
    public static T? Refuse<T>(ArgumentResult result, string wanted)
    {
        // The error makes the parse fail, so the default returned next only satisfies the
        // signature.
        result.AddError($"{result.Argument.Name} needs {wanted}.");
        return default;
    }
}
