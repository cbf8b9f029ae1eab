// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>One level of the battle pass.</summary>
public sealed class PassportUpgradeData : ITableSerializable
{
    public int level;

    /// <summary>Experience that reaches it.</summary>
    public int exp;

    /// <summary>A reward text.</summary>
    public string free_award = "";

    /// <summary>A reward text.</summary>
    public string pay_award = "";

    /// <summary>Jewels for the whole step.</summary>
    public int price;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: level = reader.ReadInt32(); break;
                case 0x00020001: exp = reader.ReadInt32(); break;
                case 0x00080002: free_award = reader.ReadString(); break;
                case 0x00080003: pay_award = reader.ReadString(); break;
                case 0x00020004: price = reader.ReadInt32(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
