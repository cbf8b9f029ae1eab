using Kelvory.Game.Config;
using Kelvory.Game.Managers;
using Kelvory.Game.Managers.Tooltips;
using Kelvory.Game.Rewards;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Messages;
using Kelvory.Game.Ui.Tooltips;

namespace Kelvory.Game.Ui;

/// <summary>
/// The reward popup, item tooltips and the toast for a shortage. An offset leads from the target's centre to the tip of
/// the tooltip's arrow.
/// </summary>
public sealed partial class UIManager
{
    /// <summary>The tooltip that all share; null before its first use.</summary>
    public ItemUIDetailContent? itemMassage { get; private set; }

    /// <summary>A second one for skills, which can show along with the first.</summary>
    public ItemUIDetailContent? skillMassage { get; private set; }

    /// <summary>
    /// Shows what has just been granted, if anything. From a window on the front layer, pass that layer.
    /// </summary>
    /// <param name="granted">Nothing is shown for an empty list.</param>
    /// <param name="layer">Where the popup opens.</param>
    /// <param name="onClosed">Runs when the popup closes, or at once if there is nothing to show.</param>
    public void ShowRewards(
        List<RewardSystem.RewardData> granted, UILayer layer = UILayer.middle, Action? onClosed = null)
    {
        if (granted.Count == 0)
        {
            onClosed?.Invoke();
            return;
        }

        OpenWhenFree<RewardResultContent>(layer, (popup, _) =>
        {
            popup.SetData(granted);
            popup.Closed += onClosed;
        });
    }

    public void ShowRewardDataDetail(RewardSystem.RewardData reward, IPlaced target, Vector2 offset)
    {
        if (InstructorItems.IsCard(reward.ID))
            ShowInstructorDetail(ItemRows.Of(reward.ID).TypeID, target, offset);
        else
            ShowCustomItemPreview(Res.GetPrefab<ItemUIDetailContent_RewardItem>()!, target, offset).Show(reward);
    }

    /// <summary>Shows what a box holds, above it.</summary>
    public void ShowRewardList(List<RewardSystem.RewardData> rewards, IPlaced box) => ShowCustomItemPreview(
        Templates.Load<ItemListView>("Widgets/Items/BoxPreview")!, box, new Vector2(0, box.Object.Box!.Size.Y / 2))
        .Show(rewards);

    public void ShowInstructorDetail(int instructorId, IPlaced target, Vector2 offset) =>
        ShowCustomItemPreview(Res.GetPrefab<ItemUIInstructorOverrideDetailContent>()!, target, offset)
            .Show(instructorId);

    public void ShowInstructorSkillDetail(int instructorId, IPlaced target, Vector2 offset) =>
        (skillMassage ??= NewTooltip())
            .ShowCustom(Res.GetPrefab<ItemUIDetailContent_InstructorSkill>()!, target, offset).Show(instructorId);

    /// <summary>Shows a copy of any template as the bubble, for the caller to fill.</summary>
    public T ShowCustomItemPreview<T>(T template, IPlaced target, Vector2 offset)
        where T : Component => (itemMassage ??= NewTooltip()).ShowCustom(template, target, offset);

    /// <summary>Shows only the item's name and description.</summary>
    public void ShowItemDetail(RewardSystem.RewardData reward, IPlaced target, Vector2 offset)
    {
        var item = ItemRows.Of(reward.ID);
        itemMassage ??= NewTooltip();
        itemMassage.Show(item.ColouredName(), LanguageConfig.Get(item.DescriptionKey), target, offset);
    }

    public void ForceCloseItemDetail() => itemMassage?.ForceClose();

    /// <summary>Says in a toast that the player has too little of an item.</summary>
    public TipsContent? ShowItemEnoughTips(int itemID) =>
        ShowTips(LanguageConfig.Format("资源不足", ItemRows.Of(itemID).ColouredName()));

    private ItemUIDetailContent NewTooltip() => Res.GetPrefab<ItemUIDetailContent>()!.Copy(GetLayerRoot(UILayer.front));
}
