// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>An era; those of the second line of history count from 11.</summary>
public enum EnumAgeType
{
    Empty = 0,
    Age1 = 1,
    Age2 = 2,
    Age3 = 3,
    Age4 = 4,
    Age11 = 11,
    Age12 = 12,
    Age13 = 13,
    Age14 = 14,
}
