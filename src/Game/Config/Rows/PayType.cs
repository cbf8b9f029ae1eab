// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>A way to pay for a shop row: IAA is an advert, IAP a purchase.</summary>
public enum PayType
{
    None = 0,
    Free = 1,
    Jewel = 2,
    IAA = 3,
    IAP = 4,
}
