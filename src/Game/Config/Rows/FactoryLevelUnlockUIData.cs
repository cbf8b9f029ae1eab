// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>What the home-level window announces for a level.</summary>
public sealed class FactoryLevelUnlockUIData : ITableSerializable
{
    public int Level;

    /// <summary>Points into EvolutionData. Not read by the game.</summary>
    public int NeedAge;

    /// <summary>A sprite's name.</summary>
    public string Icon1 = "";

    /// <summary>A language key.</summary>
    public string Name1 = "";

    /// <summary>A sprite's name.</summary>
    public string Icon2 = "";

    /// <summary>A language key.</summary>
    public string Name2 = "";

    /// <summary>A sprite's name.</summary>
    public string Icon3 = "";

    /// <summary>A language key.</summary>
    public string Name3 = "";

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: Level = reader.ReadInt32(); break;
                case 0x00020001: NeedAge = reader.ReadInt32(); break;
                case 0x00080002: Icon1 = reader.ReadString(); break;
                case 0x00080003: Name1 = reader.ReadString(); break;
                case 0x00080004: Icon2 = reader.ReadString(); break;
                case 0x00080005: Name2 = reader.ReadString(); break;
                case 0x00080006: Icon3 = reader.ReadString(); break;
                case 0x00080007: Name3 = reader.ReadString(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
