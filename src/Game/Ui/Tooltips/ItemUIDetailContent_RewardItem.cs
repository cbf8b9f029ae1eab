using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Ui.Tooltips;

/// <summary>The bubble for a reward: what it is, what it is good for and how many the player has.</summary>
public sealed class ItemUIDetailContent_RewardItem : UIBase, ISample
{
    public Label nameT = null!;
    public InventoryItemUI previewItem = null!;
    public Label hasCountT = null!;
    public Label descT = null!;

    /// <summary>Items that the inventory does not count.</summary>
    public List<int> notShowCountIds = [Const.CoinID, 91];

    /// <summary>The reward that the template's preview shows.</summary>
    public string sample = "";

    public void Show(RewardSystem.RewardData reward)
    {
        var item = ItemRows.Of(reward.ID);
        nameT.Text = LanguageConfig.Get(item.NameKey);
        nameT.Color = ColorHelper.ColorByQuality(item.Quality);
        descT.Text = LanguageConfig.Get(item.DescriptionKey);
        hasCountT.Text = notShowCountIds.Contains(reward.ID) ? "" : LanguageConfig.Get("拥有") + Held(reward.ID);
        hasCountT.Object.Active = hasCountT.Text.Length > 0;
        ItemListView.DefualtShowInventoryItem(previewItem, reward, hideCountEq1: true);
    }

    public void ShowSample() => Show(RewardSystem.Parse(sample));

    private static int Held(int id) =>
        id == Const.StarID ? SaveMgr.It.mainFactory.FactoryLevel.Value : SaveMgr.It.InventoryCtrl.GetCountByID(id);
}
