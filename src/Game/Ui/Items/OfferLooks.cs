using Kelvory.Game.Config;
using Kelvory.Game.Rewards;
using Kelvory.Game.Ui.Geometry;

namespace Kelvory.Game.Ui.Items;

/// <summary>Drawing helpers that the windows of all offers share.</summary>
public static class OfferLooks
{
    private static readonly Vector2 TooltipOffset = new(0, 100);

    /// <summary>Shows the rewards, each with its tooltip at a tap and, if they are taken, with a tick.</summary>
    public static void ShowOffer(this ItemListView list, List<RewardSystem.RewardData> rewards, bool taken = false)
    {
        list.AppendItemUpdateDataFunc = taken ? (slot, _) => slot.MarkTaken() : null;
        list.ShowWithDetails(taken ? rewards.ConvertAll(reward => reward.AsTaken()) : rewards);
    }

    public static void ShowTooltip(this InventoryItemUI slot, RewardSystem.RewardData reward) =>
        UIManager.It.ShowRewardDataDetail(reward, slot, TooltipOffset);

    public static void MarkTaken(this InventoryItemUI slot) =>
        slot.SetTag(Templates.Load("Widgets/Items/TakenTag"), RectTransformUtil.Archor.Center).Box!.Full();

    public static void MarkSelected(this InventoryItemUI slot) =>
        slot.SetTag(Templates.Load("Widgets/Items/SelectedTag"), RectTransformUtil.Archor.Center).Box!.Full();

    /// <summary>Writes what an offer is worth on its badge, the label's parent. There is no badge for 0.</summary>
    public static void ShowWorth(this Label discountT, int percent, [LanguageKey] string format = "超值描述")
    {
        discountT.Object.Parent!.Active = percent > 0;
        // Not Format: no space belongs between the number and its percent sign.
        discountT.Text = LanguageConfig.Fill(LanguageConfig.Get(format), [percent]);
    }
}
