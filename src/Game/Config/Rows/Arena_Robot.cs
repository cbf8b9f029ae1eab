// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>A formation that arena rivals draw.</summary>
public sealed class Arena_Robot : ITableSerializable
{
    public int ID;

    /// <summary>Points into Arena_RobotInstructor. Five places; 0 is empty.</summary>
    public List<int> Instructors = [];

    /// <summary>Points into MonsterData.</summary>
    public List<int> SoldierIDs = [];

    public int InstructorSkillLevel;

    /// <summary>The chance of a critical hit.</summary>
    public float enemyCir;

    public int SoldierCount;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: ID = reader.ReadInt32(); break;
                case 0x00660001: Instructors.Add(reader.ReadInt32()); break;
                case 0x00660002: SoldierIDs.Add(reader.ReadInt32()); break;
                case 0x00020003: InstructorSkillLevel = reader.ReadInt32(); break;
                case 0x00070004: enemyCir = reader.ReadFloat(); break;
                case 0x00020005: SoldierCount = reader.ReadInt32(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
