// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>One level of a hero's skill.</summary>
public sealed class InstructorSkillData : ITableSerializable
{
    public int SkillID;

    /// <summary>Points into InstructorBaseData.</summary>
    public int ManagerID;

    public int Level;

    /// <summary>A sprite's name.</summary>
    public string Icon = "";

    /// <summary>A language key.</summary>
    public string NameKey = "";

    /// <summary>A language key.</summary>
    public string DescriptionKey = "";

    /// <summary>The rank from which this level holds.</summary>
    public int ManagerRank;

    /// <summary>Seconds until the first use.</summary>
    public float InitialCD;

    /// <summary>Seconds between uses.</summary>
    public float CD;

    public float DamageCoefficient;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: SkillID = reader.ReadInt32(); break;
                case 0x00020001: ManagerID = reader.ReadInt32(); break;
                case 0x00020002: Level = reader.ReadInt32(); break;
                case 0x00080003: Icon = reader.ReadString(); break;
                case 0x00080004: NameKey = reader.ReadString(); break;
                case 0x00080005: DescriptionKey = reader.ReadString(); break;
                case 0x00020006: ManagerRank = reader.ReadInt32(); break;
                case 0x00070007: InitialCD = reader.ReadFloat(); break;
                case 0x00070008: CD = reader.ReadFloat(); break;
                case 0x00070009: DamageCoefficient = reader.ReadFloat(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
