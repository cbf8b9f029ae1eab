// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>One level of the landmark's three lines: the income share in all, and the price in ore.</summary>
public sealed class LandmarkUpgrade : ITableSerializable
{
    public int Level;

    public float Value1;

    public int Cost1;

    public float Value2;

    public int Cost2;

    public float Value3;

    public int Cost3;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: Level = reader.ReadInt32(); break;
                case 0x00070001: Value1 = reader.ReadFloat(); break;
                case 0x00020002: Cost1 = reader.ReadInt32(); break;
                case 0x00070003: Value2 = reader.ReadFloat(); break;
                case 0x00020004: Cost2 = reader.ReadInt32(); break;
                case 0x00070005: Value3 = reader.ReadFloat(); break;
                case 0x00020006: Cost3 = reader.ReadInt32(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
