/*
 * Exercises the two list layouts: LoopGridLayout, which shows long lists with a few reused cells
 * inside a ScrollView, and RingLayout, which sets its cells on an arc. Grid and Ring build them
 * with a cell prefab, and InitDatas then hands over the records made by Records. The nested Cell
 * counts its refreshes, and its Data and Index tell which record a cell stands for.
 */
using System.Numerics;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Ui;
using Kelvory.Engine.Ui.Controls;
using Kelvory.Engine.Ui.Layout;
using Kelvory.Game.Ui.Lists;
using Direction = Kelvory.Game.Ui.Lists.LoopGridLayout.Direction;

namespace Kelvory.Game.Tests.Ui.Widgets;

public sealed class ListTests : WidgetTest
{
    /// <summary>
    /// Three across with a buffer of 2 gives 7 lines, or 21 cells, whether there are 100 or 1000
    /// records. One across without a buffer gives 5. With 20 records there is one cell for each,
    /// and with none the grid stays empty.
    /// </summary>
    [Theory]
    [InlineData(Direction.Vertical, 3, 2, 1000, 21)]
    [InlineData(Direction.Horizontal, 3, 2, 100, 21)]
    [InlineData(Direction.Vertical, 1, 0, 50, 5)]
    [InlineData(Direction.Vertical, 3, 2, 20, 20)]
    [InlineData(Direction.Vertical, 3, 2, 0, 0)]
    public void Wherever_the_view_jumps_a_few_cells_show_all_records_in_it(
        Direction direction, int across, int buffer, int count, int cells)
    {
        var grid = Grid(direction, across, buffer);
        var view = grid.Object.GetAbove<ScrollView>()!;
        grid.InitDatas(Records(count));
        foreach (float share in (float[])[0, .01f, .02f, .5f, .49f, 1, .97f, .13f, 0])
        {
            // Vertical positions run from 1 at the top down to 0, so share 0 is the start of the
            // list in both directions. The shares mix small steps with long jumps, forwards and
            // back.
            view.NormalizedPosition = new Vector2(share, 1 - share);
            Frames(1);
            // Grown by half a cell of 200, so that a cell counts as seen as soon as its edge
            // reaches into the view.
            var seen = view.Viewport.Bounds().Grown(100);
            foreach (int index in Enumerable.Range(0, count))
            {
                // getPosByIndex gives the upper left corner; half a cell right and down from it is
                // the middle.
                var middle = grid.Object.ToWorld(grid.getPosByIndex(index) + new Vector2(100, -100));
                if (!seen.Contains(middle))
                    continue;
                Assert.True(grid.TryGetItem(index, out var cell), $"record {index} at {share}");
                Assert.Equal(($"r{index}", true), (cell.Get<Cell>()!.Data as string, cell.Active));
                Assert.InRange(Vector2.Distance(middle, PlaceOf(cell)), 0, .1);
            }
        }

        // The prefab is itself a child of the grid and is not counted.
        Assert.Equal(cells, grid.Object.Children.Count - 1);
    }

    [Fact]
    public void A_line_is_brought_to_the_top_rests_without_binding_and_reports_its_click()
    {
        var grid = Grid(Direction.Vertical, 3);
        int clicked = -1;
        grid.OnItemClick = index => clicked = index;
        grid.InitDatas(Records(100));
        // 61 is 20 * 3 + 1, so the record stands in the middle column of its line.
        grid.ShowIndexInScreen(61, .2f);
        Play(.5);
        int bindings = grid.Object.AllBelow<Cell>().Sum(cell => cell.Bindings);
        Play(.5);
        // The view reaches 300 up from its middle, so this point lies 50 below its upper edge,
        // inside the line brought to the top.
        Click(PlaceOf(grid.Object.Parent!) + new Vector2(0, 250));

        Assert.Equal(61, clicked);
        Assert.Equal(bindings, grid.Object.AllBelow<Cell>().Sum(cell => cell.Bindings));
        Assert.False(grid.TryGetItem(0, out _));
    }

