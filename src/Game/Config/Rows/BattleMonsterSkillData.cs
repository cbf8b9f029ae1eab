// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>One level of an enemy's skill.</summary>
public sealed class BattleMonsterSkillData : ITableSerializable
{
    public int SkillID;

    public int Level;

    /// <summary>Seconds until the first use.</summary>
    public float InitialCD;

    /// <summary>Seconds between uses.</summary>
    public float CD;

    public float DamageCoefficient;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: SkillID = reader.ReadInt32(); break;
                case 0x00020001: Level = reader.ReadInt32(); break;
                case 0x00070002: InitialCD = reader.ReadFloat(); break;
                case 0x00070003: CD = reader.ReadFloat(); break;
                case 0x00070004: DamageCoefficient = reader.ReadFloat(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
