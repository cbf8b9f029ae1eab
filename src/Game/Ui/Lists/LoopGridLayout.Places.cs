using Kelvory.Engine.Ui.Layout;
using Kelvory.Game.Ui.Geometry;

namespace Kelvory.Game.Ui.Lists;

/// <summary>The positions of the cells, and how many of them the view needs.</summary>
public sealed partial class LoopGridLayout : ISample
{
    public Insets m_Padding;
    public float m_Spacing;
    public Direction direction;

    /// <summary>Cells in a line: the columns of a vertical list, the rows of a horizontal one.</summary>
    public int colCount = 1;

    /// <summary>Stretches the cells so that a line of them fills the view.</summary>
    public bool expandColWidth;

    /// <summary>
    /// Spare lines at each end of the view. One is always kept, for the line that is only partly seen.
    /// </summary>
    public int m_BufferNo = 2;

    private ScrollView? m_ScrollRect;
    private int linesInPage;
    private bool inited;

    public enum Direction
    {
        Horizontal,
        Vertical,
    }

    public Vector2 ItemSize => CellPrefab.Box!.Size;

    public Vector2 CellRect => ItemSize * CellPrefab.LocalScale;

    public int PageCount => linesInPage * colCount;

    /// <summary>The maximum number of cells.</summary>
    public int InstantiateCount => PageCount + 2 * SpareLines * colCount;

    /// <summary>The rows and columns that fill the view.</summary>
    public (int x, int y) m_Page => direction == Direction.Vertical ? (linesInPage, colCount) : (colCount, linesInPage);

    /// <summary>The length of a cell in the direction of scrolling.</summary>
    public float CellSizeByDir => Math.Max(1, CellRect[(int)Along]);

    /// <summary>The sign of a move towards the list's start: the content goes to the right, or down.</summary>
    public int dirFlag => direction == Direction.Vertical ? -1 : 1;

    /// <summary>Where the first line begins, from the start of the view.</summary>
    public float ContentStartByDir => RT.AnchoredPosition[(int)Along] + m_Padding.Before(Along) * dirFlag;

    /// <summary>How far the list can be scrolled.</summary>
    public float MaxPrevPos => Math.Max(0, (RT.Size - m_ScrollRect!.Viewport.Size)[(int)Along]);

    private Axis Along => direction == Direction.Vertical ? Axis.Vertical : Axis.Horizontal;

    private Axis Across => direction == Direction.Vertical ? Axis.Horizontal : Axis.Vertical;

    private int SpareLines => Math.Max(1, m_BufferNo);

    private float LineLength => CellSizeByDir + m_Spacing;

    /// <summary>Measures the view and hides the template. Only the first call has an effect.</summary>
    public void Init()
    {
        if (inited)
            return;
        if (colCount <= 0)
        {
            Log.Error("colCount 必须大于0");
            return;
        }

        inited = true;
        if ((m_ScrollRect = Object.GetAbove<ScrollView>()) == null)
        {
            Log.Error("LoopListContent 必须在ScrollRect中使用");
            return;
        }

        // The window may still be hidden, and the view get its size from a layout.
        Layouts.RebuildNow(m_ScrollRect.Object);
        var view = m_ScrollRect.Object.Box!.Size;
        var cell = CellPrefab.Box!;
        cell.SetArchor(RectTransformUtil.Archor.LeftTop);
        CellPrefab.Active = false;
        RT.SetArchor(RectTransformUtil.Archor.LeftTop);
        (m_ScrollRect.Horizontal, m_ScrollRect.Vertical) = (Along == Axis.Horizontal, Along == Axis.Vertical);
        linesInPage = (int)MathF.Ceiling(view[(int)Along] / CellSizeByDir);
        if (expandColWidth)
            cell.SetSize(Across, (view[(int)Across] - m_Padding.Both(Across) - m_Spacing * (colCount - 1)) / colCount);
    }

    /// <summary>The anchored position of a record's cell: its top left corner, relative to the content's.</summary>
    public Vector2 getPosByIndex(int index)
    {
        var way = Cells(index / colCount, index % colCount) * (CellRect + new Vector2(m_Spacing));
        return new Vector2(m_Padding.Left + way.X, -m_Padding.Top - way.Y);
    }

    /// <summary>Arranges the cells of a template's sample as those of records would be.</summary>
    public void ShowSample()
    {
        Init();
        if (live.Count > 0 || m_ScrollRect == null)
            return;
        var samples = Object.Children.Where(child => child.Active).ToList();
        RT.Size = ContentSize(samples.Count);
        foreach (var (index, sample) in samples.Index())
        {
            sample.Box!.SetArchor(RectTransformUtil.Archor.LeftTop);
            (sample.Box!.Size, sample.Box.AnchoredPosition) = (ItemSize, getPosByIndex(index));
        }
    }

    private Vector2 Cells(int along, int across) => new Vector2(across).With(Along, along);

    private int LinesFor(int count) => (count + colCount - 1) / colCount;

    private Vector2 ContentSize(int count) => Cells(LinesFor(count), colCount) * (CellRect + new Vector2(m_Spacing))
        + new Vector2(m_Padding.Both(Axis.Horizontal), m_Padding.Both(Axis.Vertical)) - new Vector2(m_Spacing);

    private int FirstLineToKeep(int count)
    {
        float scrolled = -ContentStartByDir * dirFlag;
        int line = (int)MathF.Ceiling((scrolled - SpareLines * CellSizeByDir) / LineLength) - 1;
        return Math.Clamp(line, 0, Math.Max(0, LinesFor(count) - InstantiateCount / colCount));
    }
}
