// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>A point that can appear on the exploration map.</summary>
public sealed class ExplorationTask : ITableSerializable
{
    public int ID;

    /// <summary>The camp's level.</summary>
    public int Lv;

    /// <summary>1 gathering, 2 battle, 9 boss.</summary>
    public int Type;

    public int Quality;

    public int NeedTeamCount;

    public int CostEnargy;

    /// <summary>A count description, such as 3-8. Seconds one way.</summary>
    public string NeedTimeRange = "";

    /// <summary>A count description, such as 3-8.</summary>
    public string NeedBattleForce = "";

    /// <summary>0 stays for ever.</summary>
    public int TimeLimit;

    public int RewardExp;

    /// <summary>A reward text.</summary>
    public string Rewards = "";

    /// <summary>Language keys joined by |.</summary>
    public string NameKey = "";

    /// <summary>Points into GameMailData.</summary>
    public int MailID;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: ID = reader.ReadInt32(); break;
                case 0x00020001: Lv = reader.ReadInt32(); break;
                case 0x00020002: Type = reader.ReadInt32(); break;
                case 0x00020003: Quality = reader.ReadInt32(); break;
                case 0x00020004: NeedTeamCount = reader.ReadInt32(); break;
                case 0x00020005: CostEnargy = reader.ReadInt32(); break;
                case 0x00080006: NeedTimeRange = reader.ReadString(); break;
                case 0x00080007: NeedBattleForce = reader.ReadString(); break;
                case 0x00020008: TimeLimit = reader.ReadInt32(); break;
                case 0x00020009: RewardExp = reader.ReadInt32(); break;
                case 0x0008000A: Rewards = reader.ReadString(); break;
                case 0x0008000B: NameKey = reader.ReadString(); break;
                case 0x0002000C: MailID = reader.ReadInt32(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
