// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>One day of the sign-in.</summary>
public sealed class SignInData : ITableSerializable
{
    public int Index;

    /// <summary>A language key.</summary>
    public string NameKey = "";

    /// <summary>A reward text. In the first week.</summary>
    public string Reward = "";

    /// <summary>A reward text. In later weeks.</summary>
    public string DefaultReward = "";

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: Index = reader.ReadInt32(); break;
                case 0x00080001: NameKey = reader.ReadString(); break;
                case 0x00080002: Reward = reader.ReadString(); break;
                case 0x00080003: DefaultReward = reader.ReadString(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
