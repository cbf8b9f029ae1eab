// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>One text in all languages, read through LanguageConfig.</summary>
public sealed class LanguageData : ITableSerializable
{
    public string LanguageKey = "";

    public string Chinese = "";

    public string English = "";

    public string ChineseTraditional = "";

    public string Korean = "";

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00080000: LanguageKey = reader.ReadString(); break;
                case 0x00080001: Chinese = reader.ReadString(); break;
                case 0x00080002: English = reader.ReadString(); break;
                case 0x00080003: ChineseTraditional = reader.ReadString(); break;
                case 0x00080004: Korean = reader.ReadString(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
