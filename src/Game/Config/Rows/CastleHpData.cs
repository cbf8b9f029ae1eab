// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>A castle's life at a home level. The game keeps no table of these.</summary>
public sealed class CastleHpData : ITableSerializable
{
    public int FactoryLevel;

    public int CastleBaseHP;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: FactoryLevel = reader.ReadInt32(); break;
                case 0x00020001: CastleBaseHP = reader.ReadInt32(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
