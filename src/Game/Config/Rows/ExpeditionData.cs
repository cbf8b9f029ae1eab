// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>Orders from a home level on. Columns ending in 1, 2 and 3 are for easy, normal and hard orders.</summary>
public sealed class ExpeditionData : ITableSerializable
{
    public int FactoryLevel;

    /// <summary>For each soldier line: 0 is never asked for.</summary>
    public List<int> TargetQuantityWeight = [];

    /// <summary>A count description, such as 3-8. Per cent of what the barracks hold.</summary>
    public string TroopNumber1 = "";

    /// <summary>A count description, such as 3-8.</summary>
    public string TroopNumber2 = "";

    /// <summary>A count description, such as 3-8.</summary>
    public string TroopNumber3 = "";

    /// <summary>A count description, such as 3-8. Per cent of a minute's income.</summary>
    public string MoneyCoefficient1 = "";

    /// <summary>A count description, such as 3-8.</summary>
    public string MoneyCoefficient2 = "";

    /// <summary>A count description, such as 3-8.</summary>
    public string MoneyCoefficient3 = "";

    /// <summary>A count description, such as 3-8.</summary>
    public string MineCoefficient1 = "";

    /// <summary>A count description, such as 3-8.</summary>
    public string MineCoefficient2 = "";

    /// <summary>A count description, such as 3-8.</summary>
    public string MineCoefficient3 = "";

    /// <summary>A count description, such as 3-8. Rank coins.</summary>
    public string ManagerialCurrencyCoefficient1 = "";

    /// <summary>A count description, such as 3-8.</summary>
    public string ManagerialCurrencyCoefficient2 = "";

    /// <summary>A count description, such as 3-8.</summary>
    public string ManagerialCurrencyCoefficient3 = "";

    public int JewelCount;

    /// <summary>A normal order pays a silver key when a draw of 0 to 99 is not above this.</summary>
    public int Key1Radio;

    /// <summary>A count description, such as 3-8.</summary>
    public string Key1Count = "";

    /// <summary>A count description, such as 3-8.</summary>
    public string Key2Count = "";

    /// <summary>Seconds that the expedition takes.</summary>
    public int Cooltime;

    /// <summary>A count description, such as 3-8. Points of the order-score event.</summary>
    public string ActiveScoreCoefficient1 = "";

    /// <summary>A count description, such as 3-8.</summary>
    public string ActiveScoreCoefficient2 = "";

    /// <summary>A count description, such as 3-8.</summary>
    public string ActiveScoreCoefficient3 = "";

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: FactoryLevel = reader.ReadInt32(); break;
                case 0x00660001: TargetQuantityWeight.Add(reader.ReadInt32()); break;
                case 0x00080002: TroopNumber1 = reader.ReadString(); break;
                case 0x00080003: TroopNumber2 = reader.ReadString(); break;
                case 0x00080004: TroopNumber3 = reader.ReadString(); break;
                case 0x00080005: MoneyCoefficient1 = reader.ReadString(); break;
                case 0x00080006: MoneyCoefficient2 = reader.ReadString(); break;
                case 0x00080007: MoneyCoefficient3 = reader.ReadString(); break;
                case 0x00080008: MineCoefficient1 = reader.ReadString(); break;
                case 0x00080009: MineCoefficient2 = reader.ReadString(); break;
                case 0x0008000A: MineCoefficient3 = reader.ReadString(); break;
                case 0x0008000B: ManagerialCurrencyCoefficient1 = reader.ReadString(); break;
                case 0x0008000C: ManagerialCurrencyCoefficient2 = reader.ReadString(); break;
                case 0x0008000D: ManagerialCurrencyCoefficient3 = reader.ReadString(); break;
                case 0x0002000E: JewelCount = reader.ReadInt32(); break;
                case 0x0002000F: Key1Radio = reader.ReadInt32(); break;
                case 0x00080010: Key1Count = reader.ReadString(); break;
                case 0x00080011: Key2Count = reader.ReadString(); break;
                case 0x00020012: Cooltime = reader.ReadInt32(); break;
                case 0x00080013: ActiveScoreCoefficient1 = reader.ReadString(); break;
                case 0x00080014: ActiveScoreCoefficient2 = reader.ReadString(); break;
                case 0x00080015: ActiveScoreCoefficient3 = reader.ReadString(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
