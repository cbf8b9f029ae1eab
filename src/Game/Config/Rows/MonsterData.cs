// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>The strength of anyone who fights: heroes, soldiers and monsters.</summary>
public sealed class MonsterData : ITableSerializable
{
    public int ID;

    public int IsBoss;

    /// <summary>Points into BattleModelData.</summary>
    public int Model;

    /// <summary>0 takes the model's.</summary>
    public float SpecialSize;

    public int HP;

    public int ATK;

    /// <summary>Not read by the game.</summary>
    public int SkillLv;

    /// <summary>Whole metres a second; 0 is the usual pace.</summary>
    public float SpecialSpeed;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: ID = reader.ReadInt32(); break;
                case 0x00020001: IsBoss = reader.ReadInt32(); break;
                case 0x00020002: Model = reader.ReadInt32(); break;
                case 0x00070003: SpecialSize = reader.ReadFloat(); break;
                case 0x00020004: HP = reader.ReadInt32(); break;
                case 0x00020005: ATK = reader.ReadInt32(); break;
                case 0x00020006: SkillLv = reader.ReadInt32(); break;
                case 0x00070007: SpecialSpeed = reader.ReadFloat(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
