using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Rewards.Features;

namespace Kelvory.Game.Shop.ThreeDayGift;

/// <summary>Opens the three-day gift, and counts down its offer.</summary>
public sealed class ThreeDayHomeButton() : HomeButton(E_unlock.特惠礼包)
{
    public override Button Button => Home.btnIAPReward;

    public override bool HasRedPoint => IAPRewardCtrl.CheckRedPoint();

    protected override bool IsOffered => IAPRewardCtrl.IsShown;

    public override void OnStarted() => IAPRewardCtrl.Init();

    public override void Draw() =>
        Home.btnIAPRewardT.Text = IAPRewardCtrl.GetLeftTime(out int left) ? Time.TimeString(left) : "";

    protected override void Enter() => UIManager.It.Open<IAPRewardContent>(UILayer.front);
}
