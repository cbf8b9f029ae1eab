/*
 * Builds C# source as text from a Schema and returns it keyed by path, leaving the disk to the
 * caller. Generate calls one template per kind of output, and the templates fill their holes
 * through small helpers that turn a Column into a declaration, a read statement or a doc comment.
 * No state is kept between calls, so the schema and its order alone decide the output.
 */
using System.Security;

namespace Kelvory.Rows;

/// <summary>
/// Turns the schema into C#: a class for each table's rows, the enumerations, and the lists of Table.
/// </summary>
public static class RowGenerator
{
    /// <summary>
    /// Program deletes the .cs files directly in this folder before each write, so handwritten code
    /// placed here is lost.
    /// </summary>
    public const string RowFolder = "src/Game/Config/Rows";

    private const string Head = "// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.";
    private const int Width = 120;

    /// <summary>The code of every generated file, by its path below the root of the checkout.</summary>
    public static Dictionary<string, string> Generate(Schema schema)
    {
        var files = new Dictionary<string, string> { ["src/Game/Config/Table.Lists.cs"] = Lists(schema) };
        // Loose rows get a class as tables do, but Lists passes them over, so Table has no field
        // for them.
        foreach (var table in schema.Tables.Values.Concat(schema.LooseRows.Values))
            files[$"{RowFolder}/{table.Name}.cs"] = Row(table);
        foreach (var enumeration in schema.Enums.Values)
            files[$"{RowFolder}/{enumeration.Name}.cs"] = Enumeration(enumeration);
        return files;
    }

    /// <summary>
    /// Holes that yield several lines start at the margin, so the helpers supply the indentation
    /// themselves. The case labels come from Column.Tag: an Int32 list at place 3 gives (2 + 100)
    /// &lt;&lt; 16 | 3, written 0x00660003. Moving a column changes its tag, so table files must
    /// match the schema's column order.
    /// </summary>
    private static string Row(TableSchema table) => $$"""
        {{Head}}
        namespace Kelvory.Game.Config.Rows;

        {{Summary(table.Summary, "")}}
        public sealed class {{table.Name}} : ITableSerializable
        {
        {{string.Join("\n\n", table.Columns.Select(Field))}}

            public void Deserialize(TableReader reader)
            {
                while (reader.ReadTag(out uint tag))
                {
                    switch (tag)
                    {
        {{Lines(table.Columns, column => $"                case 0x{column.Tag:X8}: {Read(column)}; break;")}}
                        default: reader.SkipFiled(tag); break;
                    }
                }
            }
        }

        """;

    private static string Enumeration(EnumSchema enumeration) => $$"""
        {{Head}}
        namespace Kelvory.Game.Config.Rows;

        {{Summary(enumeration.Summary, "")}}
        public enum {{enumeration.Name}}
        {
        {{Lines(enumeration.Members, member => $"    {member.Key} = {member.Value},")}}
        }

        """;

    private static string Lists(Schema schema)
    {
        var tables = schema.Tables.Values;
        var indexed = tables.Where(table => table.Key != null).ToList();
        return $$"""
            {{Head}}
            using Kelvory.Game.Config.Rows;

            namespace Kelvory.Game.Config;

            public sealed partial class Table
            {
            {{Lines(tables, table => $"    public readonly List<{table.Name}> {table.Name} = [];")}}

            {{Lines(indexed, IndexField)}}

                private ITableRows[] AllRows() =>
                [
            {{Lines(tables, RowsEntry)}}
                ];
            }

            """;
    }

    /// <summary>
    /// Needs a table with a key; Hero keyed by Id gives HeroById. Field and AllRows entry both use
    /// it, so they agree.
    /// </summary>
    private static string IndexName(TableSchema table) => $"{table.Name}By{table.Key!.Name}";

    private static string IndexField(TableSchema table) =>
        $"    public readonly Dictionary<{TypeOf(table.Key!)}, {table.Name}> {IndexName(table)} = [];";

    private static string RowsEntry(TableSchema table) => table.Key == null
        ? $"        Listed({table.Name}),"
        : $"        Indexed({table.Name}, {IndexName(table)}, row => row.{table.Key.Name}),";

    /// <summary>
    /// Lists and strings start out empty, so a row whose data lacks the column holds no null there.
    /// </summary>
    private static string Field(Column column)
    {
        string field = column.IsList ? $"    public List<{TypeOf(column)}> {column.Name} = [];"
            : column.Type == "String" ? $"    public string {column.Name} = \"\";"
            : $"    public {TypeOf(column)} {column.Name};";
        string summary = $"{Meaning(column)} {column.Note}".Trim();
        return summary.Length == 0 ? field : $"{Summary(summary, "    ")}\n{field}";
    }

    /// <summary>
    /// Text matching no other arm is taken for a table's name, so a new notation needs its own arm
    /// here.
    /// </summary>
    private static string Meaning(Column column) => column.Holds switch
    {
        "" or "key" => "",
        "text" => "A language key.",
        "texts" => "Language keys joined by |.",
        "sprite" => "A sprite's name.",
        "reward" => "A reward text.",
        "one reward" => "A reward text with a single entry.",
        "chance reward" => "A reward text whose entries may name their chance.",
        "count" => "A count description, such as 3-8.",
        "number" => "A big number as text.",
        "numbers" => "Numbers joined by |.",
        "formation" => "Up to five places joined by |, each a monster or hero,soldier,count.",
        var table => $"Points into {table}.",
    };

    /// <summary>
    /// A plain type's name is also the end of the reader method's name: Float calls ReadFloat. A
    /// list adds one element per tag read.
    /// </summary>
    private static string Read(Column column)
    {
        string value = column.IsEnum ? $"reader.ReadEnum<{column.Type}>()" : $"reader.Read{column.Type}()";
        return column.IsList ? $"{column.Name}.Add({value})" : $"{column.Name} = {value}";
    }

    /// <summary>
    /// Lowercasing turns Float into float, but Int32 would become int32, which is no C# keyword.
    /// </summary>
    private static string TypeOf(Column column) =>
        column.IsEnum ? column.Type : column.Type == "Int32" ? "int" : column.Type.ToLowerInvariant();

    private static string Summary(string text, string indent)
    {
        // Escape also encodes quotes, which XML text allows as they are, so they are put back for
        // readability.
        text = SecurityElement.Escape(text).Replace("&apos;", "'").Replace("&quot;", "\"");
        string line = $"{indent}/// <summary>{text}</summary>";
        return line.Length <= Width ? line : $"{indent}/// <summary>\n{indent}/// {text}\n{indent}/// </summary>";
    }

    private static string Lines<T>(IEnumerable<T> items, Func<T, string> line) => string.Join('\n', items.Select(line));
}