    [Fact]
    public void Records_can_be_replaced_taken_out_and_put_back()
    {
        var grid = Grid(Direction.Vertical, 3);
        grid.InitDatas(Records(100));
        grid.ShowIndexInScreen(50);
        List<string> records = ["a", "b", "c", "d"];
        // Replacing 100 records by 4 while scrolled far down must bring the view back to where the
        // few can be seen.
        grid.InitDatas(records);
        Assert.Equal("abcd", Shown());

        // Hides the cell and leaves the list alone, which is why UpdateShow(1) can bring "b" back
        // below.
        grid.DeleteShow(1);
        records[2] = "C";
        grid.UpdateShow(2);
        // Index 4 is past the last record, 3, and must change nothing.
        grid.UpdateShow(4);
        Assert.Equal("aCd", Shown());
        grid.UpdateShow(1);
        records.RemoveAt(3);
        grid.UpdateAllShow();
        Assert.Equal("abC", Shown());

        // Sorted by Index, because reused cells need not be children in the order of their
        // records.
        string Shown() => string.Concat(
            grid.Object.AllBelow<Cell>(hidden: false).OrderBy(cell => cell.Index).Select(cell => cell.Data));
    }

    [Fact]
    public void A_grid_without_columns_or_a_view_says_so_and_shows_nothing()
    {
        Grid(Direction.Vertical, 0).InitDatas(Records(3));
        ExpectError("colCount 必须大于0");
        Boxed(100, 100).Add<LoopGridLayout>().InitDatas(Records(3));
        ExpectError("必须在ScrollRect中使用");
        Frames(2);
    }

    /// <summary>
    /// A full circle is divided by the count, as its ends meet: 360 / 4 puts index 1 at -180 + 90 =
    /// -90. An arc is divided by one less, so that the last cell sits on its end: 90 / 2 puts index
    /// 2 at 90. A single cell stays at the start. Angle 0 points up, and positive angles turn to
    /// the left.
    /// </summary>
    [Theory]
    [InlineData(-180, 180, 4, 1, 400, 0, -90)]
    [InlineData(0, 90, 3, 2, -400, 0, 90)]
    [InlineData(0, 90, 1, 0, 0, 400, 0)]
    public void A_ring_closes_and_an_arc_uses_both_ends(int from, int to, int count, int index, int x, int y, int angle)
    {
        var ring = Ring();
        (ring.AngleRange, ring.apply_rotation) = (new Vector2(from, to), true);
        ring.InitDatas(Records(count));
        var cell = ring.getItem(index).GO;
        Assert.Equal((new Vector2(x, y), angle), (cell.LocalPosition, cell.LocalRotation));
    }

    /// <summary>
    /// The light starts on cell 0 and goes whole rounds plus the way to the target: 26 = 3 * 8 + 2,
    /// 12 = 4 * 3 and 13 = 6 * 2 + 1. The starting cell is reported too, hence the one taken off
    /// the count.
    /// </summary>
    [Theory]
    [InlineData(8, 2, 26)]
    [InlineData(3, 0, 12)]
    [InlineData(2, 1, 13)]
    public void The_light_stops_on_its_target(int count, int target, int steps)
    {
        var ring = Ring();
        ring.InitDatas(Records(count));
        List<int> lit = [];
        var spin = ring.RewardAnim(target, cell => lit.Add(cell.Index));
        Play(5);
        Assert.Equal((true, target, steps), (spin.IsCompletedSuccessfully, lit[^1], lit.Count - 1));
    }

    private static List<string> Records(int count) => [.. Enumerable.Range(0, count).Select(index => $"r{index}")];

    private static SceneObject NewCell(SceneObject list) =>
        Boxed(200, 200, list).Add<Image>().Object.Add<Cell>().Object;

    private static RingLayout Ring()
    {
        var ring = Boxed(100, 100).Add<RingLayout>();
        ring.CellPrefab = NewCell(ring.Object);
        return ring;
    }

    /// <summary>
    /// Cells of 200 with a spacing of 10 repeat every 210 units in a view of 600. The grid has to
    /// be the content of the view, since scrolling moves that.
    /// </summary>
    private static LoopGridLayout Grid(Direction direction, int across, int buffer = 2)
    {
        var view = Boxed(600, 600).Add<ScrollView>();
        var grid = Boxed(100, 100, view.Object).Add<LoopGridLayout>();
        (view.Content, grid.CellPrefab) = (grid.RT, NewCell(grid.Object));
        (grid.direction, grid.colCount, grid.m_BufferNo) = (direction, across, buffer);
        (grid.m_Spacing, grid.m_Padding) = (10, new Insets(20));
        return grid;
    }

    private sealed class Cell : ClickableListItem
    {
        internal int Bindings { get; private set; }

        public override void RefreshView() => Bindings++;
    }
}
