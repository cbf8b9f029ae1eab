// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>One possible draw of a reward group.</summary>
public sealed class RewardInfoData : ITableSerializable
{
    public int ID;

    /// <summary>The group.</summary>
    public int InfoID;

    /// <summary>Points into ItemData. 0 is nothing.</summary>
    public int ItemID;

    /// <summary>For items 1 and 4: minutes of income.</summary>
    public int ItemCount;

    public int Weight;

    /// <summary>The home level from which it can be drawn.</summary>
    public int NeedFactoryLevel;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: ID = reader.ReadInt32(); break;
                case 0x00020001: InfoID = reader.ReadInt32(); break;
                case 0x00020002: ItemID = reader.ReadInt32(); break;
                case 0x00020003: ItemCount = reader.ReadInt32(); break;
                case 0x00020004: Weight = reader.ReadInt32(); break;
                case 0x00020005: NeedFactoryLevel = reader.ReadInt32(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
