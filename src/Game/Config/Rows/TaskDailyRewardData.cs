// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>A box on the bar of a task list.</summary>
public sealed class TaskDailyRewardData : ITableSerializable
{
    public int ID;

    /// <summary>1 day, 2 week, 3 seven-day tasks.</summary>
    public int Type;

    public int Progress;

    /// <summary>A reward text.</summary>
    public string Reward = "";

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: ID = reader.ReadInt32(); break;
                case 0x00020001: Type = reader.ReadInt32(); break;
                case 0x00020002: Progress = reader.ReadInt32(); break;
                case 0x00080003: Reward = reader.ReadString(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
