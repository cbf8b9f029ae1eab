namespace Kelvory.Rows;

/// <summary>
/// A tab-separated source file. Empty lines and lines that begin with # are skipped; the first other line names the
/// columns.
/// </summary>
public sealed class Sheet
{
    private Sheet(string file) => File = file;

    /// <summary>Its path below the root of the checkout.</summary>
    public string File { get; }

    public string[] Columns { get; private set; } = [];

    /// <summary>The line that names the columns, from 1.</summary>
    public int HeaderLine { get; private set; }

    public List<SheetRow> Rows { get; } = [];

    public static Sheet Read(string root, string file)
    {
        var sheet = new Sheet(file);
        foreach (var (index, text) in System.IO.File.ReadLines(Path.Combine(root, file)).Index())
        {
            if (text.Length == 0 || text[0] == '#')
                continue;
            if (sheet.HeaderLine == 0)
                (sheet.Columns, sheet.HeaderLine) = (text.Split('\t'), index + 1);
            else
                sheet.Rows.Add(new SheetRow(sheet, index + 1, text.Split('\t')));
        }

        return sheet;
    }
}
