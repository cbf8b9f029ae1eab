namespace Kelvory.Rows;

/// <summary>One column of a table.</summary>
/// <param name="Number">Its place in the table, from 0.</param>
/// <param name="Type">The type of one value: Int32, Float, Double, Bool, String or the name of an enumeration.</param>
/// <param name="Holds">What the values mean, for the content check: a notation, or the table they point into.</param>
public sealed record Column(int Number, string Name, string Type, bool IsList, string Holds, string Note)
{
    private const uint ListOffset = 100;

    public bool IsEnum => Type is not ("Int32" or "Float" or "Double" or "Bool" or "String");

    /// <summary>What stands before each of its values in the table file.</summary>
    public uint Tag => (TypeCode + (IsList ? ListOffset : 0)) << 16 | (uint)Number;

    private uint TypeCode => Type switch
    {
        "Int32" => 2,
        "Float" => 7,
        "String" => 8,
        "Bool" => 9,
        "Double" => 12,
        _ => 10,
    };
}
