using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Shop.Shortage;

/// <summary>Offers time cards for jewels.</summary>
public sealed class UseJewelExchangeContent : UIPanelModule
{
    public ItemListView listView = null!;
    public Label tipsT = null!;
    public FuncButton btnFunc = null!;

    /// <param name="rewards">What is offered.</param>
    /// <param name="cost">Its price in jewels.</param>
    /// <param name="tips">The text above it.</param>
    /// <param name="callback">Takes the jewels and grants.</param>
    public void SetData(List<RewardSystem.RewardData> rewards, int cost, string tips, Action callback)
    {
        listView.ShowOffer(rewards);
        tipsT.Text = tips;
        btnFunc.SetSubText($"{cost}", ColorHelper.CurrencyIsEnough(CanPay()));
        btnFunc.AddListener(() =>
        {
            if (!CanPay())
            {
                UIManager.It.ShowTips(LL("钻石不足"));
                return;
            }

            callback();
            Panel.Close();
        });

        bool CanPay() => SaveMgr.It.InventoryCtrl.HasCountByID(Const.JewelID, cost);
    }
}
