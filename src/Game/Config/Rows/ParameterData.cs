// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>A single tuning value, read through Const.</summary>
public sealed class ParameterData : ITableSerializable
{
    public string ParameterType = "";

    public string ParameterValue = "";

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00080000: ParameterType = reader.ReadString(); break;
                case 0x00080001: ParameterValue = reader.ReadString(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
