// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>Everything that is sold or given away in the shop and in packs.</summary>
public sealed class ShopData : ITableSerializable
{
    public int ID;

    /// <summary>A language key.</summary>
    public string Name = "";

    /// <summary>Not read by the game.</summary>
    public string ShowName = "";

    /// <summary>A reward text.</summary>
    public string Rewards = "";

    /// <summary>A reward text. Added to the first purchase.</summary>
    public string FirstBuyAppendRewards = "";

    /// <summary>The ways to pay.</summary>
    public List<PayType> PayType = [];

    /// <summary>"day", "week" or "month": the cashier sells CountLimit pieces in that time.</summary>
    public string PayKey = "";

    /// <summary>A number is jewels, (1m,n) is n minutes of coin income, nothing is a gift.</summary>
    public string Price = "";

    /// <summary>0 is no limit.</summary>
    public int CountLimit;

    /// <summary>A sprite's name.</summary>
    public string Icon = "";

    /// <summary>The worth on the badge, in per cent; 0 shows none.</summary>
    public int PriceShow;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: ID = reader.ReadInt32(); break;
                case 0x00080001: Name = reader.ReadString(); break;
                case 0x00080002: ShowName = reader.ReadString(); break;
                case 0x00080003: Rewards = reader.ReadString(); break;
                case 0x00080004: FirstBuyAppendRewards = reader.ReadString(); break;
                case 0x006E0005: PayType.Add(reader.ReadEnum<PayType>()); break;
                case 0x00080006: PayKey = reader.ReadString(); break;
                case 0x00080007: Price = reader.ReadString(); break;
                case 0x00020008: CountLimit = reader.ReadInt32(); break;
                case 0x00080009: Icon = reader.ReadString(); break;
                case 0x0002000A: PriceShow = reader.ReadInt32(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
