// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>How the rivals' scores grow with the time since they last scored.</summary>
public sealed class IndentActive_ScoreInscreaseParam : ITableSerializable
{
    /// <summary>Minutes.</summary>
    public int Min;

    /// <summary>A count description, such as 3-8. Per cent.</summary>
    public string J = "";

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: Min = reader.ReadInt32(); break;
                case 0x00080001: J = reader.ReadString(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
