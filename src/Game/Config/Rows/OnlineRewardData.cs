// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>The day's rewards for time in the game, in order.</summary>
public sealed class OnlineRewardData : ITableSerializable
{
    public int Index;

    /// <summary>A reward text with a single entry.</summary>
    public string Reward = "";

    /// <summary>Seconds of play since the last claim.</summary>
    public int NeedTime;

    /// <summary>The factor after an advert.</summary>
    public int AdMulti;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: Index = reader.ReadInt32(); break;
                case 0x00080001: Reward = reader.ReadString(); break;
                case 0x00020002: NeedTime = reader.ReadInt32(); break;
                case 0x00020003: AdMulti = reader.ReadInt32(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
