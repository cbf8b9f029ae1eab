// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>A stronghold of the campaign map and the lasting bonus for taking it.</summary>
public sealed class Map_WorldBuffData : ITableSerializable
{
    public int ID;

    /// <summary>Not read by the game.</summary>
    public int Chapter;

    /// <summary>A language key.</summary>
    public string NameKey = "";

    /// <summary>A sprite's name.</summary>
    public string Icon = "";

    public int UnlockCondition;

    public int Power;

    /// <summary>Not read by the game.</summary>
    public int Time;

    public float ATKRate;

    public float HPRate;

    public string BuffType = "";

    public float BuffValue;

    public string Coordinates = "";

    /// <summary>A sprite's name.</summary>
    public string Picture = "";

    /// <summary>Up to five places joined by |, each a monster or hero,soldier,count. Not read by the game.</summary>
    public string Map = "";

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: ID = reader.ReadInt32(); break;
                case 0x00020001: Chapter = reader.ReadInt32(); break;
                case 0x00080002: NameKey = reader.ReadString(); break;
                case 0x00080003: Icon = reader.ReadString(); break;
                case 0x00020004: UnlockCondition = reader.ReadInt32(); break;
                case 0x00020005: Power = reader.ReadInt32(); break;
                case 0x00020006: Time = reader.ReadInt32(); break;
                case 0x00070007: ATKRate = reader.ReadFloat(); break;
                case 0x00070008: HPRate = reader.ReadFloat(); break;
                case 0x00080009: BuffType = reader.ReadString(); break;
                case 0x0007000A: BuffValue = reader.ReadFloat(); break;
                case 0x0008000B: Coordinates = reader.ReadString(); break;
                case 0x0008000C: Picture = reader.ReadString(); break;
                case 0x0008000D: Map = reader.ReadString(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
