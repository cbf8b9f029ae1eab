using Kelvory.Engine.Content;
using Kelvory.Rows;

namespace Kelvory.ContentTool.Tables;

/// <summary>
/// The design data as it is written. A table is the file content/tables/NAME.tsv, or several files NAME.PART.tsv; the
/// files of content/texts together are the table LanguageData.
/// </summary>
public sealed class SourceTables
{
    public const string Texts = "LanguageData";

    /// <summary>The columns of the texts.</summary>
    public static readonly string[] Languages = ["Chinese", "English", "ChineseTraditional", "Korean"];

    private readonly ILookup<string, SheetRow> rows;
    private readonly Dictionary<(string Table, string Column), ILookup<string, SheetRow>> indexes = [];

    public SourceTables(string root)
    {
        Schema = Schema.Read(root);
        Sheets =
        [
            .. Read(root, "content/tables").Select(sheet => (Path.GetFileName(sheet.File).Split('.')[0], sheet)),
            .. Read(root, "content/texts").Select(sheet => (Texts, sheet)),
        ];
        rows = Sheets.SelectMany(part => part.Sheet.Rows, (part, row) => (part.Table, row))
            .ToLookup(entry => entry.Table, entry => entry.row);
    }

    public Schema Schema { get; }

    /// <summary>Every file, with the table that it belongs to.</summary>
    public IReadOnlyList<(string Table, Sheet Sheet)> Sheets { get; }

    /// <summary>The rows of a table, in the order in which the game lists them.</summary>
    public IEnumerable<SheetRow> this[string table] =>
        Schema.Tables.ContainsKey(table) ? rows[table] : throw new ArgumentException($"There is no table {table}");

    /// <summary>The row with a key; null if there is none.</summary>
    public SheetRow? Find(string table, object key) =>
        Where(table, Schema.Tables[table].Key!.Name, key).LastOrDefault();

    /// <summary>The rows that hold a value in a column.</summary>
    public IEnumerable<SheetRow> Where(string table, string column, object value)
    {
        if (!indexes.TryGetValue((table, column), out var index))
        {
            string empty = Schema.Tables[table].Find(column)!.Type == "String" ? "" : "0";
            index = indexes[(table, column)] = this[table].ToLookup(row => row[column] == "" ? empty : row[column]);
        }

        return index[$"{value}"];
    }

    /// <summary>Every value in the columns whose "holds" entry in the schema is one of these.</summary>
    public IEnumerable<(SheetRow Row, Column Column, string Value)> Holding(params string[] holds) =>
        from table in Schema.Tables.Values
        from column in table.Columns
        where holds.Contains(column.Holds)
        from row in this[table.Name]
        from value in row.Values(column)
        select (row, column, value);

    /// <summary>The value of a parameter as a number; 0 if there is none.</summary>
    public double Parameter(string key) => Find("ParameterData", key)?.Number("ParameterValue") ?? 0;

    /// <summary>True when a language key, or each of several joined with &amp;, has a text.</summary>
    public bool HasText(string key) => key.Split('&').All(part => part == "" || Find(Texts, part) != null);

    private static IEnumerable<Sheet> Read(string root, string folder) =>
        Files.Below(Path.Combine(root, folder), "*.tsv").Select(file => Sheet.Read(root, $"{folder}/{file}"));
}
