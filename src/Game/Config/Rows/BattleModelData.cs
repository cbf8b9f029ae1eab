// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>How a fighter looks and attacks.</summary>
public sealed class BattleModelData : ITableSerializable
{
    public int ID;

    /// <summary>The fighter's template.</summary>
    public string Model = "";

    public string Skin = "";

    public float Size;

    /// <summary>Metres added to the reach of both sides.</summary>
    public float BigOffset;

    /// <summary>Points into BattleAttackData.</summary>
    public int AttackType;

    /// <summary>0 is none.</summary>
    public int Skill;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: ID = reader.ReadInt32(); break;
                case 0x00080001: Model = reader.ReadString(); break;
                case 0x00080002: Skin = reader.ReadString(); break;
                case 0x00070003: Size = reader.ReadFloat(); break;
                case 0x00070004: BigOffset = reader.ReadFloat(); break;
                case 0x00020005: AttackType = reader.ReadInt32(); break;
                case 0x00020006: Skill = reader.ReadInt32(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
