// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>When a feature opens.</summary>
public sealed class UnlockData : ITableSerializable
{
    /// <summary>A member of E_unlock.</summary>
    public string Key = "";

    /// <summary>A member of ECondition, where each is explained.</summary>
    public string condition1 = "";

    /// <summary>The value at which condition1 holds, such as the home level.</summary>
    public int param1;

    /// <summary>A second condition that must hold too; empty for none.</summary>
    public string condition2 = "";

    /// <summary>The value at which condition2 holds.</summary>
    public int param2;

    /// <summary>1 opens it with its tutorial, on the home screen.</summary>
    public int backHome;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00080000: Key = reader.ReadString(); break;
                case 0x00080001: condition1 = reader.ReadString(); break;
                case 0x00020002: param1 = reader.ReadInt32(); break;
                case 0x00080003: condition2 = reader.ReadString(); break;
                case 0x00020004: param2 = reader.ReadInt32(); break;
                case 0x00020005: backHome = reader.ReadInt32(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
