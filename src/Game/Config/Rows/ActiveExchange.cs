// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>One offer of an activity's exchange.</summary>
public sealed class ActiveExchange : ITableSerializable
{
    public int ID;

    /// <summary>A reward text with a single entry.</summary>
    public string Cost = "";

    /// <summary>A reward text.</summary>
    public string Reward = "";

    /// <summary>For all time.</summary>
    public int LimitCount;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: ID = reader.ReadInt32(); break;
                case 0x00080001: Cost = reader.ReadString(); break;
                case 0x00080002: Reward = reader.ReadString(); break;
                case 0x00020003: LimitCount = reader.ReadInt32(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
