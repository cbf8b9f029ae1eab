// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>A band of arena rivals.</summary>
public sealed class Arena_RobotGroup : ITableSerializable
{
    public int Group;

    /// <summary>A count description, such as 3-8. Points a day.</summary>
    public string ScoreRange = "";

    /// <summary>A count description, such as 3-8. Per cent of the player's power.</summary>
    public string PowerBaseRange = "";

    /// <summary>A count description, such as 3-8. Per cent of the player's gain that a rival gains a day.</summary>
    public string PowerAddRange = "";

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: Group = reader.ReadInt32(); break;
                case 0x00080001: ScoreRange = reader.ReadString(); break;
                case 0x00080002: PowerBaseRange = reader.ReadString(); break;
                case 0x00080003: PowerAddRange = reader.ReadString(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
