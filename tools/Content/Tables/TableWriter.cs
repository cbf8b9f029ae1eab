/*
 * Serialises the design tables into one binary block: the file mark and version, then for each
 * table of the schema a tag, its name, its row count and its rows. Strings and rows carry their
 * length in front. Each row is therefore first written to a buffer of its own by Bytes, and
 * WriteSized then puts the finished length before it.
 */
using System.Text;
using Kelvory.Game.Config;
using Kelvory.Rows;

namespace Kelvory.ContentTool.Tables;

/// <summary>Writes the table file that <see cref="TableReader"/> reads. The sheets must fit the schema.</summary>
public static class TableWriter
{
    public static byte[] Write(SourceTables tables) => Bytes(file =>
    {
        WriteValue(file, TableReader.FileMark);
        file.Write(TableReader.FileVersion);
        foreach (var table in tables.Schema.Tables.Values)
        {
            file.Write(TableReader.TableTag);
            WriteValue(file, table.Name);
            file.Write(tables[table.Name].Count());
            foreach (var row in tables[table.Name])
                WriteSized(file, Bytes(fields => WriteRow(fields, row, table, tables.Schema)));
        }
    });

    private static void WriteRow(BinaryWriter writer, SheetRow row, TableSchema table, Schema schema)
    {
        foreach (var column in table.Columns)
        {
            // Text that does not fit its column parses to null, and null ends in an exception in
            // WriteValue.
            foreach (object value in row.Values(column).Select(text => Cells.Parse(text, column, schema)!))
            {
                // A zero in a single-valued column is left out, but in a list it stays, since
                // dropping it would turn 5, 0, 3 into two values.
                if (!column.IsList && value is 0 or 0f or 0d or false)
                    continue;
                writer.Write(column.Tag);
                WriteValue(writer, value);
            }
        }
    }

    private static void WriteValue(BinaryWriter writer, object value)
    {
        // The runtime type picks the width: four bytes for int and float, eight for double, one
        // for bool. Enumeration members arrive here as int.
        switch (value)
        {
            case int whole: writer.Write(whole); break;
            case float single: writer.Write(single); break;
            case double number: writer.Write(number); break;
            case bool flag: writer.Write(flag); break;
            default: WriteSized(writer, Encoding.UTF8.GetBytes((string)value)); break;
        }
    }

    private static void WriteSized(BinaryWriter writer, byte[] bytes)
    {
        writer.Write(bytes.Length);
        writer.Write(bytes);
    }

    private static byte[] Bytes(Action<BinaryWriter> write)
    {
        var stream = new MemoryStream();
        using (var writer = new BinaryWriter(stream))
            write(writer);
        // ToArray still works after the writer has closed the stream, and by then everything is
        // flushed.
        return stream.ToArray();
    }
}
