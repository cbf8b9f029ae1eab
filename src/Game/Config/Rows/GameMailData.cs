// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>The mails that the game itself sends.</summary>
public sealed class GameMailData : ITableSerializable
{
    public int MailID;

    /// <summary>Not read by the game.</summary>
    public EnumMailType MailType;

    /// <summary>A language key.</summary>
    public string MailTitle = "";

    /// <summary>A language key.</summary>
    public string MailDec = "";

    /// <summary>A reward text. Enclosed when the sender names no goods.</summary>
    public string MailInfo = "";

    /// <summary>1 deletes it on the next day.</summary>
    public int MailDelNextDay;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: MailID = reader.ReadInt32(); break;
                case 0x000A0001: MailType = reader.ReadEnum<EnumMailType>(); break;
                case 0x00080002: MailTitle = reader.ReadString(); break;
                case 0x00080003: MailDec = reader.ReadString(); break;
                case 0x00080004: MailInfo = reader.ReadString(); break;
                case 0x00020005: MailDelNextDay = reader.ReadInt32(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
