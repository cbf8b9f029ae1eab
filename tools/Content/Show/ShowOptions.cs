using System.Globalization;

namespace Kelvory.ContentTool.Show;

/// <summary>What the command line of "show" asks for.</summary>
public sealed class ShowOptions
{
    /// <exception cref="FormatException">The arguments make no sense.</exception>
    public ShowOptions(string[] arguments)
    {
        var rest = new Queue<string>(arguments);
        while (rest.TryDequeue(out string? argument))
        {
            string Next() =>
                rest.TryDequeue(out string? value) ? value : throw new FormatException($"{argument} needs a value.");

            if (argument == "--size")
                Width = WidthWithin(Next());
            else if (argument == "--language")
                Languages = [.. Next().Split(',').Select(Language)];
            else if (argument == "--time")
                Seconds = float.Parse(Next(), CultureInfo.InvariantCulture);
            else if (argument == "--each")
                Each = true;
            else if (argument.StartsWith("--", StringComparison.Ordinal))
                throw new FormatException($"There is no option {argument}.");
            else
                Names.Add(argument);
        }

        if (Names is not [_, .., var file] || !file.EndsWith(".png", StringComparison.Ordinal))
            throw new FormatException("Name what to show, then a .png file.");
        File = file;
        Names.RemoveAt(Names.Count - 1);
    }

    public List<string> Names { get; } = [];

    public string File { get; }

    /// <summary>Of one picture, in pixels. It keeps the screen's proportions.</summary>
    public int Width { get; } = 540;

    public string[] Languages { get; } = ["zh"];

    /// <summary>How long the scene runs before its picture is taken.</summary>
    public float Seconds { get; } = .4f;

    /// <summary>A file for each picture in place of one sheet.</summary>
    public bool Each { get; }

    private static string Language(string name) => name == "tw" ? "zh-TW"
        : Studio.Languages.Contains(name) ? name
        : throw new FormatException($"There is no language {name}: take zh, en, tw or ko.");

    private static int WidthWithin(string size) =>
        size.Split('x') is [var wide, var high]
            && int.TryParse(wide, out int width) && int.TryParse(high, out int height) && Math.Min(width, height) > 0
            ? Math.Min(width, height * 9 / 16)
            : throw new FormatException($"{size} is no size such as 540x960.");
}
