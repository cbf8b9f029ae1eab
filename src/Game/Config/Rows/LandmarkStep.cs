// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>One step of the era landmark: its look and its effect.</summary>
public sealed class LandmarkStep : ITableSerializable
{
    public int Step;

    /// <summary>Points into EvolutionData.</summary>
    public int NeedAge;

    /// <summary>The first step of its era.</summary>
    public bool AgeIsChange;

    /// <summary>The cap of each line during this step.</summary>
    public int LimitMaxLevel;

    /// <summary>The sum of the three levels that reaches this step.</summary>
    public int NeedTotalLevel;

    /// <summary>Points into EffectData.</summary>
    public string EffectKey = "";

    public float EffectValue;

    /// <summary>A sprite's name.</summary>
    public string Model = "";

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: Step = reader.ReadInt32(); break;
                case 0x00020001: NeedAge = reader.ReadInt32(); break;
                case 0x00090002: AgeIsChange = reader.ReadBool(); break;
                case 0x00020003: LimitMaxLevel = reader.ReadInt32(); break;
                case 0x00020004: NeedTotalLevel = reader.ReadInt32(); break;
                case 0x00080005: EffectKey = reader.ReadString(); break;
                case 0x00070006: EffectValue = reader.ReadFloat(); break;
                case 0x00080007: Model = reader.ReadString(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
