using Kelvory.Game.Rewards;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Activities.Exchange;

/// <summary>One row of an exchange.</summary>
public sealed class ExchangeUIItem : UIBase
{
    public Label leftCountT = null!;
    public ItemListView costItem = null!;
    public ItemListView rewardItem = null!;
    public FuncButton funcButton = null!;

    public void SetData(int exchangeID, Action onClick)
    {
        var row = ExchangeShop.Row(exchangeID);
        int left = ExchangeShop.LeftCount(exchangeID);
        costItem.Show(RewardSystem.ParseArray(row.Cost));
        rewardItem.Show(RewardSystem.ParseArray(row.Reward));
        leftCountT.Text = $"{left}/{row.LimitCount}";
        funcButton.SetGray(left <= 0);
        funcButton.AddListener(onClick);
    }
}
