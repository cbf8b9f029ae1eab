// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>One rank of a hero, from 0: the price of reaching it and what it adds to each effect.</summary>
public sealed class InstructorRankData : ITableSerializable
{
    /// <summary>Points into InstructorBaseData.</summary>
    public int ID;

    public int Rank;

    public int MaxLevel;

    public int ManageChip;

    public int ManageRankCoinCount;

    public float Data1_Value;

    public float Data2_Value;

    public float Data3_Value;

    public float Data4_Value;

    public float Data5_Value;

    public float Data6_Value;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: ID = reader.ReadInt32(); break;
                case 0x00020001: Rank = reader.ReadInt32(); break;
                case 0x00020002: MaxLevel = reader.ReadInt32(); break;
                case 0x00020003: ManageChip = reader.ReadInt32(); break;
                case 0x00020004: ManageRankCoinCount = reader.ReadInt32(); break;
                case 0x00070005: Data1_Value = reader.ReadFloat(); break;
                case 0x00070006: Data2_Value = reader.ReadFloat(); break;
                case 0x00070007: Data3_Value = reader.ReadFloat(); break;
                case 0x00070008: Data4_Value = reader.ReadFloat(); break;
                case 0x00070009: Data5_Value = reader.ReadFloat(); break;
                case 0x0007000A: Data6_Value = reader.ReadFloat(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
