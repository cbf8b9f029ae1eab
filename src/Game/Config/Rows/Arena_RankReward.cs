// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>What a band of arena ranks pays.</summary>
public sealed class Arena_RankReward : ITableSerializable
{
    /// <summary>The first rank of the band.</summary>
    public int Sort;

    /// <summary>Points into EvolutionData. The era.</summary>
    public int Group;

    /// <summary>A reward text.</summary>
    public string DailyRewards = "";

    /// <summary>A reward text.</summary>
    public string FinalRewards = "";

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: Sort = reader.ReadInt32(); break;
                case 0x00020001: Group = reader.ReadInt32(); break;
                case 0x00080002: DailyRewards = reader.ReadString(); break;
                case 0x00080003: FinalRewards = reader.ReadString(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
