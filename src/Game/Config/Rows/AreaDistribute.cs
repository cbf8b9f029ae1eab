// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>The distribution by home level.</summary>
public sealed class AreaDistribute : ITableSerializable
{
    public int FactoryLevel;

    /// <summary>Desks.</summary>
    public int GatherStorageCount;

    /// <summary>Not read by the game.</summary>
    public int GatherStorageMax;

    /// <summary>A big number as text.</summary>
    public string Income = "";

    /// <summary>Seconds for each person.</summary>
    public float Speed;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: FactoryLevel = reader.ReadInt32(); break;
                case 0x00020001: GatherStorageCount = reader.ReadInt32(); break;
                case 0x00020002: GatherStorageMax = reader.ReadInt32(); break;
                case 0x00080003: Income = reader.ReadString(); break;
                case 0x00070004: Speed = reader.ReadFloat(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
