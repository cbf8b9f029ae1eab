using System.Numerics;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Text;
using Kelvory.Engine.Ui.Layout;

namespace Kelvory.Engine.Tests.Ui;

public class LayoutTests : CanvasTest
{
    // Children of 40 x 20 and 60 x 40; padding 10, 5, 20, 15; spacing 10.
    [Theory]
    [InlineData(true, 200, 0, 1, false, "10,5 40x20 | 60,5 60x40")]
    [InlineData(true, 200, .5f, .5f, false, "40,35 40x20 | 90,25 60x40")]
    [InlineData(true, 200, 1, 0, false, "70,65 40x20 | 120,45 60x40")]
    [InlineData(true, 200, 0, 1, true, "10,5 40x20 | 90,5 60x40")]
    [InlineData(true, 100, .5f, 1, false, "-10,5 40x20 | 40,5 60x40")]
    [InlineData(false, 200, 0, 1, false, "10,5 40x20 | 10,35 60x40")]
    [InlineData(false, 200, 1, 0, false, "140,15 40x20 | 120,45 60x40")]
    public void A_line_places_children_of_their_own_sizes(bool horizontal, float width, float alignX, float alignY,
        bool expand, string expected)
    {
        var line = Plate(Root, width, 100);
        LineGroup group = horizontal ? line.Add<HorizontalGroup>() : line.Add<VerticalGroup>();
        (group.Padding, group.Spacing) = (new Insets(10, 5, 20, 15), 10);
        (group.Alignment, group.ExpandWidth) = (new Vector2(alignX, alignY), expand);
        Plate(line, 40, 20).Box!.Pivot = new Vector2(0, .25f);
        Plate(line, 500, 500).Active = false;
        Plate(line, 60, 40);
        Frames(1);
        Assert.Equal(expected, Places(line));
    }

    // The first asks for 20 to 100 and one share of the rest, the second for 40 to 60 and three.
    [Theory]
    [InlineData(50, "0,0 20x10 | 20,0 40x10")]
    [InlineData(110, "0,0 60x10 | 60,0 50x10")]
    [InlineData(160, "0,0 100x10 | 100,0 60x10")]
    [InlineData(200, "0,0 110x10 | 110,0 90x10")]
    public void Room_goes_to_least_sizes_then_to_preferred_ones_then_to_the_flexible(float width, string expected)
    {
        var line = Plate(Root, width, 10);
        line.Add<HorizontalGroup>();
        Plate(line, 1, 10).Add(new LayoutElement { MinWidth = 20, PreferredWidth = 100, FlexibleWidth = 1 });
        Plate(line, 1, 10).Add(new LayoutElement { MinWidth = 40, PreferredWidth = 60, FlexibleWidth = 3 });
        Frames(1);
        Assert.Equal(expected, Places(line));
    }

    [Theory]
    [InlineData(0, 0, 70, "15,0 50x30 | 75,0 50x30 | 15,40 50x30")]
    [InlineData(1, 0, 110, "45,0 50x30 | 45,40 50x30 | 45,80 50x30")]
    [InlineData(4, 0, 30, "-15,0 50x30 | 45,0 50x30 | 105,0 50x30")]
    [InlineData(0, 2, 70, "15,0 50x30 | 15,40 50x30 | 75,0 50x30")]
    public void A_grid_fills_its_cells(int columns, int rows, float height, string expected)
    {
        var grid = Plate(Root, 140, 0);
        grid.Add(new GridGroup
        {
            CellSize = new(50, 30),
            Spacing = new(10),
            Columns = columns,
            Rows = rows,
            Alignment = new(.5f, 1),
        });
        grid.Add(new SizeFitter { Vertical = Fit.Preferred });
        for (int i = 0; i < 3; i++)
            Plate(grid, 1, 1);
        Frames(1);
        Assert.Equal((height, expected), (grid.Box!.Size.Y, Places(grid)));
    }

    [Fact]
    public void Every_change_is_laid_out_in_its_own_frame_and_a_quiet_frame_allocates_nothing()
    {
        var frame = Plate(Root, 600, 600);
        var list = Plate(frame, 0, 0);
        list.Box!.Stretch().Pin(Axis.Vertical, 1);
        list.Add<VerticalGroup>();
        list.Add(new SizeFitter { Vertical = Fit.Preferred });
        var row = Plate(list, 100, 50);
        var text = new SceneObject("text", list).Add<Label>();
        text.Box.Stretch();
        text.Object.Add(new SizeFitter { Vertical = Fit.Preferred });
        text.Text = "one";
        float line = Height() - 50;
        Assert.InRange(line, 30, 60);

        text.Text = "one two three four";
        frame.Box!.SizeDelta = new Vector2(170, 600);
        Assert.Equal(50 + 2 * line, Height(), .01f);
        row.Box!.SizeDelta = new Vector2(100, 70);
        Assert.Equal(70 + 2 * line, Height(), .01f);
        text.Object.Active = false;
        Assert.Equal(70, Height());
        row.Copy(list).Copy(list).Add(new LayoutElement { Ignored = true });
        Assert.Equal(140, Height());
        row.Destroy();
        Assert.Equal(70, Height());

        long before = GC.GetAllocatedBytesForCurrentThread();
        Loop.Step(.02f);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());

        float Height()
        {
            Frames(1);
            return list.Box!.Size.Y;
        }
    }

    [Fact]
    public void Nested_groups_of_a_hidden_window_are_laid_out_on_request_in_one_go()
    {
        var window = Plate(Root, 600, 600);
        window.Active = false;
        var outer = Fitted(window);
        var inner = Fitted(outer);
        Plate(inner, 30, 10);
        Plate(inner, 40, 20);
        Plate(outer, 5, 5);
        Layouts.RebuildNow(window);
        Assert.Equal("0,0 70x20 | 70,0 5x5", Places(outer));
        Assert.Equal(new Vector2(75, 20), outer.Box!.Size);

        static SceneObject Fitted(SceneObject parent)
        {
            var one = Plate(parent, 1, 1);
            one.Add(new SizeFitter { Horizontal = Fit.Preferred, Vertical = Fit.Preferred });
            return one.Add<HorizontalGroup>().Object;
        }
    }

    /// <summary>Left and top distance and size of each active child.</summary>
    private static string Places(SceneObject parent) => string.Join(" | ", parent.Children
        .Where(child => child.Active)
        .Select(child => child.Box!.Bounds(parent))
        .Select(area => $"{area.Min.X - parent.Box!.Min.X:0},{parent.Box.Max.Y - area.Max.Y:0} "
            + $"{area.Size.X:0}x{area.Size.Y:0}"));
}
