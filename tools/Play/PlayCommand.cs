/*
 * Turns a command line into one call of a runner. The constructor registers each mode as an option
 * paired with a function, Validate insists on exactly one chosen mode, and the action looks that
 * mode up and turns its result into exit code 0 or 1. Modes that play or fight get their settings
 * through Read, which gathers the options into one record; the benchmarks take none of them. Play
 * and Travel end in the same static method, which locks the folder and refuses impossible requests
 * before a game starts.
 */
using System.CommandLine;
using System.CommandLine.Parsing;
using System.Globalization;
using System.Numerics;
using Kelvory.Desktop;
using Kelvory.Engine.Storage;
using Kelvory.Play.Battles;
using Kelvory.Play.Benchmarks;
using Kelvory.Play.Journey;

namespace Kelvory.Play;

/// <summary>The tool's command line: one of the modes, and the options of a played game.</summary>
public sealed class PlayCommand : RootCommand
{
    /// <summary>
    /// Static, so that it exists before the field initialisers below take their defaults from it.
    /// </summary>
    private static readonly Options Defaults = new();

    /// <summary>
    /// Maps the option that chooses a mode to what it runs. The options folder and days are keys
    /// here and are also read as plain values by Read.
    /// </summary>
    private readonly Dictionary<Option, Func<ParseResult, bool>> modes = [];

    private readonly Option<string> folder = CommonOptions.Folder("Plays the game in this folder, and saves it there.");
    /// <summary>
    /// Holds its default even when it is not typed, so its value cannot tell whether a journey was
    /// asked for; ChosenModes looks at how the value came about instead.
    /// </summary>
    private readonly Option<int> days = Number("--journey", "Plays the whole game for so many days.", Defaults.Days, 1);
    private readonly Option<double> minutes = Number("--minutes", "How long to play.", Defaults.Minutes, 0, 1e6);
    private readonly Option<int> seed = Number("--seed", "The same seed gives the same game.", Defaults.Seed, 0);
    private readonly Option<int> fps = Number("--fps", "Frames in a second.", Defaults.FramesPerSecond, 4);
    /// <summary>
    /// When it is not typed this gives 2, whereas a bare Options record has 0. Playthrough moves on
    /// only while the home's era is below the number, so a game that is already further stays where
    /// it is.
    /// </summary>
    private readonly Option<int> era = Number("--era", "Go on to this era first.", 2, 2, 4);
    private readonly Option<int> level = Number("--level", "Build up to this home level first, for free.", 0, 0);
    private readonly Option<(int Width, int Height)?> size = CommonOptions.Size("The size of the pictures.");

    private readonly Option<string> battleSpeed =
        new Option<string>("--battle-speed") { DefaultValueFactory = _ => $"x{Defaults.BattleSpeed}" }
            .AcceptOnlyFromAmong("x1", "x2", "x4");

    private readonly Option<string> language =
        new Option<string>("--language") { DefaultValueFactory = _ => Defaults.Language }
            .AcceptOnlyFromAmong("zh", "en", "tw", "ko");

    /// <summary>
    /// Splits at the first equals sign only, so a file name may contain others: 5=a=b.png means
    /// minute 5 and file a=b.png. A negative minute, a minute that is no number and an empty file
    /// name are refused.
    /// </summary>
    private readonly Option<(double Minute, string File)[]> pictures = new("--picture")
    {
        Description = "Write a picture after N minutes; as often as wanted.",
        HelpName = "N=FILE",
        CustomParser = result => [.. result.Tokens.Select(token =>
            token.Value.Split('=', 2) is [var at, [_, ..] file] && ParseNumber(at) is >= 0 and { } minute
                ? (minute, file)
                : CommonOptions.Refuse<(double, string)>(result, "a minute and a file, such as 5=five.png"))],
    };

