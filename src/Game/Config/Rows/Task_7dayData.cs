// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>One task of the first seven days.</summary>
public sealed class Task_7dayData : ITableSerializable
{
    public int ID;

    public int Day;

    /// <summary>Points into TaskTemplateData.</summary>
    public int TargetType;

    public int TargetParameter;

    public int TargetValue;

    /// <summary>A reward text.</summary>
    public string Reward = "";

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: ID = reader.ReadInt32(); break;
                case 0x00020001: Day = reader.ReadInt32(); break;
                case 0x00020002: TargetType = reader.ReadInt32(); break;
                case 0x00020003: TargetParameter = reader.ReadInt32(); break;
                case 0x00020004: TargetValue = reader.ReadInt32(); break;
                case 0x00080005: Reward = reader.ReadString(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
