/*
 * Opens the wheel and hands it the prizes of the present home level; the red point shows while a
 * free spin or a ticket is left.
 */
using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Rewards.Features;

namespace Kelvory.Game.Activities.LuckySpin;

/// <summary>Opens the lucky spin.</summary>
public sealed class LuckySpinHomeButton() : HomeButton(E_unlock.转盘)
{
    public override Button Button => Home.btnLuckySpin;

    public override bool HasRedPoint => LuckySpinRedPoint();

    protected override void Enter()
    {
        var (rewards, weights) = LuckySpinCtrl.GetSpinData();
        // If Open returns null, there is no window to fill.
        UIManager.It.Open<LuckySpinContent>(UILayer.front)?.SetData(rewards, weights);
    }

    private static bool LuckySpinRedPoint() => LuckySpinCtrl.can_use_by_free || LuckySpinCtrl.Tickets > 0;
}
