using System.Globalization;

namespace Kelvory.Rows;

/// <summary>One line of a sheet. It knows where it stands, so that a fault in it can be pointed at.</summary>
public sealed class SheetRow(Sheet sheet, int line, string[] cells)
{
    public string File => sheet.File;

    public int Line => line;

    /// <summary>True when the line has more cells than the sheet has columns.</summary>
    public bool IsTooLong => cells.Length > sheet.Columns.Length;

    /// <summary>The cell's text; empty when the sheet or this line leaves the column out.</summary>
    public string this[string column] => cells.ElementAtOrDefault(Array.IndexOf(sheet.Columns, column)) ?? "";

    /// <summary>The cell as a whole number; 0 when it holds none.</summary>
    public int Int(string column) => int.TryParse(this[column], CultureInfo.InvariantCulture, out int n) ? n : 0;

    /// <summary>The cell as a number; 0 when it holds none.</summary>
    public double Number(string column) =>
        double.TryParse(this[column], NumberStyles.Float, CultureInfo.InvariantCulture, out double n) ? n : 0;

    /// <summary>The elements of a list; none for an empty cell.</summary>
    public string[] List(string column, char separator = ';') =>
        this[column].Length == 0 ? [] : this[column].Split(separator);

    /// <summary>The elements of a list column, or the one value of another; none for an empty cell.</summary>
    public string[] Values(Column column) =>
        column.IsList || this[column.Name].Length == 0 ? List(column.Name) : [this[column.Name]];
}
