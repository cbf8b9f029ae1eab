// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>An effect that heroes and the landmark can have.</summary>
public sealed class EffectData : ITableSerializable
{
    public string Key = "";

    /// <summary>The keyword of its rule call.</summary>
    public string FuncName = "";

    /// <summary>The arguments that come before the value.</summary>
    public string StaticParams = "";

    /// <summary>A sprite's name.</summary>
    public string Icon = "";

    /// <summary>A language key.</summary>
    public string DescKey = "";

    /// <summary>How the value is shown: 百分比 per cent, 秒 seconds, 负数 with a minus.</summary>
    public string ParamShowType = "";

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00080000: Key = reader.ReadString(); break;
                case 0x00080001: FuncName = reader.ReadString(); break;
                case 0x00080002: StaticParams = reader.ReadString(); break;
                case 0x00080003: Icon = reader.ReadString(); break;
                case 0x00080004: DescKey = reader.ReadString(); break;
                case 0x00080005: ParamShowType = reader.ReadString(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
