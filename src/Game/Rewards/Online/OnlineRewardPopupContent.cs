/*
 * Shows the reward of the current step above the claim buttons of the base class, and closes after
 * one claim.
 */
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Rewards.Online;

/// <summary>The popup that shows only the gift that is due.</summary>
public sealed class OnlineRewardPopupContent : OnlineRewardWindow
{
    public InventoryItemUI itemUI = null!;

    protected override bool ClosesAfterClaim => true;

    public override void RefreshView()
    {
        base.RefreshView();
        // With all gifts claimed the index equals the number of steps, so looking up its reward
        // would be out of range.
        if (system.IsFinishAll())
            return;
        var reward = RewardSystem.Parse(system.GetRewardData(system.GetRewardIndex()));
        ItemListView.DefualtShowInventoryItem(itemUI, reward, hideCountEq1: false);
    }
}
