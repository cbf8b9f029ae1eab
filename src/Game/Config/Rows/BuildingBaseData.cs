// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>An area of the home: when it can be built and at what price.</summary>
public sealed class BuildingBaseData : ITableSerializable
{
    public int ID;

    /// <summary>A language key.</summary>
    public string NameKey = "";

    /// <summary>It stands for free from its era on.</summary>
    public bool IsDefaultUnlock;

    /// <summary>The area that must stand first; 0 none.</summary>
    public int PreviousBuildingID;

    /// <summary>Points into EvolutionData.</summary>
    public int NeedAge;

    /// <summary>The home level that building needs.</summary>
    public int FactoryLevel;

    /// <summary>A big number as text.</summary>
    public string NeedSpendCoin = "";

    /// <summary>Seconds of building.</summary>
    public int NeedSpendTime;

    /// <summary>Points into InstructorBaseData.</summary>
    public int InstructorID;

    public int QueueCapacity;

    /// <summary>Slots at the first rank.</summary>
    public int InitialCapacityLevel;

    /// <summary>A sprite's name. Not read by the game.</summary>
    public string TrainingIcon = "";

    /// <summary>A sprite's name.</summary>
    public string PreviewIcon = "";

    /// <summary>A sprite's name. By era, from 1. Not read by the game.</summary>
    public List<string> OverrideTrainingIcons = [];

    /// <summary>A sprite's name. By era, from 1.</summary>
    public List<string> OverridePreviewIcons = [];

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: ID = reader.ReadInt32(); break;
                case 0x00080001: NameKey = reader.ReadString(); break;
                case 0x00090002: IsDefaultUnlock = reader.ReadBool(); break;
                case 0x00020003: PreviousBuildingID = reader.ReadInt32(); break;
                case 0x00020004: NeedAge = reader.ReadInt32(); break;
                case 0x00020005: FactoryLevel = reader.ReadInt32(); break;
                case 0x00080006: NeedSpendCoin = reader.ReadString(); break;
                case 0x00020007: NeedSpendTime = reader.ReadInt32(); break;
                case 0x00020008: InstructorID = reader.ReadInt32(); break;
                case 0x00020009: QueueCapacity = reader.ReadInt32(); break;
                case 0x0002000A: InitialCapacityLevel = reader.ReadInt32(); break;
                case 0x0008000B: TrainingIcon = reader.ReadString(); break;
                case 0x0008000C: PreviewIcon = reader.ReadString(); break;
                case 0x006C000D: OverrideTrainingIcons.Add(reader.ReadString()); break;
                case 0x006C000E: OverridePreviewIcons.Add(reader.ReadString()); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
