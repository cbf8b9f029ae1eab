// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>What reaching a home level pays.</summary>
public sealed class FactoryLevelReward : ITableSerializable
{
    public int Level;

    /// <summary>A reward text.</summary>
    public string Rewards = "";

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: Level = reader.ReadInt32(); break;
                case 0x00080001: Rewards = reader.ReadString(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
