/*
 * Ties the gift to its home screen button: visibility, red point and countdown all come from
 * IAPRewardCtrl, whose offer is set up in OnStarted.
 */
using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Ui.Texts;

namespace Kelvory.Game.Shop.ThreeDayGift;

/// <summary>Opens the three-day gift, and counts down its offer.</summary>
public sealed class ThreeDayHomeButton() : HomeButton(E_unlock.特惠礼包)
{
    private readonly Shown<long> shown = new();

    public override Button Button => Home.btnIAPReward;

    public override bool HasRedPoint => IAPRewardCtrl.CheckRedPoint();

    protected override bool IsOffered => IAPRewardCtrl.IsShown;

    public override void OnStarted() => IAPRewardCtrl.Init();

    public override void Draw()
    {
        bool isOffered = IAPRewardCtrl.GetLeftTime(out int left);
        // The label is rewritten only when the displayed units change. Once the gift is bought,
        // left is 0 and the text becomes empty.
        if (shown.Changes(Countdown.InTwoUnits(left)))
            Home.btnIAPRewardT.Text = isOffered ? Time.TimeString(shown.Values) : "";
    }

    protected override void Enter() => UIManager.It.Open<IAPRewardContent>(UILayer.front);
}
