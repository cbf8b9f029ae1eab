// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>What it takes to build an area. The game keeps no table of these.</summary>
public sealed class BuildingUnlockData : ITableSerializable
{
    public int ID;

    public bool IsDefaultUnlock;

    public int PreviousBuildingID;

    public int FactoryLevel;

    public string NeedSpendCoin = "";

    public int NeedSpendTime;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: ID = reader.ReadInt32(); break;
                case 0x00090001: IsDefaultUnlock = reader.ReadBool(); break;
                case 0x00020002: PreviousBuildingID = reader.ReadInt32(); break;
                case 0x00020003: FactoryLevel = reader.ReadInt32(); break;
                case 0x00080004: NeedSpendCoin = reader.ReadString(); break;
                case 0x00020005: NeedSpendTime = reader.ReadInt32(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
