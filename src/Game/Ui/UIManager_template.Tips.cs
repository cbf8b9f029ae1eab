using Kelvory.Game.Config;

namespace Kelvory.Game.Ui;

public partial class UIManager_template
{
    /// <summary>Tells the player something in passing.</summary>
    public void ShowTips(string tips, float time = 3) => Log.Info(tips);

    /// <summary>Tells the player that an item is short.</summary>
    public void ShowItemEnoughTips(int itemId) => ShowTips(
        LanguageConfig.Format("资源不足", LanguageConfig.Get(TableManager.It.table.ItemDataByID[itemId].NameKey)));
}
