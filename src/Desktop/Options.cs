using System.Globalization;

namespace Kelvory.Desktop;

/// <summary>What the command line asks for.</summary>
public sealed record Options
{
    public const string Usage = """
        Kelvory [--folder PATH] [--size WIDTHxHEIGHT] [--full-screen] [--show TEMPLATE] [--strict]
          --folder       where the saved game, the settings and the log lie
          --size         the window's size at the start
          --full-screen  start on the whole screen; F11 switches
          --show         show one template in place of the game, such as Gallery/Gallery
          --strict       for developers: end at the first error, without saving
        """;

    public string? Folder { get; private init; }

    public (int Width, int Height)? Size { get; private init; }

    public bool FullScreen { get; private init; }

    public string? Template { get; private init; }

    public bool Strict { get; private init; }

    /// <summary>Reads the command line; none if it holds something unknown.</summary>
    public static Options? Parse(ReadOnlySpan<string> words) => words switch
    {
        [] => new Options(),
        ["--folder", var folder, .. var rest] when Parse(rest) is { } more => more with { Folder = folder },
        ["--size", var size, .. var rest] when ParseSize(size) is { } pixels && Parse(rest) is { } more =>
            more with { Size = pixels },
        ["--full-screen", .. var rest] when Parse(rest) is { } more => more with { FullScreen = true },
        ["--show", var template, .. var rest] when Parse(rest) is { } more => more with { Template = template },
        ["--strict", .. var rest] when Parse(rest) is { } more => more with { Strict = true },
        _ => null,
    };

    private static (int, int)? ParseSize(string text) =>
        text.Split('x') is [var first, var second]
        && int.TryParse(first, CultureInfo.InvariantCulture, out int width) && width > 0
        && int.TryParse(second, CultureInfo.InvariantCulture, out int height) && height > 0
            ? (width, height)
            : null;
}
