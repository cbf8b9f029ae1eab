using System.Globalization;

namespace Kelvory.Rows;

/// <summary>
/// What tables there are and what columns they have: the source of the row classes and the table file.
/// </summary>
public sealed class Schema
{
    public const string File = "content/schema.tsv";

    public OrderedDictionary<string, TableSchema> Tables { get; } = [];

    /// <summary>Kinds of rows that the file can carry, but for which the game keeps no table.</summary>
    public OrderedDictionary<string, TableSchema> LooseRows { get; } = [];

    public OrderedDictionary<string, EnumSchema> Enums { get; } = [];

    /// <summary>Reads the schema of the checkout at <paramref name="root"/>.</summary>
    public static Schema Read(string root)
    {
        var schema = new Schema();
        foreach (var row in Sheet.Read(root, File).Rows)
            schema.Add(row);
        return schema;
    }

    private void Add(SheetRow row)
    {
        string owner = row["table"], name = row["column"], type = row["type"], note = row["note"];
        if (type == "table")
            Tables.Add(owner, new TableSchema(owner, note, []));
        else if (type == "row")
            LooseRows.Add(owner, new TableSchema(owner, note, []));
        else if (type == "enum")
            Enums.Add(owner, new EnumSchema(owner, note, []));
        else if (Enums.TryGetValue(owner, out var enumeration))
            enumeration.Members.Add(name, int.Parse(type, CultureInfo.InvariantCulture));
        else if (Tables.TryGetValue(owner, out var table) || LooseRows.TryGetValue(owner, out table))
            table.Columns.Add(
                new Column(table.Columns.Count, name, type.TrimEnd('[', ']'), type.EndsWith(']'), row["holds"], note));
        else
            throw new InvalidDataException($"{row.File}({row.Line}): no line before this one introduces {owner}");
    }
}
