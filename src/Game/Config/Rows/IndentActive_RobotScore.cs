// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>How a band of rivals scores in the order-score event.</summary>
public sealed class IndentActive_RobotScore : ITableSerializable
{
    public int Group;

    /// <summary>A count description, such as 3-8. The chance to score, in per cent.</summary>
    public string P = "";

    /// <summary>A count description, such as 3-8. Per cent of the player's gain.</summary>
    public string L = "";

    /// <summary>A count description, such as 3-8. The fixed part.</summary>
    public string K = "";

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: Group = reader.ReadInt32(); break;
                case 0x00080001: P = reader.ReadString(); break;
                case 0x00080002: L = reader.ReadString(); break;
                case 0x00080003: K = reader.ReadString(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
