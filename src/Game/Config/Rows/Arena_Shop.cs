// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>One good of the arena's shop.</summary>
public sealed class Arena_Shop : ITableSerializable
{
    public int ID;

    /// <summary>The shelf, 1 to 9.</summary>
    public int Index;

    /// <summary>Not read by the game.</summary>
    public int Weight;

    /// <summary>A reward text.</summary>
    public string Reward = "";

    /// <summary>Arena coins.</summary>
    public int Cost;

    public int LimitCount;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: ID = reader.ReadInt32(); break;
                case 0x00020001: Index = reader.ReadInt32(); break;
                case 0x00020002: Weight = reader.ReadInt32(); break;
                case 0x00080003: Reward = reader.ReadString(); break;
                case 0x00020004: Cost = reader.ReadInt32(); break;
                case 0x00020005: LimitCount = reader.ReadInt32(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
