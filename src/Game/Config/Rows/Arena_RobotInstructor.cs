// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>A hero in a rival's hands. Only the proportions count: rivals are scaled to the player.</summary>
public sealed class Arena_RobotInstructor : ITableSerializable
{
    public int ID;

    public int HP;

    public int ATK;

    public int SoldierATK;

    public int SoldierHP;

    public int Power;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: ID = reader.ReadInt32(); break;
                case 0x00020001: HP = reader.ReadInt32(); break;
                case 0x00020002: ATK = reader.ReadInt32(); break;
                case 0x00020003: SoldierATK = reader.ReadInt32(); break;
                case 0x00020004: SoldierHP = reader.ReadInt32(); break;
                case 0x00020005: Power = reader.ReadInt32(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
