using System.Globalization;
using Kelvory.Rows;

namespace Kelvory.ContentTool.Tables;

/// <summary>Turns what is written in a cell into a value of its column's type.</summary>
public static class Cells
{
    /// <summary>
    /// An int (also for an enumeration), float, double, bool or string; null if the text is not such a value.
    /// </summary>
    public static object? Parse(string text, Column column, Schema schema) => column.Type switch
    {
        "String" => text,
        "Bool" => text is "0" or "1" ? text == "1" : null,
        "Int32" => int.TryParse(text, CultureInfo.InvariantCulture, out int whole) ? whole : null,
        "Float" => Finite<float>(text),
        "Double" => Finite<double>(text),
        _ => Member(text, schema.Enums[column.Type]),
    };

    private static T? Finite<T>(string text)
        where T : struct, System.Numerics.INumber<T> =>
        T.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var n) && T.IsFinite(n) ? n : null;

    private static int? Member(string text, EnumSchema enumeration) =>
        enumeration.Members.TryGetValue(text, out int value)
        || (int.TryParse(text, CultureInfo.InvariantCulture, out value) && enumeration.Members.ContainsValue(value))
            ? value
            : null;
}
