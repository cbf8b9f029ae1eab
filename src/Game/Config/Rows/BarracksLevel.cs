// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>How many soldiers of each line the barracks hold, by home level.</summary>
public sealed class BarracksLevel : ITableSerializable
{
    public int FactoryLevel;

    public int WarriorMax;

    public int ShooterMax;

    public int KnightMax;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: FactoryLevel = reader.ReadInt32(); break;
                case 0x00020001: WarriorMax = reader.ReadInt32(); break;
                case 0x00020002: ShooterMax = reader.ReadInt32(); break;
                case 0x00020003: KnightMax = reader.ReadInt32(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
