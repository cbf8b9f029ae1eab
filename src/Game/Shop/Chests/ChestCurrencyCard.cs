using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Shop.Chests;

/// <summary>The face of a card that gives coins, jewels or another plain item.</summary>
public sealed class ChestCurrencyCard : UIBase
{
    public Image icon = null!;
    public Label countT = null!;
    public Label hasT = null!;

    public void Refresh(RewardSystem.RewardData data)
    {
        var item = ItemRows.Of(data.ID);
        double held = data.ID == Const.CoinID
            ? SaveMgr.It.mainFactory.Coin.Value
            : SaveMgr.It.InventoryCtrl.GetCountByID(data.ID);
        icon.Sprite = Sprites.Find($"large_{item.IconName}") ?? item.Icon();
        icon.SetNativeSize();
        countT.Text = $"x{data.CountToString()}";
        hasT.Text = $"{LL("拥有")}{NumberSuffix.GetDoubleString(held)}";
    }
}
