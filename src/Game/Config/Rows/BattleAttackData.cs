// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>A kind of ordinary attack.</summary>
public sealed class BattleAttackData : ITableSerializable
{
    public int ID;

    /// <summary>1 melee, 2 ranged.</summary>
    public int Type;

    /// <summary>Reach in metres.</summary>
    public float CheckRange;

    public int BulletID;

    /// <summary>Metres a second.</summary>
    public int BulletFlySpeed;

    /// <summary>Diameter of the splash in pixels.</summary>
    public int Range;

    /// <summary>The most targets hit.</summary>
    public int Limit;

    /// <summary>Pixels.</summary>
    public int HitBack;

    /// <summary>Seconds between attacks.</summary>
    public float AtkSpeed;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: ID = reader.ReadInt32(); break;
                case 0x00020001: Type = reader.ReadInt32(); break;
                case 0x00070002: CheckRange = reader.ReadFloat(); break;
                case 0x00020003: BulletID = reader.ReadInt32(); break;
                case 0x00020004: BulletFlySpeed = reader.ReadInt32(); break;
                case 0x00020005: Range = reader.ReadInt32(); break;
                case 0x00020006: Limit = reader.ReadInt32(); break;
                case 0x00020007: HitBack = reader.ReadInt32(); break;
                case 0x00070008: AtkSpeed = reader.ReadFloat(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
