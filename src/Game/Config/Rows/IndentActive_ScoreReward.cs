// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>What reaching a score pays in the order-score event.</summary>
public sealed class IndentActive_ScoreReward : ITableSerializable
{
    public int Index;

    public int NeedScore;

    /// <summary>A reward text.</summary>
    public string Rewards = "";

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: Index = reader.ReadInt32(); break;
                case 0x00020001: NeedScore = reader.ReadInt32(); break;
                case 0x00080002: Rewards = reader.ReadString(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
