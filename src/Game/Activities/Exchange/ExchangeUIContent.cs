using Kelvory.Game.Activities.Moles;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Lists;

namespace Kelvory.Game.Activities.Exchange;

/// <summary>A list of exchanges for one currency. It is put into a message box.</summary>
public sealed class ExchangeUIContent : UIBase, ISample
{
    public Image costIcon = null!;
    public Label costT = null!;
    public ExchangeUIItem itemPrefab = null!;

    private int costID;
    private List<int> exchangeIDs = [];

    private CopyList<ExchangeUIItem> items => field ??= new(itemPrefab);

    public void Show(int costID, List<int> exchangeIDs)
    {
        (this.costID, this.exchangeIDs) = (costID, exchangeIDs);
        RefreshView();
    }

    public override void RefreshView()
    {
        costIcon.Sprite = ItemRows.Of(costID).Icon();
        costT.Text = $"{SaveMgr.It.InventoryCtrl.GetCountByID(costID)}";
        items.Show(exchangeIDs, (row, id) => row.SetData(id, () => Exchange(id)));
    }

    void ISample.ShowSample() => Show(MoleCtrl.ScoreID, [1, 2, 3, 4, 5]);

    private void Exchange(int id)
    {
        if (ExchangeShop.Exchange(id) is { } granted)
            UIManager.It.ShowRewards(granted, UILayer.front);
        else if (ExchangeShop.LeftCount(id) <= 0)
            UIManager.It.ShowTips(LL("购买次数已用完"));
        else
            UIManager.It.ShowItemEnoughTips(ExchangeShop.CostOf(id).ID);
        RefreshView();
    }
}
