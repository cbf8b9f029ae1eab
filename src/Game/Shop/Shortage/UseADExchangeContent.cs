using Kelvory.Game.Rewards;
using Kelvory.Game.Shell.Ads;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Shop.Shortage;

/// <summary>Offers time cards for an advert.</summary>
public sealed class UseADExchangeContent : UIPanelModule
{
    public ItemListView listView = null!;
    public Label tipsT = null!;
    public RewardAdsButton btnAd = null!;

    /// <param name="rewards">What is offered.</param>
    /// <param name="tips">The text above it.</param>
    /// <param name="callback">Grants and counts.</param>
    public void SetData(List<RewardSystem.RewardData> rewards, string tips, Action callback)
    {
        listView.ShowOffer(rewards);
        tipsT.Text = tips;
        btnAd.Init(RewardAdsButton.E_ad.upgrade_rank_jump, LL("获取"), () =>
        {
            callback();
            Panel.Close();
        });
    }
}
