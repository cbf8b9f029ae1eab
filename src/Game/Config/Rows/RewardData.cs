// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>What a chest or pack holds: one draw from each of its groups.</summary>
public sealed class RewardData : ITableSerializable
{
    public int ID;

    /// <summary>Every so many openings draw from the special groups; 0 never.</summary>
    public int UseSperCount;

    /// <summary>A remark for designers.</summary>
    public string ProgrammedDesc = "";

    /// <summary>Points into RewardInfoData.InfoID.</summary>
    public List<int> RewardInfoIDs = [];

    /// <summary>Points into RewardInfoData.InfoID.</summary>
    public List<int> SpecialRewardInfoIDs = [];

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: ID = reader.ReadInt32(); break;
                case 0x00020001: UseSperCount = reader.ReadInt32(); break;
                case 0x00080002: ProgrammedDesc = reader.ReadString(); break;
                case 0x00660003: RewardInfoIDs.Add(reader.ReadInt32()); break;
                case 0x00660004: SpecialRewardInfoIDs.Add(reader.ReadInt32()); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
