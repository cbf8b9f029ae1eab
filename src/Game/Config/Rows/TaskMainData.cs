// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>One main task, in the order of play.</summary>
public sealed class TaskMainData : ITableSerializable
{
    public int TaskID;

    /// <summary>Points into TaskTemplateData.</summary>
    public int TargetType;

    /// <summary>The area, hero or era meant.</summary>
    public int TargetParameter;

    public int TargetValue;

    /// <summary>Points into ItemData.</summary>
    public int ItemID;

    public int ItemCount;

    /// <summary>1 offers double for an advert.</summary>
    public int DoubleRewardCollection;

    /// <summary>1: from here on four tasks are shown at once.</summary>
    public int ParallelFlag;

    /// <summary>Not read by the game.</summary>
    public int Age;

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
                case 0x00020004: ItemID = reader.ReadInt32(); break;
                case 0x00020005: ItemCount = reader.ReadInt32(); break;
                case 0x00020006: DoubleRewardCollection = reader.ReadInt32(); break;
                case 0x00020007: ParallelFlag = reader.ReadInt32(); break;
                case 0x00020008: Age = reader.ReadInt32(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
