/*
 * Draws a band of ranks by its index in the table rather than from the object passed in, because a
 * band ends just before the next one starts. The rows must therefore ascend by Sort.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Rewards;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Lists;

namespace Kelvory.Game.Activities.OrderEvent.Windows;

/// <summary>A band of ranks, and what it is paid.</summary>
public sealed class IndentActiveSortRewardListItem : UIBase, LoopGridLayout.IListItem
{
    public Label indexT = null!;
    public Image indexBg = null!;
    public ItemListView rewardList = null!;

    public void Init(SceneObject datacontent)
    {
    }

    public void UpdateData(int index, object? _target)
    {
        var bands = TableManager.It.table.IndentActive_RankReward;
        int first = bands[index].Sort;
        // Starts of 1, 2 and 4 read "1", "2-3" and "4-": the last band has no successor, so its
        // end is null.
        int? last = bands.ElementAtOrDefault(index + 1)?.Sort - 1;
        indexT.Text = last == first ? $"{first}" : $"{first}-{last}";
        IndentAciveSortItem.ShowMedal(indexBg, first - 1);
        rewardList.ShowWithDetails(RewardSystem.ParseArray(bands[index].Rewards));
    }
}
