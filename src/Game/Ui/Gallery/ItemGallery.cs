/*
 * Fills one list with a slot for each row of the item table, then dresses the prepared slots one
 * by one through their own setters. The slots are picked by fixed index, so states needs at least
 * seven, in the template's order.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Rewards;
using Kelvory.Game.Ui.Items;
using static Kelvory.Game.Ui.Geometry.RectTransformUtil;

namespace Kelvory.Game.Ui.Gallery;

/// <summary>Fills the gallery's page of items with what only code can show: all items, and a slot's tags.</summary>
public sealed class ItemGallery : Component, ISample
{
    private const int ChooseOne = 212;

    public ItemListView all = null!;
    public List<InventoryItemUI> states = [];

    public void ShowSample()
    {
        int[] counts = [1, 12, 999, 45_600, 123_456_789];
        // The counts repeat every five rows; rows 0, 5, 10 get 1, which hides their count.
        all.Show(
            [.. TableManager.It.table.ItemData.Select((row, i) => new RewardSystem.RewardData(row.ID, counts[i % 5]))],
            hideCountEq1: true);

        var range = new ConfigUtil.IntDesc("1-5");
        states[0].SetQuality(sprite: null);
        states[0].SetLevel(7);
        states[1].SetLevel(range);
        states[1].SetCount(range);
        states[2].SetTag(Archor.RightTop, new Vector2(52), Sprites.Get("star"), Sprites.Get("btn_round_blue"));
        states[3].SetIconMat(Look.Grey);
        states[4].SetCount(1_280_000);
        // With -1 the slot keeps an empty frame; 0 below shows the first choice.
        ItemListView.AppendShowItemByType8(states[5], new RewardSystem.RewardData(ChooseOne, 1), selectIndex: -1);
        ItemListView.AppendShowItemByType8(states[6], new RewardSystem.RewardData(ChooseOne, 1), selectIndex: 0);
    }
}
