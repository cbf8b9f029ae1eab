// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>One level of a challenge.</summary>
public sealed class Active_ChallegeLevel : ITableSerializable
{
    public int Lv;

    /// <summary>Which challenge.</summary>
    public int Type;

    public int Power;

    public int EnemySkillLevel;

    /// <summary>The enemies' chance of a critical hit.</summary>
    public float EnemyCir;

    /// <summary>Up to five places joined by |, each a monster or hero,soldier,count.</summary>
    public string Enemys = "";

    /// <summary>A sprite's name. The battlefield.</summary>
    public string UIPreview = "";

    public int NeedFactoryLevel;

    /// <summary>A reward text.</summary>
    public string Rewards = "";

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: Lv = reader.ReadInt32(); break;
                case 0x00020001: Type = reader.ReadInt32(); break;
                case 0x00020002: Power = reader.ReadInt32(); break;
                case 0x00020003: EnemySkillLevel = reader.ReadInt32(); break;
                case 0x00070004: EnemyCir = reader.ReadFloat(); break;
                case 0x00080005: Enemys = reader.ReadString(); break;
                case 0x00080006: UIPreview = reader.ReadString(); break;
                case 0x00020007: NeedFactoryLevel = reader.ReadInt32(); break;
                case 0x00080008: Rewards = reader.ReadString(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
