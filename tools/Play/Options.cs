using System.Globalization;
using System.Numerics;

namespace Kelvory.Play;

/// <summary>What the command line asks for.</summary>
public sealed record Options
{
    public const string Usage = """
        Play (--new | --folder PATH) [OPTION]...   plays the game without a screen, with a simple buyer
          --new              a new game, kept in memory
          --folder PATH      the game in this folder, which is saved there as it goes on
          --minutes N        how long to play (60)
          --seed N           the same seed gives the same game (1)
          --fps N            frames in a second (20)
          --era N            go on to this era first
          --level N          build the base up to this home level first, with coins given for it
          --picture N=FILE   write a picture after N minutes; as often as wanted
          --size WxH         the size of the pictures (540x960)
          --look X,Y,SIZE    where the camera looks, and half the height that it sees, in map units
          --language CODE    zh, en, tw or ko (zh)
        Play --bench          times the living base with the home screen against its bare drawing
        Play --bench-memory   plays and draws an hour, and says how much the process has grown
        Play --bench-engine   times the engine against the same scene drawn straight with SkiaSharp
        Play --bench-list     times a list of 1,000 rows while it scrolls
        Play --bench-windows [TEMPLATE]...   times the first opening of every window, or of these
        """;

    public bool IsNew { get; init; }

    public string? Folder { get; init; }

    public double Minutes { get; init; } = 60;

    public int Seed { get; init; } = 1;

    public int FramesPerSecond { get; init; } = 20;

    public int Era { get; init; }

    public int Level { get; init; }

    public IReadOnlyList<(double Minute, string File)> Pictures { get; init; } = [];

    /// <summary>Pictures are upright, as the game is: this is the widest that fits the size.</summary>
    public int PictureWidth { get; init; } = 540;

    public (Vector2 Place, float Size)? Look { get; init; }

    public string Language { get; init; } = "zh";

    /// <summary>Reads the command line; none if it holds something unknown or cannot be done.</summary>
    public static Options? Parse(ReadOnlySpan<string> words) =>
        Read(words, new Options()) is { } options && options.IsNew == (options.Folder == null)
        && options.Pictures.All(picture => picture.Minute <= options.Minutes)
            ? options
            : null;

    private static Options? Read(ReadOnlySpan<string> words, Options? so) => (so, words.Length) switch
    {
        (null, _) or (_, 0) => so,
        _ when words[0] == "--new" => Read(words[1..], so with { IsNew = true }),
        (_, 1) => null,
        _ => Read(words[2..], so.With(words[0], words[1])),
    };

    private static double? Number(string text) =>
        double.TryParse(text, CultureInfo.InvariantCulture, out double n) && double.IsFinite(n) ? n : null;

    private static int? Whole(string text) => int.TryParse(text, CultureInfo.InvariantCulture, out int n) ? n : null;

    private Options? With(string name, string value) => name switch
    {
        "--folder" => this with { Folder = value },
        "--minutes" when Number(value) is >= 0 and { } minutes => this with { Minutes = minutes },
        "--seed" when Whole(value) is { } seed => this with { Seed = seed },
        "--fps" when Whole(value) is >= 4 and { } frames => this with { FramesPerSecond = frames },
        "--era" when Whole(value) is >= 2 and <= 4 and { } era => this with { Era = era },
        "--level" when Whole(value) is >= 1 and { } level => this with { Level = level },
        "--language" when value is "zh" or "en" or "tw" or "ko" => this with { Language = value },
        "--picture" when value.Split('=', 2) is [var at, [_, ..] file] && Number(at) is >= 0 and { } minute =>
            this with { Pictures = [.. Pictures, (minute, file)] },
        "--size" when value.Split('x').Select(Whole).ToArray() is [> 0 and { } width, > 1 and { } height] =>
            this with { PictureWidth = Math.Min(width, height * 9 / 16) },
        "--look" when value.Split(',').Select(Number).ToArray() is [{ } x, { } y, > 0 and { } size] =>
            this with { Look = (new Vector2((float)x, (float)y), (float)size) },
        _ => null,
    };
}
