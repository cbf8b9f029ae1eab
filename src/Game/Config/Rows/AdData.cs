// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>
/// The places that offer an advert. The game reads only the limits of coin_not_enough and shop_ad_jewel.
/// </summary>
public sealed class AdData : ITableSerializable
{
    public string Key = "";

    public int LimitDailyCount;

    /// <summary>Not read by the game.</summary>
    public bool ShowCountUI;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00080000: Key = reader.ReadString(); break;
                case 0x00020001: LimitDailyCount = reader.ReadInt32(); break;
                case 0x00090002: ShowCountUI = reader.ReadBool(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
