// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>One level of an area. Income, slots and speed each read the row of their own level.</summary>
public sealed class BuildingLevel : ITableSerializable
{
    /// <summary>Points into BuildingBaseData.</summary>
    public int ID;

    public int Level;

    /// <summary>A big number as text. Coins for each finished person.</summary>
    public string Income = "";

    /// <summary>A big number as text.</summary>
    public string IncomeUpgradeSpend = "";

    public int Slot;

    /// <summary>A big number as text.</summary>
    public string SlotUpgradeSpend = "";

    /// <summary>Seconds for each person; for the recruitment office the most people on the map.</summary>
    public float Speed;

    /// <summary>A big number as text.</summary>
    public string SpeedUpgradeSpend = "";

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: ID = reader.ReadInt32(); break;
                case 0x00020001: Level = reader.ReadInt32(); break;
                case 0x00080002: Income = reader.ReadString(); break;
                case 0x00080003: IncomeUpgradeSpend = reader.ReadString(); break;
                case 0x00020004: Slot = reader.ReadInt32(); break;
                case 0x00080005: SlotUpgradeSpend = reader.ReadString(); break;
                case 0x00070006: Speed = reader.ReadFloat(); break;
                case 0x00080007: SpeedUpgradeSpend = reader.ReadString(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
