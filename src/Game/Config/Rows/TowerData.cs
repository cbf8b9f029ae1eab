// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>One floor of the tower.</summary>
public sealed class TowerData : ITableSerializable
{
    public int Lv;

    public int Power;

    public int EnemySkillLevel;

    public float EnemyCir;

    /// <summary>Up to five places joined by |, each a monster or hero,soldier,count.</summary>
    public string Enemys = "";

    /// <summary>A sprite's name. The battlefield.</summary>
    public string UIPreview = "";

    /// <summary>A reward text.</summary>
    public string Rewards = "";

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: Lv = reader.ReadInt32(); break;
                case 0x00020001: Power = reader.ReadInt32(); break;
                case 0x00020002: EnemySkillLevel = reader.ReadInt32(); break;
                case 0x00070003: EnemyCir = reader.ReadFloat(); break;
                case 0x00080004: Enemys = reader.ReadString(); break;
                case 0x00080005: UIPreview = reader.ReadString(); break;
                case 0x00080006: Rewards = reader.ReadString(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
