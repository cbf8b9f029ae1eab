/*
 * Writes all source tables to their binary form, reads them back with the game's own classes and
 * compares each cell with the text it came from. The schema drives the comparison and reflection
 * fetches the fields, so a new column is covered without a change here.
 */
using System.Collections;
using System.ComponentModel;
using Kelvory.Art;
using Kelvory.ContentTool.Tables;
using Kelvory.Game.Config;

namespace Kelvory.ContentTool.Tests.Tables;

public sealed class TableWriterTests
{
    [Fact]
    public void Every_cell_of_all_seventy_tables_comes_back_as_it_was_written()
    {
        var sources = new SourceTables(Checkout.Root);
        var table = new Table();

        table.Deserialize(new TableReader(TableWriter.Write(sources)));
        table.IndexData();

        Assert.Equal(70, sources.Schema.Tables.Count);
        foreach (var schema in sources.Schema.Tables.Values)
        {
            var rows = (IList)FieldOf(table, schema.Name);
            // The counts are compared first because Zip stops at the shorter side and would hide
            // missing rows. The same holds for the lengths of lists below.
            Assert.Equal(sources[schema.Name].Count(), rows.Count);
            foreach (var (written, read) in sources[schema.Name].Zip(rows.Cast<object>()))
            {
                foreach (var column in schema.Columns)
                {
                    object field = FieldOf(read, column.Name);
                    // A single value is treated as a list of one, so that one comparison serves
                    // both kinds of column.
                    object[] values = column.IsList ? [.. ((IList)field).Cast<object>()] : [field];
                    string[] texts = column.IsList ? written.List(column.Name) : [written[column.Name]];
                    Assert.True(texts.Length == values.Length && texts.Zip(values, Means).All(same => same),
                        $"{written.File}({written.Line}): {column.Name} came back as {string.Join(';', values)}");
                }

                // A table with a key also has a dictionary, named after the table, "By" and the
                // key. It must hold the very object from the list, not an equal copy. If two rows
                // shared a key, this would fail for one of them.
                if (schema.Key is { Name: var key })
                    Assert.Same(read, ((IDictionary)FieldOf(table, $"{schema.Name}By{key}"))[FieldOf(read, key)]);
            }
        }
    }

    /// <summary>
    /// GetField finds only public fields, so a field turned into a property would end in a null
    /// reference here.
    /// </summary>
    private static object FieldOf(object owner, string name) => owner.GetType().GetField(name)!.GetValue(owner)!;

    /// <summary>Reads the cell independently, so that a fault in the writer's parsing shows.</summary>
    private static bool Means(string text, object value) => value.Equals(value switch
    {
        string => text,
        bool => text == "1",
        _ => TypeDescriptor.GetConverter(value).ConvertFromInvariantString(text == "" ? "0" : text),
    });
}
