// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>The veterans' office by home level.</summary>
public sealed class VeteranBuildingData : ITableSerializable
{
    public int FactoryLevel;

    /// <summary>A big number as text.</summary>
    public string VeteranIncome = "";

    /// <summary>Seconds for each person.</summary>
    public int VeteranTime;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: FactoryLevel = reader.ReadInt32(); break;
                case 0x00080001: VeteranIncome = reader.ReadString(); break;
                case 0x00020002: VeteranTime = reader.ReadInt32(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
