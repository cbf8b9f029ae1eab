// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>A hero. The six effects: area, attack, life, soldiers' attack, soldiers' life, soldiers led.</summary>
public sealed class InstructorBaseData : ITableSerializable
{
    public int ID;

    /// <summary>3 blue, 4 purple, 5 orange.</summary>
    public int Quality;

    /// <summary>Points into ItemData.</summary>
    public int ManagerChipID;

    public int UnlockNeedChipCount;

    /// <summary>Chips for a second card.</summary>
    public int ExchangeChipCount;

    /// <summary>The soldier line that the hero leads.</summary>
    public SoldierType Type;

    /// <summary>A language key.</summary>
    public string NameKey = "";

    /// <summary>A sprite's name.</summary>
    public string HeadIcon = "";

    /// <summary>Points into EffectData.</summary>
    public string Data1_EffectKey = "";

    /// <summary>Points into EffectData.</summary>
    public string Data2_EffectKey = "";

    /// <summary>Points into EffectData.</summary>
    public string Data3_EffectKey = "";

    /// <summary>Points into EffectData.</summary>
    public string Data4_EffectKey = "";

    /// <summary>Points into EffectData.</summary>
    public string Data5_EffectKey = "";

    /// <summary>Points into EffectData.</summary>
    public string Data6_EffectKey = "";

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: ID = reader.ReadInt32(); break;
                case 0x00020001: Quality = reader.ReadInt32(); break;
                case 0x00020002: ManagerChipID = reader.ReadInt32(); break;
                case 0x00020003: UnlockNeedChipCount = reader.ReadInt32(); break;
                case 0x00020004: ExchangeChipCount = reader.ReadInt32(); break;
                case 0x000A0005: Type = reader.ReadEnum<SoldierType>(); break;
                case 0x00080006: NameKey = reader.ReadString(); break;
                case 0x00080007: HeadIcon = reader.ReadString(); break;
                case 0x00080008: Data1_EffectKey = reader.ReadString(); break;
                case 0x00080009: Data2_EffectKey = reader.ReadString(); break;
                case 0x0008000A: Data3_EffectKey = reader.ReadString(); break;
                case 0x0008000B: Data4_EffectKey = reader.ReadString(); break;
                case 0x0008000C: Data5_EffectKey = reader.ReadString(); break;
                case 0x0008000D: Data6_EffectKey = reader.ReadString(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
