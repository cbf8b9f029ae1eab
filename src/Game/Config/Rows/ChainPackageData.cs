// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>Packs that are taken one after the other.</summary>
public sealed class ChainPackageData : ITableSerializable
{
    public int ID;

    /// <summary>1 statue chain, 2 chest chain.</summary>
    public int Type;

    /// <summary>A language key.</summary>
    public string TitleKey = "";

    /// <summary>Points into ShopData.</summary>
    public List<int> PackageList = [];

    public int PriceShow;

    public void Deserialize(TableReader reader)
    {
        while (reader.ReadTag(out uint tag))
        {
            switch (tag)
            {
                case 0x00020000: ID = reader.ReadInt32(); break;
                case 0x00020001: Type = reader.ReadInt32(); break;
                case 0x00080002: TitleKey = reader.ReadString(); break;
                case 0x00660003: PackageList.Add(reader.ReadInt32()); break;
                case 0x00020004: PriceShow = reader.ReadInt32(); break;
                default: reader.SkipFiled(tag); break;
            }
        }
    }
}
