/*
 * Shows one day of the gift in one of three looks, chosen by the two flags that IAPRewardContent
 * passes.
 */
using Kelvory.Game.Rewards;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Shop.ThreeDayGift;

/// <summary>One day of the three-day gift.</summary>
public sealed class IAPRewardItem : UIBase
{
    [Node(".")] public Image ground = null!;
    public Label titleT = null!;
    public ItemListView itemList = null!;
    public SceneObject lockTag = null!;

    public void SetData(string name, List<RewardSystem.RewardData> rewards, bool rewarded, bool canReward)
    {
        titleT.Text = name;
        itemList.ShowOffer(rewards, rewarded);
        // The lock marks only days still to come, and a claimed day takes precedence over a
        // claimable one.
        lockTag.Active = !rewarded && !canReward;
        ground.Sprite = Sprites.Get(rewarded ? "row_done" : canReward ? "row_claim" : "row");
    }
}
