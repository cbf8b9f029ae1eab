/*
 * Checks the sheets in two passes. The first goes sheet by sheet and leaves columns and cells to
 * CheckSheet, if the schema knows the table. The second goes through the schema's tables, to find
 * those without a sheet and keys that occur more than once.
 */
using Kelvory.ContentTool.Tables;
using Kelvory.Rows;

namespace Kelvory.ContentTool.Check.Tables;

/// <summary>What is needed to write the table file: known tables and columns, typed values, unique keys.</summary>
public sealed class SheetsFitTheSchema : IRule
{
    public void Check(ContentSources content, Faults faults)
    {
        var tables = content.Tables;
        foreach (var (name, sheet) in tables.Sheets)
        {
            if (tables.Schema.Tables.TryGetValue(name, out var table))
                CheckSheet(sheet, table, tables.Schema, faults);
            else
                faults.Add(sheet.File, 1, $"the schema has no table {name}");
        }

        foreach (var table in tables.Schema.Tables.Values)
        {
            faults.Require(tables.Sheets.Any(part => part.Table == table.Name), table.Name, "the file is missing");
            if (table.Key is not { Name: var key })
                continue;
            // Grouped over the table's rows, not sheet by sheet, so the message names the file as
            // well as the line of the first row. Of three rows with one key, the second and third
            // are reported.
            foreach (var rows in tables[table.Name].GroupBy(row => row[key]))
            {
                foreach (var row in rows.Skip(1))
                    faults.Add(row, $"{key} {rows.Key} already stands in {rows.First().File}({rows.First().Line})");
            }
        }
    }

    private static void CheckSheet(Sheet sheet, TableSchema table, Schema schema, Faults faults)
    {
        foreach (string column in sheet.Columns.Where(column => table.Find(column) == null))
            faults.Add(sheet.File, sheet.HeaderLine, $"{table.Name} has no column {column}");
        // Counted by name, so a column that stands three times still gives one fault.
        foreach (var twice in sheet.Columns.CountBy(column => column).Where(column => column.Value > 1))
            faults.Add(sheet.File, sheet.HeaderLine, $"the column {twice.Key} stands twice");
        foreach (var row in sheet.Rows)
        {
            faults.Require(!row.IsTooLong, row, "more cells than columns");
            // Goes by the schema's columns, so cells under an unknown heading are not parsed; the
            // header fault covers them.
            foreach (var column in table.Columns)
            {
                foreach (string text in row.Values(column).Where(text => Cells.Parse(text, column, schema) == null))
                    faults.Add(row, $"{column.Name}: \"{text}\" is no {column.Type}");
            }
        }
    }
}
