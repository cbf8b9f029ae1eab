using Kelvory.Game.Config;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Ads;
using Kelvory.Game.Ui.Buttons;

namespace Kelvory.Game.Rewards.Online;

/// <summary>Base of both windows of the gifts for time played: a button to claim, and one to claim more.</summary>
public abstract class OnlineRewardWindow : UIPanelModule, ISample
{
    public FuncButton btnFree = null!;
    public RewardAdsButton btnAd = null!;

    protected static OnlineRewardSystem system => GameApp.GetSystem<OnlineRewardSystem>();

    /// <summary>Whether the window closes once a gift has been claimed.</summary>
    protected abstract bool ClosesAfterClaim { get; }

    public override void OnInit() => btnFree.AddListener(() => Claim(afterAdvert: false));

    public override void RefreshView()
    {
        string title = system.IsFinishAll()
            ? LL("今日已完成")
            : LanguageConfig.Format("N倍领取", system.GetAdRewardMutil(system.GetRewardIndex()));
        btnAd.Init(RewardAdsButton.E_ad.onlineReward, title, () => Claim(afterAdvert: true));
        btnAd.SetCD(!system.IsDue);
        btnFree.SetGray(!system.IsDue);
    }

    void ISample.ShowSample() => RefreshView();

    private void Claim(bool afterAdvert)
    {
        if (system.Claim(afterAdvert) is not { } granted)
        {
            UIManager.It.ShowTips(system.IsFinishAll() ? LL("今日已完成") : LL("在线时间不足"));
            return;
        }

        if (ClosesAfterClaim)
            Panel.Close();
        else
            RefreshView();
        UIManager.It.ShowRewards(granted, UILayer.front);
    }
}
