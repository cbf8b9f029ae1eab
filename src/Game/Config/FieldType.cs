namespace Kelvory.Game.Config;

/// <summary>The type of a value in the table file: the upper half of its tag. A list adds 100.</summary>
public enum FieldType
{
    None,
    Int16,
    Int32,
    Int64,
    UInt16,
    UInt32,
    UInt64,
    Float,
    String,
    Bool,
    Enum,
    Struct,
    Double,
}
