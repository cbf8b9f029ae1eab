// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>The coins of the money offer, by home level.</summary>
public sealed class CoinSupportData : ITableSerializable
{
    public int FactoryLv;

    /// <summary>Not read by the game.</summary>
    public double Support_min;

    /// <summary>Not read by the game.</summary>
    public double Support_max;

    public double Buff_min;

    public double Buff_max;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: FactoryLv = reader.ReadInt32(); break;
                case 0x000C0001: Support_min = reader.ReadDouble(); break;
                case 0x000C0002: Support_max = reader.ReadDouble(); break;
                case 0x000C0003: Buff_min = reader.ReadDouble(); break;
                case 0x000C0004: Buff_max = reader.ReadDouble(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
