using Kelvory.Game.Config;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Messages;

namespace Kelvory.Game.Ui;

public sealed partial class UIManager
{
    /// <summary>Says in a toast that the player has too little of an item.</summary>
    public TipsContent? ShowItemEnoughTips(int itemID)
    {
        if (!TableManager.It.table.ItemDataByID.TryGetValue(itemID, out var item))
        {
            Log.Error($"There is no item {itemID} to be short of.");
            return null;
        }

        return ShowTips(LanguageConfig.Format("资源不足", item.ColouredName()));
    }
}
