// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>The box for having claimed so many main tasks.</summary>
public sealed class TaskRewardData : ITableSerializable
{
    public int ID;

    public int NeedTaskNumber;

    /// <summary>A reward text with a single entry.</summary>
    public string Reward = "";

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: ID = reader.ReadInt32(); break;
                case 0x00020001: NeedTaskNumber = reader.ReadInt32(); break;
                case 0x00080002: Reward = reader.ReadString(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
