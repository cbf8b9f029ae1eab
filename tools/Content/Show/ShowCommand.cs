using Kelvory.Engine;
using Kelvory.Engine.Drawing;
using SkiaSharp;

namespace Kelvory.ContentTool.Show;

/// <summary>Draws things by name through the game's own code, so that they can be looked at without a screen.</summary>
public sealed class ShowCommand : ICommand
{
    private const int MostColumns = 5;
    private const int StripMagnifier = 4;

    private static readonly ISubject[] Subjects =
        [new TemplateSubject(), new MapSubject(), new FigureSubject(), new EmitterSubject()];

    private readonly HashSet<string> errors = [];

    public string Name => "show";

    public string Help => "NAME... FILE.png [--size WxH] [--language zh,en,tw,ko] [--time SECONDS] [--each]  "
        + "draws templates, maps, figures and effects";

    public int Run(string[] arguments)
    {
        Log.Written += Report;
        try
        {
            Show(new ShowOptions(arguments));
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
