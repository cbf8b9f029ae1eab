using Kelvory.ContentTool.Tables;
using Kelvory.Rows;

namespace Kelvory.ContentTool.Check;

/// <summary>Checks on a sequence of rows that many rules share.</summary>
public static class Requirements
{
    /// <summary>The column counts up by one from row to row; only the first row that does not is reported.</summary>
    public static void RequireCounting(this Faults faults, IEnumerable<SheetRow> rows, string column, int from = 1)
    {
        if (rows.Index().FirstOrDefault(row => row.Item.Int(column) != from + row.Index) is (var place, { } row))
            faults.Add(row, $"{column} {from + place} should stand here, not {row.Int(column)}");
    }

    public static void RequireRising(this Faults faults, IEnumerable<SheetRow> rows, string column)
    {
        foreach (var (before, row) in rows.Zip(rows.Skip(1)))
            faults.Require(row.Number(column) > before.Number(column), row, $"{column} does not rise");
    }

    public static void RequireNotFalling(this Faults faults, IEnumerable<SheetRow> rows, string column)
    {
        foreach (var (before, row) in rows.Zip(rows.Skip(1)))
            faults.Require(row.Number(column) >= before.Number(column), row, $"{column} falls");
    }

    public static void RequirePositive(this Faults faults, IEnumerable<SheetRow> rows, params string[] columns)
    {
        foreach (var row in rows)
        {
            foreach (string column in columns)
                faults.Require(row.Number(column) > 0, row, $"{column} must be above 0");
        }
    }

    public static void RequireKeys<T>(this Faults faults, SourceTables tables, string table, IEnumerable<T> keys)
        where T : notnull
    {
        var missing = keys.Where(key => tables.Find(table, key) == null).ToList();
        faults.Require(missing.Count == 0, table, $"the game needs rows for {string.Join(", ", missing)}");
    }

    /// <summary>The numbers from the first to the last, both included.</summary>
    public static IEnumerable<int> To(this int first, int last) => Enumerable.Range(first, last - first + 1);
}
