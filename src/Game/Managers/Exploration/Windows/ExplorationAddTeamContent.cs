using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Ads;
using Kelvory.Game.Shop.Vip;

namespace Kelvory.Game.Managers.Exploration.Windows;

/// <summary>Offers one more team: for good with the membership, or once for an advert.</summary>
public sealed class ExplorationAddTeamContent : UIPanelModule, ISample
{
    public SceneObject gotoVipContent = null!;
    public Button btnGotoVip = null!;
    public SceneObject AdsContent = null!;
    public RewardAdsButton btnAds = null!;

    public override void OnInit() => btnGotoVip.Clicked += () =>
    {
        Panel.Close();
        UIManager.It.Open<Panel_ExplorationVIP>();
    };

    public override void RefreshView() => gotoVipContent.Active = !GameApp.GetSystem<ExplorationVIPSystem>().IsVip();

    public override void OnClose() => AdsContent.Active = false;

    /// <summary>Offers the advert slot for one departure, unless a team is out in it.</summary>
    public void RegistorADCall(Action callback)
    {
        AdsContent.Active = !GameApp.GetSystem<ExplorationSystem>().HasWorking_withAD();
        btnAds.Init(RewardAdsButton.E_ad.exploration_ad_enter, LL("进入"), () =>
        {
            Panel.Close();
            callback();
        });
    }

    public void ShowSample() => AdsContent.Active = true;
}
