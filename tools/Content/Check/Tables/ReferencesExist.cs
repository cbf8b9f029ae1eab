/*
 * Collects the kinds of column that point into tables, then looks up each value held by such a
 * column.
 */
namespace Kelvory.ContentTool.Check.Tables;

/// <summary>A column that points into a table names a row of it; 0 points nowhere.</summary>
public sealed class ReferencesExist : IRule
{
    public void Check(ContentSources content, Faults faults)
    {
        var tables = content.Tables;
        // A capital first letter marks a table, unlike kinds such as "number".
        var targets = tables.Schema.Tables.Values.SelectMany(table => table.Columns, (_, column) => column.Holds)
            .Where(holds => holds is [>= 'A' and <= 'Z', ..]);
        foreach (var (row, column, value) in tables.Holding([.. targets]))
        {
            // A bare table name is searched by key; Table.Column is searched in that column.
            bool exists = column.Holds.Split('.') is [var table, var other]
                ? tables.Where(table, other, value).Any()
                : tables.Find(column.Holds, value) != null;
            faults.Require(exists || value == "0", row, $"{column.Name}: {column.Holds} has no {value}");
        }
    }
}
