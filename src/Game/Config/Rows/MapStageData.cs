// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>One stage of the campaign, in the order of play.</summary>
public sealed class MapStageData : ITableSerializable
{
    public int ID;

    public int Chapter;

    /// <summary>Its number in the chapter.</summary>
    public int Level;

    /// <summary>0 plain, 1 chest, 2 special.</summary>
    public int LevelType;

    /// <summary>A reward text.</summary>
    public string level_nodeReward = "";

    /// <summary>Only shown: strength comes from the monsters.</summary>
    public int Power;

    /// <summary>Not read by the game.</summary>
    public int Time;

    public float ATKRate;

    public float HPRate;

    /// <summary>A reward text. Shown, and paid when Award_rate is empty.</summary>
    public string Award = "";

    /// <summary>A reward text whose entries may name their chance.</summary>
    public string Award_rate = "";

    /// <summary>A reward text whose entries may name their chance. Shown for the advert.</summary>
    public string Award_rate_ad = "";

    /// <summary>
    /// A reward text whose entries may name their chance. Paid for the advert; empty pays Award_rate_ad.
    /// </summary>
    public string Award_ad = "";

    /// <summary>Hero coins a minute once the stage is won.</summary>
    public int IdleInstructorCoin;

    /// <summary>A sprite's name.</summary>
    public string Picture = "";

    public int EnemySkillLevel;

    /// <summary>The enemies' chance of a critical hit.</summary>
    public float EnemyCir;

    /// <summary>Up to five places joined by |, each a monster or hero,soldier,count.</summary>
    public string Map = "";

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: ID = reader.ReadInt32(); break;
                case 0x00020001: Chapter = reader.ReadInt32(); break;
                case 0x00020002: Level = reader.ReadInt32(); break;
                case 0x00020003: LevelType = reader.ReadInt32(); break;
                case 0x00080004: level_nodeReward = reader.ReadString(); break;
                case 0x00020005: Power = reader.ReadInt32(); break;
                case 0x00020006: Time = reader.ReadInt32(); break;
                case 0x00070007: ATKRate = reader.ReadFloat(); break;
                case 0x00070008: HPRate = reader.ReadFloat(); break;
                case 0x00080009: Award = reader.ReadString(); break;
                case 0x0008000A: Award_rate = reader.ReadString(); break;
                case 0x0008000B: Award_rate_ad = reader.ReadString(); break;
                case 0x0008000C: Award_ad = reader.ReadString(); break;
                case 0x0002000D: IdleInstructorCoin = reader.ReadInt32(); break;
                case 0x0008000E: Picture = reader.ReadString(); break;
                case 0x0002000F: EnemySkillLevel = reader.ReadInt32(); break;
                case 0x00070010: EnemyCir = reader.ReadFloat(); break;
                case 0x00080011: Map = reader.ReadString(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
