/*
 * Gives the pages of the event's window a common list, access to the event system and tables, and
 * an entrance for the cells.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Lists;

namespace Kelvory.Game.Activities.OrderEvent.Windows;

/// <summary>A page of the order event's window.</summary>
public abstract class IndentActivePage : UIBase
{
    private const float SlideDistance = 800;
    private const float SlideSeconds = .15f;
    private const float SecondsBetweenCells = .1f;

    public LoopGridLayout itemList = null!;

    protected static IndentActiveSystem system => GameApp.GetSystem<IndentActiveSystem>();

    protected static Table Tables => TableManager.It.table;

    /// <summary>Lets the cells come in from the left, one after the other.</summary>
    public void SlideIn()
    {
        foreach (var (order, cell) in itemList.m_InstantiateItems.Index())
        {
            // Computed from the index, since the cell itself may still be midway through an
            // earlier slide.
            var place = itemList.getPosByIndex(cell.Index);
            cell.RT.KillTweens();
            // A cell 200 wide starts 900 to the left of its place; the third cell sets off after
            // .2 seconds.
            cell.RT.AnchoredPosition = place - new Vector2(SlideDistance + cell.RT.Size.X / 2, 0);
            cell.RT.SlideXTo(place.X, SlideSeconds).Delay(order * SecondsBetweenCells).OnRealTime();
        }
    }
}
