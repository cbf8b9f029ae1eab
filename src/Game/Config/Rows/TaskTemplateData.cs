// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>A kind of task: its wording and how it is measured.</summary>
public sealed class TaskTemplateData : ITableSerializable
{
    public int TaskID;

    /// <summary>A language key.</summary>
    public string LanguageKey = "";

    /// <summary>Where "go" leads: -1 the task's area, 0 nowhere, else a code for a window.</summary>
    public int BuildingID;

    /// <summary>1 reads the game's state, 0 counts events.</summary>
    public int CountMethod;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: TaskID = reader.ReadInt32(); break;
                case 0x00080001: LanguageKey = reader.ReadString(); break;
                case 0x00020002: BuildingID = reader.ReadInt32(); break;
                case 0x00020003: CountMethod = reader.ReadInt32(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
