// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>The recruitment office by home level.</summary>
public sealed class AreaRecruit : ITableSerializable
{
    public int FactoryLevel;

    /// <summary>Not read by the game.</summary>
    public int GatherStorageCount;

    /// <summary>Not read by the game.</summary>
    public int GatherStorageMax;

    /// <summary>Not read by the game.</summary>
    public string Income = "";

    /// <summary>Seconds at a desk.</summary>
    public float Speed;

    /// <summary>Seconds in which SpawnCount people arrive.</summary>
    public float SpawnSpeed;

    public int SpawnCount;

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
                case 0x00070005: SpawnSpeed = reader.ReadFloat(); break;
                case 0x00020006: SpawnCount = reader.ReadInt32(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
