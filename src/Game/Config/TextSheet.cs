using System.Globalization;

namespace Kelvory.Game.Config;

/// <summary>Reads the sheets that ship as text: tabs between cells, a header row, comment lines after "#".</summary>
public static class TextSheet
{
    public static string Load(string address) =>
        Assets.ReadText(address) ?? throw new FileNotFoundException("A sheet is missing from the content.", address);

    /// <summary>Each row's cells by the name of their column. Empty cells are left out.</summary>
    public static IEnumerable<Dictionary<string, string>> Rows(string sheet)
    {
        string[][] lines =
        [
            .. sheet.Split('\n').Where(line => line.Trim().Length > 0 && !line.StartsWith('#'))
                .Select(line => line.TrimEnd('\r').Split('\t')),
        ];
        return lines.Skip(1).Select(cells => lines[0].Zip(cells).Where(cell => cell.Second.Length > 0).ToDictionary());
    }

    /// <summary>Converts a cell: a flag is 0 or 1, a vector "x;y", an enumeration a name or a number.</summary>
    public static object ValueOf(string cell, Type type) =>
        type == typeof(bool) ? cell != "0"
        : type == typeof(Vector2) ? new Vector2([.. cell.Split(';').Select(one => (float)ValueOf(one, typeof(float)))])
        : type.IsEnum ? Enum.Parse(type, cell)
        : Convert.ChangeType(cell, type, CultureInfo.InvariantCulture);
}
