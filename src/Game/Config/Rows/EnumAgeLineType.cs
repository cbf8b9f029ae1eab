// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>The line of history that an era belongs to.</summary>
public enum EnumAgeLineType
{
    Empty = 0,
    TimeLine1 = 1,
    TimeLine2 = 2,
}
