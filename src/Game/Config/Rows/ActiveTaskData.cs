// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>One task of an activity. Not read by the game.</summary>
public sealed class ActiveTaskData : ITableSerializable
{
    public int TaskID;

    public int PreviewTaskID;

    public int TaskType;

    public int TaskParameter;

    public int TaskValue;

    /// <summary>A reward text.</summary>
    public string Reward = "";

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: TaskID = reader.ReadInt32(); break;
                case 0x00020001: PreviewTaskID = reader.ReadInt32(); break;
                case 0x00020002: TaskType = reader.ReadInt32(); break;
                case 0x00020003: TaskParameter = reader.ReadInt32(); break;
                case 0x00020004: TaskValue = reader.ReadInt32(); break;
                case 0x00080005: Reward = reader.ReadString(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
