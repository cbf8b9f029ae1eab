// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
namespace Kelvory.Game.Config.Rows;

/// <summary>The occasion of a mail.</summary>
public enum EnumMailType
{
    Empty = 0,
    SystemMail1 = 1,
    SystemMail2 = 2,
    SystemMail3 = 3,
    SystemMail4 = 4,
    SystemMail5 = 5,
    IAPDiamondMail2 = 6,
    IAPDiamondMail3 = 7,
    IAPDiamondMail4 = 8,
    IAPDiamondMail5 = 9,
    IAPDiamondMail6 = 10,
    IAPManagerCoinMail1 = 11,
    IAPManagerCoinMail2 = 12,
    IAPManagerCoinMail3 = 13,
    IAPSoldierCoinMail1 = 14,
    IAPSoldierCoinMail2 = 15,
    IAPSoldierCoinMail3 = 16,
    IAPMineralsMail1 = 17,
    IAPMineralsMail2 = 18,
    IAPMineralsMail3 = 19,
    IAPGiftMail101 = 20,
    IAPGiftMail102 = 21,
    IAPGiftMail103 = 22,
    IAPGiftMail104 = 23,
}
