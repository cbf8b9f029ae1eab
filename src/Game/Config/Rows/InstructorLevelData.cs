// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>One level of a hero: the price of reaching it and what it adds to each effect.</summary>
public sealed class InstructorLevelData : ITableSerializable
{
    /// <summary>Points into InstructorBaseData.</summary>
    public int ID;

    public int Level;

    public int ManagerCoin;

    public float Data1_Value;

    public float Data2_Value;

    public float Data3_Value;

    public float Data4_Value;

    public float Data5_Value;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: ID = reader.ReadInt32(); break;
                case 0x00020001: Level = reader.ReadInt32(); break;
                case 0x00020002: ManagerCoin = reader.ReadInt32(); break;
                case 0x00070003: Data1_Value = reader.ReadFloat(); break;
                case 0x00070004: Data2_Value = reader.ReadFloat(); break;
                case 0x00070005: Data3_Value = reader.ReadFloat(); break;
                case 0x00070006: Data4_Value = reader.ReadFloat(); break;
                case 0x00070007: Data5_Value = reader.ReadFloat(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
