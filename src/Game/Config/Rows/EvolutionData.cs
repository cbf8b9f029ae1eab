// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>An era: what entering it needs and pays, and who fights in it.</summary>
public sealed class EvolutionData : ITableSerializable
{
    public int ID;

    /// <summary>Not read by the game.</summary>
    public EnumAgeLineType AgeLineType;

    /// <summary>Not read by the game.</summary>
    public EnumAgeType AgeType;

    /// <summary>A language key.</summary>
    public string AgeNameKey = "";

    /// <summary>Not read by the game.</summary>
    public string AgeTimeKey = "";

    /// <summary>A language key.</summary>
    public string AgeDesKey = "";

    /// <summary>Not read by the game.</summary>
    public string WarriorDesKey = "";

    /// <summary>Points into MonsterData.</summary>
    public int WarriorID;

    /// <summary>Not read by the game.</summary>
    public string ArcherDesKey = "";

    /// <summary>Points into MonsterData.</summary>
    public int ArcherID;

    /// <summary>Not read by the game.</summary>
    public string TankDesKey = "";

    /// <summary>Points into MonsterData.</summary>
    public int TankID;

    /// <summary>Not read by the game.</summary>
    public string TroopDeployment = "";

    /// <summary>Not read by the game.</summary>
    public string MoneyDesKey = "";

    /// <summary>Not read by the game.</summary>
    public int InitCoinCount;

    /// <summary>The home level needed to enter.</summary>
    public int FactoryLevel;

    /// <summary>Points into LandmarkStep. The landmark step needed to enter.</summary>
    public int LandmarkLevel;

    /// <summary>The factor on all income.</summary>
    public int IncomeIncrease;

    /// <summary>A reward text.</summary>
    public string Reward = "";

    /// <summary>Not read by the game.</summary>
    public List<string> EvolutionDesc = [];

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: ID = reader.ReadInt32(); break;
                case 0x000A0001: AgeLineType = reader.ReadEnum<EnumAgeLineType>(); break;
                case 0x000A0002: AgeType = reader.ReadEnum<EnumAgeType>(); break;
                case 0x00080003: AgeNameKey = reader.ReadString(); break;
                case 0x00080004: AgeTimeKey = reader.ReadString(); break;
                case 0x00080005: AgeDesKey = reader.ReadString(); break;
                case 0x00080006: WarriorDesKey = reader.ReadString(); break;
                case 0x00020007: WarriorID = reader.ReadInt32(); break;
                case 0x00080008: ArcherDesKey = reader.ReadString(); break;
                case 0x00020009: ArcherID = reader.ReadInt32(); break;
                case 0x0008000A: TankDesKey = reader.ReadString(); break;
                case 0x0002000B: TankID = reader.ReadInt32(); break;
                case 0x0008000C: TroopDeployment = reader.ReadString(); break;
                case 0x0008000D: MoneyDesKey = reader.ReadString(); break;
                case 0x0002000E: InitCoinCount = reader.ReadInt32(); break;
                case 0x0002000F: FactoryLevel = reader.ReadInt32(); break;
                case 0x00020010: LandmarkLevel = reader.ReadInt32(); break;
                case 0x00020011: IncomeIncrease = reader.ReadInt32(); break;
                case 0x00080012: Reward = reader.ReadString(); break;
                case 0x006C0013: EvolutionDesc.Add(reader.ReadString()); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
