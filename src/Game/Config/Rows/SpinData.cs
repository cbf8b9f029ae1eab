// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>The lucky wheel from a home level on.</summary>
public sealed class SpinData : ITableSerializable
{
    public int NeedFactoryLevel;

    /// <summary>A reward text.</summary>
    public List<string> Reward = [];

    /// <summary>One for each reward; the smallest marks the guaranteed prize.</summary>
    public List<int> Weight = [];

    /// <summary>Not read by the game.</summary>
    public string StageRewards = "";

    public int DailyMaxCount;

    /// <summary>Not read by the game.</summary>
    public int CD;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: NeedFactoryLevel = reader.ReadInt32(); break;
                case 0x006C0001: Reward.Add(reader.ReadString()); break;
                case 0x00660002: Weight.Add(reader.ReadInt32()); break;
                case 0x00080003: StageRewards = reader.ReadString(); break;
                case 0x00020004: DailyMaxCount = reader.ReadInt32(); break;
                case 0x00020005: CD = reader.ReadInt32(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
