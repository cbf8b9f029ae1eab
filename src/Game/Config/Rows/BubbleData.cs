// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>What people on the map say on one occasion.</summary>
public sealed class BubbleData : ITableSerializable
{
    /// <summary>The occasion, plus 1000 x era for the words of one era.</summary>
    public int ID;

    /// <summary>Not read by the game.</summary>
    public int BubbleID;

    /// <summary>Not read by the game.</summary>
    public int Age;

    /// <summary>Seconds.</summary>
    public int CD;

    /// <summary>Language keys joined by |.</summary>
    public string DescKey = "";

    /// <summary>Numbers joined by |.</summary>
    public string FaceKey = "";

    /// <summary>The chance of a face in place of words.</summary>
    public float FaceRate;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: ID = reader.ReadInt32(); break;
                case 0x00020001: BubbleID = reader.ReadInt32(); break;
                case 0x00020002: Age = reader.ReadInt32(); break;
                case 0x00020003: CD = reader.ReadInt32(); break;
                case 0x00080004: DescKey = reader.ReadString(); break;
                case 0x00080005: FaceKey = reader.ReadString(); break;
                case 0x00070006: FaceRate = reader.ReadFloat(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
