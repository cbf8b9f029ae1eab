// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>The jars that orders fill with jewels.</summary>
public sealed class IndentJewelActiveData : ITableSerializable
{
    public int ID;

    /// <summary>Points into ShopData.</summary>
    public int ShopID;

    /// <summary>A language key.</summary>
    public string NameKey = "";

    public int InitJewelCount;

    public int FinishJewelCount;

    /// <summary>Seconds on offer.</summary>
    public int LimitTime;

    /// <summary>Jewels for an easy, a normal and a hard order.</summary>
    public List<int> IndentToJewelCount = [];

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: ID = reader.ReadInt32(); break;
                case 0x00020001: ShopID = reader.ReadInt32(); break;
                case 0x00080002: NameKey = reader.ReadString(); break;
                case 0x00020003: InitJewelCount = reader.ReadInt32(); break;
                case 0x00020004: FinishJewelCount = reader.ReadInt32(); break;
                case 0x00020005: LimitTime = reader.ReadInt32(); break;
                case 0x00660006: IndentToJewelCount.Add(reader.ReadInt32()); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
