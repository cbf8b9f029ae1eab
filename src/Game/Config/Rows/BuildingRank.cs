// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>One rank of an area: its level caps, and the price of going on to the next rank.</summary>
public sealed class BuildingRank : ITableSerializable
{
    /// <summary>Points into BuildingBaseData.</summary>
    public int ID;

    public int Rank;

    public int IncomeLevelMax;

    public int SlotLevelMax;

    public int SpeedLevelMax;

    public int NeedFactoryLevel;

    public int NeedAgeLevel;

    /// <summary>A big number as text.</summary>
    public string NeedSpendCoin = "";

    /// <summary>Pieces of item 8.</summary>
    public int NeedRankCoin;

    /// <summary>Seconds.</summary>
    public int NeedSpendTime;

    /// <summary>The hero level at which the area trains by itself; 0 needs none.</summary>
    public int ManageLevel;

    /// <summary>A reward text with a single entry. At a third of the rank.</summary>
    public string ProgressReward1 = "";

    /// <summary>A reward text with a single entry. At two thirds of the rank.</summary>
    public string ProgressReward2 = "";

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: ID = reader.ReadInt32(); break;
                case 0x00020001: Rank = reader.ReadInt32(); break;
                case 0x00020002: IncomeLevelMax = reader.ReadInt32(); break;
                case 0x00020003: SlotLevelMax = reader.ReadInt32(); break;
                case 0x00020004: SpeedLevelMax = reader.ReadInt32(); break;
                case 0x00020005: NeedFactoryLevel = reader.ReadInt32(); break;
                case 0x00020006: NeedAgeLevel = reader.ReadInt32(); break;
                case 0x00080007: NeedSpendCoin = reader.ReadString(); break;
                case 0x00020008: NeedRankCoin = reader.ReadInt32(); break;
                case 0x00020009: NeedSpendTime = reader.ReadInt32(); break;
                case 0x0002000A: ManageLevel = reader.ReadInt32(); break;
                case 0x0008000B: ProgressReward1 = reader.ReadString(); break;
                case 0x0008000C: ProgressReward2 = reader.ReadString(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
