// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>The soldier line that a hero leads.</summary>
public enum SoldierType
{
    All = 0,
    Warrior = 1,
    Archer = 2,
    Knight = 3,
}
