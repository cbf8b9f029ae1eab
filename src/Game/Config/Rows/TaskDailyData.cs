// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>One daily task.</summary>
public sealed class TaskDailyData : ITableSerializable
{
    public int TaskID;

    /// <summary>Points into TaskTemplateData.</summary>
    public int TargetType;

    public int TargetParameter;

    public int TargetValue;

    /// <summary>Points for the day's bar, which is full at 100.</summary>
    public int addProgress;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: TaskID = reader.ReadInt32(); break;
                case 0x00020001: TargetType = reader.ReadInt32(); break;
                case 0x00020002: TargetParameter = reader.ReadInt32(); break;
                case 0x00020003: TargetValue = reader.ReadInt32(); break;
                case 0x00020004: addProgress = reader.ReadInt32(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