    /// <summary>
    /// Takes exactly three finite numbers, the last above zero: 3,4,5 looks at (3, 4) with a size
    /// of 5, while 3,4 and 3,4,0 are refused. Without the option the value is null, and the camera
    /// is left alone.
    /// </summary>
    private readonly Option<(Vector2 Place, float Size)?> look = new("--look")
    {
        Description = "Where the camera looks, and half the height that it sees, in map units.",
        HelpName = "X,Y,SIZE",
        Arity = ArgumentArity.ExactlyOne,
        CustomParser = result =>
            result.Tokens[0].Value.Split(',').Select(ParseNumber).ToArray() is [{ } x, { } y, > 0 and { } half]
                ? (new Vector2((float)x, (float)y), (float)half)
                : CommonOptions.Refuse<(Vector2, float)?>(result, "three numbers"),
    };

    public PlayCommand()
        : base("Plays the game without a screen, or measures it.")
    {
        AddMode("--new", "Plays a new game with a simple buyer, in memory.", Play);
        AddMode(folder, Play);
        AddMode(days, Travel);
        AddMode("--battles", "Fights the campaign with the armies that the balance plans.",
            line => CampaignTrial.FightAll(ReadForBattles(line), Console.Out));
        AddMode("--battle-limits", "Finds the power that just wins five stages of the campaign.",
            line => CampaignTrial.FindLimits(ReadForBattles(line), Console.Out));
        AddMode("--battle-arena", "Fights the five bands of the arena with the armies of the fifth day.",
            line => ArenaTrial.FightBands(ReadForBattles(line), Console.Out));
        AddMode("--bench", "Times the living base against its bare drawing.", _ => BaseBenchmark.Run());
        AddMode("--bench-battle", "Times the fullest battle against its bare drawing.", _ => BattleBenchmark.Run());
        AddMode("--bench-memory", "Plays and draws an hour, and measures the growth.", _ => MemoryBenchmark.Run());
        AddMode("--bench-engine", "Times the engine against a scene drawn straight.", _ => EngineBenchmark.Run());
        AddMode("--bench-list", "Times a list of 1,000 rows while it scrolls.", _ => ListBenchmark.Run());
        AddMode("--bench-shop", "Times the shop while it scrolls, and an opening of chests.", _ => ShopBenchmark.Run());
        var windows = new Option<string[]>("--bench-windows")
        {
            Description = "Times the first opening of every window, or of these.",
            HelpName = "TEMPLATE",
            Arity = ArgumentArity.ZeroOrMore,
            AllowMultipleArgumentsPerToken = true,
        };
        // Given without a template, the option still chooses this mode and passes an empty list
        // on.
        AddMode(windows, line => WindowBenchmark.Run(line.GetValue(windows) ?? []));

        foreach (var option in (Option[])[minutes, seed, fps, era, level, pictures, size, look, battleSpeed, language])
            Add(option);
        Validators.Add(Validate);
        // Single relies on Validate: a line with no mode or with several has become a parse error
        // and does not get here.
        SetAction(line => modes[ChosenModes(line.CommandResult).Single()](line) ? 0 : 1);
    }

    /// <summary>
    /// Pictures are fitted into the size at 9 to 16, rounded down: 1920 by 1080 gives min(1920,
    /// 607) = 607, and 400 by 1080 gives 400. The battle speed loses its leading x before it is
    /// parsed, so x4 becomes 4.
    /// </summary>
    public Options Read(ParseResult line) => new()
    {
        Folder = line.GetValue(folder),
        Minutes = line.GetValue(minutes),
        Days = line.GetValue(days),
        Seed = line.GetValue(seed),
        FramesPerSecond = line.GetValue(fps),
        Era = line.GetValue(era),
        Level = line.GetValue(level),
        Pictures = line.GetValue(pictures) ?? [],
        PictureWidth = line.GetValue(size) is var (wide, high) ? Math.Min(wide, high * 9 / 16) : Defaults.PictureWidth,
        Look = line.GetValue(look),
        BattleSpeed = int.Parse(line.GetRequiredValue(battleSpeed)[1..], CultureInfo.InvariantCulture),
        Language = line.GetRequiredValue(language),
    };

    /// <summary>
    /// Uses the invariant culture, so that a point is the decimal sign on every machine. Infinity
    /// and NaN parse as doubles but give null here, as does text that is no number.
    /// </summary>
    private static double? ParseNumber(string text) => double.TryParse(text, CultureInfo.InvariantCulture, out double n)
        && double.IsFinite(n) ? n : null;

