using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Managers.Widgets;

/// <summary>Writes a price as what is held over what is needed, red when that is too little.</summary>
public static class Prices
{
    public static string Fraction(int held, int needed) =>
        $"{NumberSuffix.GetDoubleString(held)}/{NumberSuffix.GetDoubleString(needed)}";

    public static void ShowHeldOf(this FuncButton button, int itemId, int price)
    {
        button.ShowSubContent();
        button.spendItem.ShowHeldOf(itemId, price);
    }

    /// <summary>A price of 0 is hidden.</summary>
    public static void ShowHeldOf(this FuncButton.SpendItem slot, int itemId, int price)
    {
        int held = SaveMgr.It.InventoryCtrl.GetCountByID(itemId);
        slot.go?.Active = price > 0;
        slot.Set(ItemRows.Of(itemId).Icon(), Fraction(held, price), ColorHelper.CurrencyIsEnough(held >= price));
    }
}
