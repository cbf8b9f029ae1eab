using Kelvory.Engine.Ui.Layout;
using Kelvory.Game.Config;
using Kelvory.Game.Managers;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Audio;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Geometry;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Shop.Chests;

/// <summary>The list at the end of an opening, with the offer to open as many chests again.</summary>
public sealed class ChestResult : UIBase
{
    private const int MostColumns = 5;
    private const float PopSeconds = .3f;
    private const float SecondsBetweenSlots = .05f;

    /// <summary>The open silver chest and the open gold one.</summary>
    public List<Image> resultChests = [];

    public SceneObject ribbon = null!;
    public ItemListView resultList = null!;
    public FuncButton btnOpenAgain = null!;
    public FuncButton btnReward = null!;
    public SceneObject newTagPrefab = null!;

    /// <summary>The glow behind the card of a hero.</summary>
    public SceneObject instructorTagPrefab = null!;

    private List<RewardSystem.RewardData> shown = [];

    public void Show(List<RewardSystem.RewardData> rewards, int keyId)
    {
        (shown, Object.Active) = (rewards, true);
        resultChests[0].Object.Active = keyId != Const.GoldenKey;
        resultChests[1].Object.Active = keyId == Const.GoldenKey;
        resultList.itemContent.Get<GridGroup>()!.Columns = ColumnsFor(rewards.Count);
        resultList.AppendItemUpdateDataFunc = (slot, index) => Decorate(slot, rewards[index]);
        resultList.ShowWithDetails(rewards);
        audio_controller.Instance.Play("ui_common_reward");
        PopUp(ribbon, 0);
        for (int i = 0; i < rewards.Count; i++)
            PopUp(resultList.itemUIs[i].Object, (i + 1) * SecondsBetweenSlots);
    }

    /// <summary>Shows the button if the player can pay for so many chests in the same way once more.</summary>
    public void OfferAgain(int keyId, int count, OpenChestContent2.OpenType way)
    {
        var (item, price) = way switch
        {
            OpenChestContent2.OpenType.Cost => (keyId, count),
            OpenChestContent2.OpenType.Jewel => (Const.JewelID, Chest.JewelPrice(keyId, count)),
            _ => (keyId, 0),
        };
        int held = SaveMgr.It.InventoryCtrl.GetCountByID(item);
        btnOpenAgain.Object.Active = price > 0 && held >= price;
        btnOpenAgain.ShowSpendItem(ItemRows.Of(item).Icon(), $"{held}/{price}");
    }

    /// <summary>Lets the listed rewards fly to their counters, if the list is on show.</summary>
    public void FlyRewards()
    {
        if (Object.Active)
            GameApp.GetSystem<RewardSystem>().FlyGranted(shown, resultList.itemUIs);
    }

    /// <summary>The fewest rows, filled as evenly as possible.</summary>
    private static int ColumnsFor(int count)
    {
        int rows = Math.Max(1, (count + MostColumns - 1) / MostColumns);
        return Math.Max(1, (count + rows - 1) / rows);
    }

    private static void PopUp(SceneObject part, float delay)
    {
        part.KillTweens();
        part.LocalScale = Vector2.Zero;
        part.ScaleTo(1, PopSeconds).Ease(Ease.OutBack).Delay(delay).OnRealTime();
    }

    private void Decorate(InventoryItemUI slot, RewardSystem.RewardData reward)
    {
        bool isCard = InstructorItems.IsCard(reward.ID);
        bool isFirstChips = InstructorItems.IsChip(reward.ID) && !InstructorUtil.IsOwned(ItemRows.Of(reward.ID).TypeID)
            && SaveMgr.It.InventoryCtrl.GetCountByID(reward.ID) == reward.Count;
        if (isCard)
            slot.SetTag(instructorTagPrefab, RectTransformUtil.Archor.Center).MoveToBack();
        if (isCard || isFirstChips)
            slot.SetTag(newTagPrefab, RectTransformUtil.Archor.RightTop, new Vector2(10, 14));
    }
}
