// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>A piece of furniture in a dormitory.</summary>
public enum EnumFurnitureType
{
    Empty = 0,
    Furniture1 = 1,
    Furniture2 = 2,
    Furniture3 = 3,
    Furniture4 = 4,
    Furniture5 = 5,
    Furniture6 = 6,
    Furniture7 = 7,
    Furniture8 = 8,
}
