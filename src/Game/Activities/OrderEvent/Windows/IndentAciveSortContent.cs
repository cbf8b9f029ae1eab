/*
 * Hands the board to the list and the player's entry to a separate line. Before the first event
 * there is no record, so the list is empty and that line hides itself. The nested podium shows the
 * first three entries in the order given, so its board must already be sorted.
 */
namespace Kelvory.Game.Activities.OrderEvent.Windows;

/// <summary>The page of the ranking, with the player's own line below.</summary>
public sealed class IndentAciveSortContent : IndentActivePage
{
    public IndentAciveSortItem myItem = null!;

    public override void RefreshView()
    {
        itemList.ShowDatas(system.GetData()?.items ?? []);
        myItem.ShowPlayer(system.GetData());
    }

    /// <summary>The podium of the first three.</summary>
    [Record]
    public sealed class SperSortItemContent
    {
        public SceneObject root = null!;
        public IndentAciveSortItem first = null!;
        public IndentAciveSortItem second = null!;
        public IndentAciveSortItem third = null!;

        public void Show(List<IndentActiveSystem.ItemData> board)
        {
            // A board of two entries yields null for the third step, which hides it.
            foreach (var (index, step) in new[] { first, second, third }.Index())
                step.UpdateData(index, board.ElementAtOrDefault(index));
        }
    }
}
