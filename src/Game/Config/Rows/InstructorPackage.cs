// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>A hero's pack, on offer for a while after a hero or another pack was got.</summary>
public sealed class InstructorPackage : ITableSerializable
{
    public int ID;

    /// <summary>Points into InstructorBaseData.</summary>
    public int TriggerByInstructorID;

    /// <summary>Points into InstructorPackage.</summary>
    public int TriggerByOtherPackageID;

    /// <summary>Points into ShopData.</summary>
    public int ShopID;

    /// <summary>A language key.</summary>
    public string NameKey = "";

    /// <summary>A language key.</summary>
    public string DescKey = "";

    /// <summary>A sprite's name.</summary>
    public string HeadIcon = "";

    /// <summary>A sprite's name.</summary>
    public string PreviewIcon = "";

    /// <summary>Seconds on offer.</summary>
    public int LimitTime;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: ID = reader.ReadInt32(); break;
                case 0x00020001: TriggerByInstructorID = reader.ReadInt32(); break;
                case 0x00020002: TriggerByOtherPackageID = reader.ReadInt32(); break;
                case 0x00020003: ShopID = reader.ReadInt32(); break;
                case 0x00080004: NameKey = reader.ReadString(); break;
                case 0x00080005: DescKey = reader.ReadString(); break;
                case 0x00080006: HeadIcon = reader.ReadString(); break;
                case 0x00080007: PreviewIcon = reader.ReadString(); break;
                case 0x00020008: LimitTime = reader.ReadInt32(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
