// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>One level of the statue's blessings: their shares in all, and the experience that reaches it.</summary>
public sealed class InstructorBlessData : ITableSerializable
{
    public int Level;

    public float ATK_Append;

    public float HP_Append;

    public float Crit_Append;

    public float Income_Append;

    public int NeedExp_Battle;

    public int NeedExp_Factory;

    public float Append_Type3;

    public int NeedExp_Type3;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: Level = reader.ReadInt32(); break;
                case 0x00070001: ATK_Append = reader.ReadFloat(); break;
                case 0x00070002: HP_Append = reader.ReadFloat(); break;
                case 0x00070003: Crit_Append = reader.ReadFloat(); break;
                case 0x00070004: Income_Append = reader.ReadFloat(); break;
                case 0x00020005: NeedExp_Battle = reader.ReadInt32(); break;
                case 0x00020006: NeedExp_Factory = reader.ReadInt32(); break;
                case 0x00070007: Append_Type3 = reader.ReadFloat(); break;
                case 0x00020008: NeedExp_Type3 = reader.ReadInt32(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
