/*
 * Works out columns and rows from the number of members, and from them both the size that the grid
 * asks for and the place of each cell. Measuring and placing share ColumnCount and RowCount, so
 * they agree. Fixed rows win over fixed columns; with neither, the columns follow from the
 * horizontal room, so the width must be settled before heights are measured or applied.
 */
using System.Numerics;
using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Ui.Layout;

/// <summary>Children in cells of one size, row by row from the top left.</summary>
public sealed class GridGroup : LayoutGroup
{
    [Kept] private Vector2 cellSize = new(100);
    [Kept] private Vector2 spacing;
    [Kept] private int columns;
    [Kept] private int rows;

    public Vector2 CellSize
    {
        get => cellSize;
        set => Set(ref cellSize, value);
    }

    public Vector2 Spacing
    {
        get => spacing;
        set => Set(ref spacing, value);
    }

    /// <summary>A fixed number of columns; 0 for as many as fit.</summary>
    public int Columns
    {
        get => columns;
        set => Set(ref columns, value);
    }

    /// <summary>A fixed number of rows, for a grid that grows sideways, column by column; 0 for none.</summary>
    public int Rows
    {
        get => rows;
        set => Set(ref rows, value);
    }

    public override void Apply(Axis axis)
    {
        int wide = ColumnCount();
        int high = RowCount(wide);
        float start = Start(axis, Room(axis) - Length(axis, axis == Axis.Horizontal ? wide : high));
        float size = cellSize[(int)axis];
        for (int i = 0; i < Members.Count; i++)
        {
            // With 3 fixed rows member 5 stands in column 1, row 2; in a grid 3 wide, in column 2,
            // row 1.
            var (column, row) = rows > 0 ? (i / high, i % high) : (i % wide, i / wide);
            int line = axis == Axis.Horizontal ? column : row;
            Place(Members[i], axis, start + line * (size + spacing[(int)axis]), size);
        }
    }

    protected override LayoutSize MeasureMembers(Axis axis)
    {
        if (Members.Count == 0)
            return default;
        // Free columns can shrink to one or spread into a single row, whatever the room is now.
        if (axis == Axis.Horizontal && columns <= 0 && rows <= 0)
            return new LayoutSize(cellSize.X, Length(axis, Members.Count));
        float length = Length(axis, axis == Axis.Horizontal ? ColumnCount() : RowCount(ColumnCount()));
        return new LayoutSize(length, length);
    }

    private int ColumnCount()
    {
        // Keeps float rounding from losing a column that just fits. One spacing is added because
        // the last cell has no gap after it: room 320, cells 100 and gaps 10 give 330 / 110 = 3.
        const float slack = .01f;
        int count = rows > 0 ? (Members.Count + rows - 1) / rows
            : columns > 0 ? columns
            : (int)((Room(Axis.Horizontal) + spacing.X + slack) / (cellSize.X + spacing.X));
        // At least 1 even without members, because RowCount divides by it.
        return Math.Max(1, Math.Min(count, Members.Count));
    }

    /// <summary>
    /// Rounds up, so 7 members in 3 columns take 3 rows.
    /// </summary>
    private int RowCount(int wide) =>
        Math.Max(1, rows > 0 ? Math.Min(rows, Members.Count) : (Members.Count + wide - 1) / wide);

    private float Length(Axis axis, int cells) => cells * cellSize[(int)axis] + (cells - 1) * spacing[(int)axis];
}
