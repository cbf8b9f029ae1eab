using Kelvory.Rows;

namespace Kelvory.ContentTool.Check;

/// <summary>Where a rule reports what it finds.</summary>
public sealed class Faults(string rule, List<Fault> found)
{
    /// <param name="file">From the root of the checkout.</param>
    public void Add(string file, int line, string message) => found.Add(new Fault(file, line, message, rule));

    public void Add(SheetRow row, string message) => Add(row.File, row.Line, message);

    /// <summary>Reports the row unless the condition holds.</summary>
    public void Require(bool holds, SheetRow row, string message)
    {
        if (!holds)
            Add(row, message);
    }

    /// <summary>Reports a table as a whole, for instance for a row that it lacks, unless the condition holds.</summary>
    public void Require(bool holds, string table, string message)
    {
        if (!holds)
            Add($"content/tables/{table}.tsv", 1, message);
    }
}
