// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>Castle life and idle limits at a home level. The game keeps no table of these.</summary>
public sealed class HomeLevelData : ITableSerializable
{
    public int FactoryLevel;

    public int OurCastleHP;

    public int BattlePlacementTimeLimit;

    public int OperationPlacementTimeLimit;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: FactoryLevel = reader.ReadInt32(); break;
                case 0x00020001: OurCastleHP = reader.ReadInt32(); break;
                case 0x00020002: BattlePlacementTimeLimit = reader.ReadInt32(); break;
                case 0x00020003: OperationPlacementTimeLimit = reader.ReadInt32(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
