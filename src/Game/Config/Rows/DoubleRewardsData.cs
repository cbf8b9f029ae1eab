// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>Double income for an advert; a single row, times in seconds.</summary>
public sealed class DoubleRewardsData : ITableSerializable
{
    public int OnceTime;

    public int MaxTime;

    /// <summary>Adverts for one box.</summary>
    public int BoxNeedTimes;

    /// <summary>A reward text with a single entry.</summary>
    public string Award = "";

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: OnceTime = reader.ReadInt32(); break;
                case 0x00020001: MaxTime = reader.ReadInt32(); break;
                case 0x00020002: BoxNeedTimes = reader.ReadInt32(); break;
                case 0x00080003: Award = reader.ReadString(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
