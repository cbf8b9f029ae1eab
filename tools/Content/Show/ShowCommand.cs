using System.CommandLine;
using Kelvory.Engine;
using Kelvory.Engine.Drawing;
using SkiaSharp;

namespace Kelvory.ContentTool.Show;

/// <summary>Draws things by name through the game's own code, so that they can be looked at without a screen.</summary>
public sealed class ShowCommand : Command
{
    private const int MostColumns = 5;
    private const int StripMagnifier = 4;

    private static readonly ISubject[] Subjects =
        [new TemplateSubject(), new MapSubject(), new FigureSubject(), new EmitterSubject()];

    private readonly HashSet<string> errors = [];

    public ShowCommand()
        : base("show", "Draws templates, maps, figures and effects.")
    {
        Argument<string[]> words = new("NAME... FILE.png") { Arity = ArgumentArity.OneOrMore };
        Option<string> size = new("--size") { HelpName = "WxH", DefaultValueFactory = _ => "540x960" };
        Option<string> languages = new("--language") { HelpName = "zh,en,tw,ko", DefaultValueFactory = _ => "zh" };
        Option<float> time = new("--time") { HelpName = "SECONDS", DefaultValueFactory = _ => .4f };
        Option<bool> each = new("--each") { Description = "A file for each picture.", Arity = ArgumentArity.Zero };
        Add(words);
        foreach (var option in (Option[])[size, languages, time, each])
            Add(option);
        SetAction(line => Run(() => line.GetRequiredValue(words) is [_, .., var file] all && IsPng(file)
            ? new ShowOptions(
                all[..^1], file, WidthWithin(line.GetRequiredValue(size)),
                [.. line.GetRequiredValue(languages).Split(',').Select(Language)], line.GetValue(time),
                line.GetValue(each))
            : throw new FormatException("Name what to show, then a .png file.")));
    }

    private static bool IsPng(string file) => file.EndsWith(".png", StringComparison.Ordinal);

    private static string Language(string name) => name == "tw" ? "zh-TW"
        : Studio.Languages.Contains(name) ? name
        : throw new FormatException($"There is no language {name}: take zh, en, tw or ko.");

    private static int WidthWithin(string size) =>
        size.Split('x') is [var wide, var high]
            && int.TryParse(wide, out int width) && int.TryParse(high, out int height) && Math.Min(width, height) > 0
            ? Math.Min(width, height * 9 / 16)
            : throw new FormatException($"{size} is no size such as 540x960.");

    private int Run(Func<ShowOptions> read)
    {
        Log.Written += Report;
        try
        {
            Show(read());
            return errors.Count == 0 ? 0 : 1;
        }
        catch (FormatException wrong)
        {
            Console.Error.WriteLine(wrong.Message);
            return 2;
        }
        finally
        {
            Log.Written -= Report;
        }
    }

    private static void Show(ShowOptions options)
    {
        var shots = options.Languages.SelectMany(language => options.Names.Select(name => (name, language))).ToList();
        var pictures = shots.ConvertAll(shot => Take(shot.name, shot.language, options));
        if (options.Each)
        {
            foreach (var ((name, language), picture) in shots.Zip(pictures))
                Save([picture], $"{options.File[..^4]}-{name.Replace('/', '-').Replace(':', '-')}-{language}.png");
        }
        else
        {
            Save(pictures, options.File);
        }

        pictures.ForEach(picture => picture.Dispose());
    }

    private static SKImage Take(string name, string language, ShowOptions options)
    {
        var screen = Studio.Open(language);
        if (!Subjects.Any(subject => subject.TryPut(name, screen)))
            throw new FormatException($"Nothing is called {name}.");
        Studio.Run(options.Seconds);
        if (Studio.Strip is not { } share)
            return Screen.Capture(options.Width);
        using var whole = Screen.Capture(options.Width * StripMagnifier);
        int height = (int)(whole.Height * share);
        return whole.Subset(SKRectI.Create(0, (whole.Height - height) / 2, whole.Width, height));
    }

    private static void Save(List<SKImage> pictures, string file)
    {
        int rows = (pictures.Count + MostColumns - 1) / MostColumns;
        int columns = (pictures.Count + rows - 1) / rows;
        var (width, height) = (pictures[0].Width, pictures[0].Height);
        using var sheet = SKSurface.Create(new SKImageInfo(columns * width, rows * height));
        foreach (var (i, picture) in pictures.Index())
            sheet.Canvas.DrawImage(picture, i % columns * width, i / columns * height, SKSamplingOptions.Default);
        using var image = sheet.Snapshot();
        Screen.Save(image, file);
        Console.WriteLine(file);
    }

    private void Report(LogLevel level, string text, Exception? failure)
    {
        if (level == LogLevel.Error && errors.Add(text))
            Console.Error.WriteLine(failure == null ? text : $"{text}\n{failure.StackTrace}");
    }
}
