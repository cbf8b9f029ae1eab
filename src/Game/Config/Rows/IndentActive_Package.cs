// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>A pack of the order-score event.</summary>
public sealed class IndentActive_Package : ITableSerializable
{
    public int ID;

    /// <summary>Points into ShopData.</summary>
    public int ShopID;

    public int LimitUseCount;

    public bool DailyResetUseCount;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: ID = reader.ReadInt32(); break;
                case 0x00020001: ShopID = reader.ReadInt32(); break;
                case 0x00020002: LimitUseCount = reader.ReadInt32(); break;
                case 0x00090003: DailyResetUseCount = reader.ReadBool(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
