using System.Numerics;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Time;
using Kelvory.Engine.Ui.Controls;
using Kelvory.Engine.Ui.Layout;

namespace Kelvory.Engine.Tests.Ui;

public class ScrollViewTests : CanvasTest
{
    private readonly ScrollView view;

    public ScrollViewTests()
    {
        Clocks.Scale = 0;
        view = Plate(Root, 500, 500).Add<ScrollView>();
        view.Content = Plate(view.Object, 500, 2500).Box!;
        view.Content.Pin(Axis.Vertical, 1);
    }

    private float Scrolled
    {
        get => view.Content!.AnchoredPosition.Y;
        set => view.Content!.AnchoredPosition = new Vector2(0, value);
    }

    [Theory]
    [InlineData(0, 700, 1100)]
    [InlineData(30, 200, 201)]
    public void Content_follows_the_drag_and_swings_on_unless_the_hand_had_stopped(int rest, float least, float most)
    {
        Hold(PlaceOf(view));
        MoveBy(new Vector2(30, 200), frames: 8);
        Assert.Equal(new Vector2(0, 200), view.Content!.AnchoredPosition);
        Frames(rest);
        LetGo();
        Play(4);
        Assert.InRange(Scrolled, least, most);
    }

    [Fact]
    public void Beyond_an_end_it_resists_and_comes_back()
    {
        Hold(PlaceOf(view));
        MoveBy(new Vector2(0, -200));
        Assert.InRange(Scrolled, -100, -50);
        LetGo();
        Play(1);
        Assert.Equal(0, Scrolled);

        var moves = new List<Vector2>();
        view.Moved += moves.Add;
        view.NormalizedPosition = new Vector2(0, .25f);
        Frames(3);
        Assert.Equal(1500, Scrolled);
        (view.Elasticity, Scrolled) = (0, -999);
        Frames(1);
        Assert.Equal([new(0, .25f), new(0, 1)], moves);
    }

    [Fact]
    public void The_wheel_glides_by_whole_steps_and_stops_at_the_ends()
    {
        Wheel(view, -1);
        Assert.InRange(Scrolled, 10, 100);
        Wheel(view, -1);
        Play(.6);
        Assert.Equal(360, Scrolled, .01f);
        Wheel(view, 30);
        for (int i = 0; i < 60; i++)
        {
            Frames(1);
            Assert.True(Scrolled >= 0);
        }

        Assert.Equal(0, Scrolled);
    }

    [Fact]
    public void A_sideways_strip_leaves_what_goes_up_and_down_to_the_list_around_it()
    {
        var strip = Plate(view.Content!.Object, 500, 400, y: 1000).Add<ScrollView>();
        (strip.Horizontal, strip.Vertical, strip.Inertia, view.Inertia) = (true, false, false, false);
        strip.Content = Plate(strip.Object, 2000, 400).Box!;
        Drag(strip, new Vector2(-100, 10));
        Drag(strip, new Vector2(10, 60));
        Wheel(strip, -1);
        Play(1);
        Assert.Equal(-100, strip.Content.AnchoredPosition.X);
        Assert.Equal(240, Scrolled, .01f);
    }

    [Fact]
    public void Content_smaller_than_the_view_stays_at_its_pivot_and_new_rows_count_at_once()
    {
        var content = view.Content!.Object;
        content.Add<VerticalGroup>();
        content.Add(new SizeFitter { Vertical = Fit.Preferred });
        var row = Plate(content, 500, 100);
        (view.Elasticity, Scrolled) = (0, 70);
        Frames(2);
        Assert.Equal((0, Vector2.UnitY), (Scrolled, view.NormalizedPosition));

        for (int i = 0; i < 9; i++)
            row.Copy(content);
        Scrolled = 300;
        Frames(1);
        Assert.Equal(300, Scrolled);
    }
}