    /// <summary>
    /// Both bounds are inclusive. The text must parse as T, so 29.5 is fine for minutes but refused
    /// for fps, which is an int. The upper bound is compared as a double, which lets one parameter
    /// serve both types.
    /// </summary>
    private static Option<T> Number<T>(string name, string description, T usual, T least, double most = int.MaxValue)
        where T : struct, INumber<T> => new(name)
        {
            Description = description,
            HelpName = "N",
            DefaultValueFactory = _ => usual,
            CustomParser = result =>
                T.TryParse(result.Tokens[0].Value, CultureInfo.InvariantCulture, out var number)
                && number >= least && double.CreateChecked(number) <= most
                    ? number
                    : CommonOptions.Refuse<T>(result, $"a number from {least} to {most}"),
        };

    /// <param name="run">Returns whether all went well.</param>
    private void AddMode(string name, string description, Func<ParseResult, bool> run) =>
        AddMode(new Option<bool>(name) { Description = description, Arity = ArgumentArity.Zero }, run);

    /// <summary>
    /// The option must go to both places: the command needs it for parsing, and modes needs it for
    /// ChosenModes and the action to find it.
    /// </summary>
    private void AddMode(Option option, Func<ParseResult, bool> run)
    {
        Add(option);
        modes[option] = run;
    }

    /// <summary>Beside a journey, the folder is no mode: it only says where the save is left.</summary>
    private IEnumerable<Option> ChosenModes(CommandResult line)
    {
        // An implicit result comes from a default and not from the user. Without this test days
        // would count as chosen on every line.
        var given = modes.Keys.Where(mode => line.GetResult(mode) is { Implicit: false }).ToList();
        // With a journey and a folder both typed, only the journey remains; a folder by itself
        // stays a mode.
        return given.Contains(days) ? given.Except([folder]) : given;
    }

    private void Validate(CommandResult line)
    {
        // Refuses no mode as well as two, such as --new together with --bench.
        if (ChosenModes(line).Count() != 1)
            line.AddError($"Give one of {string.Join(", ", modes.Keys.Select(mode => mode.Name))}.");
    }

    /// <summary>Battles run at the window's frame rate, unless another is asked for.</summary>
    private Options ReadForBattles(ParseResult line) =>
        line.GetResult(fps) is { Implicit: false } ? Read(line) : Read(line) with { FramesPerSecond = 60 };

    private bool Play(ParseResult line) => Play(line, Read(line), Playthrough.Run);

    private bool Travel(ParseResult line)
    {
        // Overrides whatever --minutes said, so pictures are checked against the journey's own
        // length. Multiplying as doubles keeps a huge number of days from overflowing an int.
        var options = Read(line) with { Minutes = line.GetValue(days) * (double)JourneyRun.MinutesADay };
        // A game in memory has a null folder, for which Exists is false, so it passes like a
        // folder that does not exist yet. An existing folder passes only while it has no entries.
        if (!Directory.Exists(options.Folder) || !Directory.EnumerateFileSystemEntries(options.Folder).Any())
            return Play(line, options, JourneyRun.Run);
        line.InvocationConfiguration.Error.WriteLine("A journey is a new game: its folder must be empty.");
        return false;
    }

    private static bool Play(ParseResult line, Options options, Func<Options, TextWriter, bool> run)
    {
        // Held until the run has returned. It is null for a game in memory and also when the lock
        // is not granted, which is why the refusal below looks at the folder too.
        using var only = options.Folder is { } path ? FolderLock.Take(new DiskFolder(path).Location) : null;
        // The first reason that applies wins. A picture due exactly at the end is allowed: minute
        // 60 of 60 passes, 61 does not.
        string? refusal =
            options.Folder != null && only == null ? "The game in that folder is running."
            : options.Pictures.Any(picture => picture.Minute > options.Minutes) ? "A picture is due after the end."
            : null;
        if (refusal != null)
            line.InvocationConfiguration.Error.WriteLine(refusal);
        // A refusal returns false without starting the run, which ends in exit code 1.
        return refusal == null && run(options, Console.Out);
    }
}
