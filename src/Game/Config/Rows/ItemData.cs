// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>Everything that a player can own: currencies, keys, chests, cards and chips.</summary>
public sealed class ItemData : ITableSerializable
{
    public int ID;

    /// <summary>2 green, 3 blue, 4 purple, 5 orange.</summary>
    public int Quality;

    /// <summary>A language key.</summary>
    public string NameKey = "";

    /// <summary>A language key.</summary>
    public string DescriptionKey = "";

    /// <summary>
    /// 1 plain, 4 hero card or chips, 5 opened at once, 6 chest, 7 choose one, 8 choose one inside a pack.
    /// </summary>
    public int Type;

    /// <summary>The hero of a card or chip; the RewardData row of whatever is opened.</summary>
    public int TypeID;

    /// <summary>A sprite's name.</summary>
    public string IconName = "";

    /// <summary>Only what piles can be spent.</summary>
    public bool CanPile;

    /// <summary>Jewels a piece; 0 is not for sale.</summary>
    public float JewelBuy;

    /// <summary>Jewels for a chip that is left over at the top rank.</summary>
    public float ManagerChipDiscount;

    /// <summary>Where it is earned: 1 orders, 2 battles, 3 shop, 4 activities, 5 order-score event.</summary>
    public int ResourceJump;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: ID = reader.ReadInt32(); break;
                case 0x00020001: Quality = reader.ReadInt32(); break;
                case 0x00080002: NameKey = reader.ReadString(); break;
                case 0x00080003: DescriptionKey = reader.ReadString(); break;
                case 0x00020004: Type = reader.ReadInt32(); break;
                case 0x00020005: TypeID = reader.ReadInt32(); break;
                case 0x00080006: IconName = reader.ReadString(); break;
                case 0x00090007: CanPile = reader.ReadBool(); break;
                case 0x00070008: JewelBuy = reader.ReadFloat(); break;
                case 0x00070009: ManagerChipDiscount = reader.ReadFloat(); break;
                case 0x0002000A: ResourceJump = reader.ReadInt32(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
