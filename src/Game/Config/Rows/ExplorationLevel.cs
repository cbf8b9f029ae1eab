// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>One level of the exploration camp.</summary>
public sealed class ExplorationLevel : ITableSerializable
{
    public int Lv;

    public int NeedExp;

    /// <summary>Numbers joined by |.</summary>
    public string QualityWeights = "";

    /// <summary>Numbers joined by |.</summary>
    public string TypeWeights = "";

    /// <summary>Above 0 the bosses appear.</summary>
    public int BossWeight;

    /// <summary>Not read by the game.</summary>
    public string NumRange = "";

    /// <summary>Points on the map.</summary>
    public int MaxNum;

    public int RewardEnargy;

    /// <summary>Minutes.</summary>
    public int RefreshTime;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: Lv = reader.ReadInt32(); break;
                case 0x00020001: NeedExp = reader.ReadInt32(); break;
                case 0x00080002: QualityWeights = reader.ReadString(); break;
                case 0x00080003: TypeWeights = reader.ReadString(); break;
                case 0x00020004: BossWeight = reader.ReadInt32(); break;
                case 0x00080005: NumRange = reader.ReadString(); break;
                case 0x00020006: MaxNum = reader.ReadInt32(); break;
                case 0x00020007: RewardEnargy = reader.ReadInt32(); break;
                case 0x00020008: RefreshTime = reader.ReadInt32(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
