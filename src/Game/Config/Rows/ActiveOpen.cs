// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>A time in which an activity is open.</summary>
public sealed class ActiveOpen : ITableSerializable
{
    public int ID;

    /// <summary>1 order score, 2 mole game, 3 battle pass.</summary>
    public int Type;

    /// <summary>A language key.</summary>
    public string Key = "";

    /// <summary>Seconds since the year 1.</summary>
    public double StartTime;

    /// <summary>Seconds.</summary>
    public int Duration;

    /// <summary>Points into UnlockData. Not read by the game.</summary>
    public string UnlockKey = "";

    /// <summary>Seconds until it comes again.</summary>
    public int Cooltime;

    /// <summary>A reward text. What a box beyond the last level of the pass holds.</summary>
    public string Unknow = "";

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: ID = reader.ReadInt32(); break;
                case 0x00020001: Type = reader.ReadInt32(); break;
                case 0x00080002: Key = reader.ReadString(); break;
                case 0x000C0003: StartTime = reader.ReadDouble(); break;
                case 0x00020004: Duration = reader.ReadInt32(); break;
                case 0x00080005: UnlockKey = reader.ReadString(); break;
                case 0x00020006: Cooltime = reader.ReadInt32(); break;
                case 0x00080007: Unknow = reader.ReadString(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
