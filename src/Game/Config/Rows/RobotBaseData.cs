// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>Name and face of a rival in the arena and in the order-score event.</summary>
public sealed class RobotBaseData : ITableSerializable
{
    public int ID;

    /// <summary>A language key.</summary>
    public string NameKey = "";

    /// <summary>A sprite's name.</summary>
    public string IconName = "";

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: ID = reader.ReadInt32(); break;
                case 0x00080001: NameKey = reader.ReadString(); break;
                case 0x00080002: IconName = reader.ReadString(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
