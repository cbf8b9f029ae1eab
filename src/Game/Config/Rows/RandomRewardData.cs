// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>The offers that drift by on the home screen; a single row, times in seconds.</summary>
public sealed class RandomRewardData : ITableSerializable
{
    public int CooldownTime;

    /// <summary>The pause varies by so much either way.</summary>
    public int CoolingTimeAdjustment;

    /// <summary>How long an offer waits.</summary>
    public int EntryDuration;

    /// <summary>Not read by the game.</summary>
    public List<int> TypeWeight = [];

    /// <summary>Not read by the game.</summary>
    public int MoneyRewardCoefficient;

    /// <summary>Not read by the game.</summary>
    public string MoneyDetailIllustration = "";

    /// <summary>The share by which training is shorter.</summary>
    public float AccelerateTrainingTimeReduction;

    public int AccelerateDuration;

    /// <summary>Not read by the game.</summary>
    public string AccelerateDetailIllustration = "";

    /// <summary>The share added to the income.</summary>
    public float DoubleRate;

    public int DoubleDuration;

    /// <summary>Not read by the game.</summary>
    public string DoubleDetailIllustration = "";

    public int CarnivalTime;

    /// <summary>The chance that a payment is not doubled.</summary>
    public float CarnivalRate;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: CooldownTime = reader.ReadInt32(); break;
                case 0x00020001: CoolingTimeAdjustment = reader.ReadInt32(); break;
                case 0x00020002: EntryDuration = reader.ReadInt32(); break;
                case 0x00660003: TypeWeight.Add(reader.ReadInt32()); break;
                case 0x00020004: MoneyRewardCoefficient = reader.ReadInt32(); break;
                case 0x00080005: MoneyDetailIllustration = reader.ReadString(); break;
                case 0x00070006: AccelerateTrainingTimeReduction = reader.ReadFloat(); break;
                case 0x00020007: AccelerateDuration = reader.ReadInt32(); break;
                case 0x00080008: AccelerateDetailIllustration = reader.ReadString(); break;
                case 0x00070009: DoubleRate = reader.ReadFloat(); break;
                case 0x0002000A: DoubleDuration = reader.ReadInt32(); break;
                case 0x0008000B: DoubleDetailIllustration = reader.ReadString(); break;
                case 0x0002000C: CarnivalTime = reader.ReadInt32(); break;
                case 0x0007000D: CarnivalRate = reader.ReadFloat(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
