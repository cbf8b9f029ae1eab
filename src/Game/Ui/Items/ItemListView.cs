using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Geometry;
using static Kelvory.Game.Ui.Geometry.RectTransformUtil;

namespace Kelvory.Game.Ui.Items;

/// <summary>
/// Shows rewards in slots, which it creates on demand and reuses. Templates write it as ItemRow or ItemGrid.
/// </summary>
public sealed class ItemListView : UIBase, ISample
{
    private const int ChooseOneType = 8;

    /// <summary>Shown while the list is empty.</summary>
    [Optional] public Label? NullTipsT;

    public SceneObject itemContent = null!;
    public InventoryItemUI prefab = null!;

    /// <summary>The rewards that the template's preview shows, such as "(2,100)|(10,1)".</summary>
    public string sample = "";

    /// <summary>All slots made so far, also those that the current list does not need.</summary>
    public List<InventoryItemUI> itemUIs { get; private set; } = [];

    /// <summary>Called for clicks on the slots of the next list that is shown.</summary>
    public Action<InventoryItemUI, int>? AppendItemClickFunc { get; set; }

    /// <summary>Runs for each slot after it has got its usual look.</summary>
    public Action<InventoryItemUI, int>? AppendItemUpdateDataFunc { get; set; }

    /// <summary>
    /// The usual look of a reward: icon, frame and count, if it has one. Cards and chips of heroes have no frame.
    /// </summary>
    public static void DefualtShowInventoryItem(InventoryItemUI slot, RewardSystem.RewardData reward, bool hideCountEq1)
    {
        slot.Object.Active = true;
        slot.ClearAllTag();
        var item = ItemRows.Of(reward.ID);
        slot.SetIcon(item.Icon());
        if (item.ID is >= 1000 and <= 1199 && slot.img != null)
        {
            slot.SetTag(slot.img.Object, Archor.Center).Box!.Full();
            slot.img.Object.Active = false;
            slot.HideQualityImg();
        }
        else
        {
            slot.SetQuality(SpriteHelper.GetItemQualityBG(item.Quality));
        }

        if (reward is not { Count: 0, BigCount: 0 } && (!hideCountEq1 || reward.Count != 1))
            slot.SetCount($"x{reward.CountToString()}");
    }

    /// <summary>After the usual look: an item that the player chooses shows the choice, or an empty frame.</summary>
    /// <param name="slot">The slot.</param>
    /// <param name="reward">Any other kind of item is left as it is.</param>
    /// <param name="selectIndex">Below 0 while nothing is chosen.</param>
    public static void AppendShowItemByType8(InventoryItemUI slot, RewardSystem.RewardData reward, int selectIndex)
    {
        var item = ItemRows.Of(reward.ID);
        if (item.Type != ChooseOneType)
            return;
        slot.SetQuality(SpriteHelper.GetSprite("item_type8_bg"));
        slot.SetIcon(null);
        slot.ClearAllTag();
        if (selectIndex < 0)
            return;

        var choices = GameApp.GetSystem<RewardSystem>().GetFromRewardConfig(item.TypeID, isRead: true);
        if (selectIndex >= choices.Count)
        {
            Log.Error($"The item {item.ID} has no choice {selectIndex}.");
            return;
        }

        DefualtShowInventoryItem(slot, choices[selectIndex], hideCountEq1: false);
        slot.SetTag(Templates.Load("Widgets/Items/type8ItemTagPrefab"), Archor.RightTop);
    }

    /// <summary>Shows the rewards in their usual look.</summary>
    public void Show(IReadOnlyList<RewardSystem.RewardData> rewards, bool hideCountEq1 = false) =>
        Fill(rewards, (slot, reward) => DefualtShowInventoryItem(slot, reward, hideCountEq1));

    /// <summary>Shows the rewards, and a tooltip when one is tapped.</summary>
    public void ShowWithDetails(IReadOnlyList<RewardSystem.RewardData> rewards)
    {
        AppendItemClickFunc = (slot, i) => UIManager.It.ShowRewardDataDetail(rewards[i], slot, new Vector2(0, 100));
        Show(rewards);
    }

    /// <summary>
    /// Shows a slot for each element of any list; <see cref="AppendItemUpdateDataFunc"/> gives it its look.
    /// </summary>
    public void ShowT<T>(IReadOnlyList<T> items) => Fill(items, null);

    public void HideAllItem()
    {
        foreach (var slot in itemUIs)
        {
            slot.ClearAllTag();
            slot.Object.Active = false;
        }
    }

    public void ShowSample()
    {
        if (sample.Length > 0)
            Show(RewardSystem.ParseArray(sample));
    }

    private void Fill<T>(IReadOnlyList<T> items, Action<InventoryItemUI, T>? look)
    {
        HideAllItem();
        for (int i = 0; i < items.Count; i++)
        {
            if (i == itemUIs.Count)
            {
                itemUIs.Add(prefab.Copy(itemContent));
                itemUIs[i].Init(Object);
            }

            var slot = itemUIs[i];
            slot.Object.Active = true;
            look?.Invoke(slot, items[i]);
            slot.SetClick(AppendItemClickFunc);
            slot.SetRefreshFunc(AppendItemUpdateDataFunc);
            slot.UpdateData(i, items[i]);
        }

        NullTipsT?.Object.Active = items.Count == 0;
    }
}
