// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>What a gift code gives.</summary>
public sealed class GiftBagData : ITableSerializable
{
    public int ID;

    /// <summary>Not read by the game.</summary>
    public int ChanelType;

    /// <summary>The code.</summary>
    public string Name = "";

    /// <summary>3 is redeemed on this machine.</summary>
    public int BagType;

    /// <summary>Not read by the game.</summary>
    public int BagNum;

    /// <summary>Not read by the game.</summary>
    public string ValueReference = "";

    /// <summary>A reward text.</summary>
    public string Reward = "";

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: ID = reader.ReadInt32(); break;
                case 0x00020001: ChanelType = reader.ReadInt32(); break;
                case 0x00080002: Name = reader.ReadString(); break;
                case 0x00020003: BagType = reader.ReadInt32(); break;
                case 0x00020004: BagNum = reader.ReadInt32(); break;
                case 0x00080005: ValueReference = reader.ReadString(); break;
                case 0x00080006: Reward = reader.ReadString(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
