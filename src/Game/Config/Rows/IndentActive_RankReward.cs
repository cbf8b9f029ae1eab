// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>What a band of ranks pays at the end of the order-score event.</summary>
public sealed class IndentActive_RankReward : ITableSerializable
{
    /// <summary>The first rank of the band.</summary>
    public int Sort;

    /// <summary>A reward text.</summary>
    public string Rewards = "";

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: Sort = reader.ReadInt32(); break;
                case 0x00080001: Rewards = reader.ReadString(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
