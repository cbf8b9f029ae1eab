using System.Numerics;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Input;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Tests.Ui;
using static Kelvory.Engine.Input.PointerEventKind;

namespace Kelvory.Engine.Tests.Input;

public class PointerTests : CanvasTest
{
    private const PointerEventKind Pressing = PointerEventKind.Press;
    private const PointerEventKind Clicking = PointerEventKind.Click;

    private readonly List<string> heard = [];

    private string Heard => string.Join(" ", heard);

    // A row of 100 x 100 in a list; the pointer goes down on the row's icon, moves to the right and comes up.
    [Theory]
    [InlineData(Pressing | Clicking, Dragging, 0, "row:Down list:DragReady row:Up row:Click")]
    [InlineData(Pressing | Clicking, Dragging, 15, "row:Down list:DragReady row:Up row:Click")]
    [InlineData(Pressing | Clicking, Dragging, 30,
        "row:Down list:DragReady row:Up list:DragBegin list:Drag list:DragEnd")]
    [InlineData(Pressing | Clicking, None, 30, "row:Down row:Up row:Click")]
    [InlineData(Pressing | Clicking, Clicking, 80, "row:Down row:Up")]
    [InlineData(Pressing, Pressing | Clicking, 0, "row:Down row:Up list:Click")]
    [InlineData(Pressing | Clicking | Dragging, Dragging, 30,
        "row:Down row:DragReady row:DragBegin row:Drag row:Up row:DragEnd")]
    [InlineData(Hover, Hover, 80, "row:Enter list:Enter row:Exit")]
    public void Each_kind_goes_to_the_nearest_object_that_handles_it(PointerEventKind ofRow, PointerEventKind ofList,
        float way, string expected)
    {
        var list = Listen(Plate(Root, 400, 400, name: "list"), ofList);
        var row = Listen(Plate(list, 100, 100, name: "row"), ofRow);
        Drag(Plate(row, 20, 20), new Vector2(way, 0), frames: 1);
        Assert.Equal(expected, Heard);
    }

    [Fact]
    public void A_click_within_one_frame_is_not_lost_and_a_second_one_counts_as_double()
    {
        var plate = Plate(Root, 100, 100);
        plate.Add<PointerRelay>().On(Clicking, e => heard.Add($"{e.ClickCount}"));
        Pointer.Move(PlaceOf(plate));
        Pointer.Press();
        Pointer.Release();
        Frames(1);
        Assert.Equal((true, true, false), (Pointer.WasPressed, Pointer.WasReleased, Pointer.IsHeld));
        Click(plate);
        Play(1);
        Click(plate);
        Assert.Equal("1 2 1", Heard);
    }

    // The cover goes with the first click.
    [Theory]
    [InlineData(.1, 3, 0)]
    [InlineData(.45, 3, 0)]
    [InlineData(.3, 8, 4)]
    [InlineData(.45, 4, 1)]
    [InlineData(.55, 2, 1)]
    public void The_rest_of_a_double_click_does_not_reach_what_the_first_has_uncovered(
        double gap, int clicks, int reached)
    {
        Listen(Plate(Root, 100, 100, name: "price"), Clicking);
        var cover = Plate(Root, 100, 100);
        cover.Add<PointerRelay>().On(Clicking, _ => cover.Active = false);
        for (int i = 0; i < clicks; i++)
        {
            Click(cover);
            Play(gap - 2 / 60.0);
        }

        Assert.Equal(reached, heard.Count);
    }

    [Fact]
    public void A_click_on_what_the_wheel_has_just_brought_under_the_pointer_counts()
    {
        var list = new SceneObject("list", Root);
        var first = Listen(Plate(list, 100, 100, name: "first"), Clicking);
        var second = Listen(Plate(list, 100, 100, y: -100, name: "second"), Clicking);
        list.Add<PointerRelay>().On(PointerEventKind.Scroll, _ => list.LocalPosition += new Vector2(0, 100));
        Click(first);
        Wheel(first, -1);
        Click(second);
        Assert.Equal("first:Click second:Click", Heard);
    }

    [Fact]
    public void A_drag_that_code_ends_is_heard_of_no_more()
    {
        var figure = Listen(Plate(Root, 400, 400, name: "figure"), Dragging | Clicking);
        figure.Get<PointerRelay>()!.On(PointerEventKind.Drag, _ => Pointer.CancelDrag());
        Drag(figure, new Vector2(100, 0), frames: 4);
        Assert.Equal("figure:DragReady figure:DragBegin figure:Drag", Heard);
    }

    [Fact]
    public void The_map_gets_what_the_interface_does_not_cover()
    {
        Stage.Add(new SceneObject("camera")).Add<Camera>();
        var house = Listen(Stage.Add(new SceneObject("house")), Clicking | PointerEventKind.Drag);
        house.Add(new TapShape { Points = [new(-2, -2), new(2, -2), new(0, 2)] });
        var shed = Listen(Stage.Add(new SceneObject("shed") { LocalPosition = new(0, -2) }), Clicking);
        shed.Add<TapShape>();

        Drag(house, new Vector2(30, 0), frames: 1);
        Click(PlaceOf(house) + new Vector2(120, 120));
        Click(PlaceOf(shed) + new Vector2(0, 20));
        Assert.Equal("house:Drag house:Click shed:Click", Heard);

        heard.Clear();
        var under = Plate(Root, 50, 50);
        var over = Plate(Root, 50, 50);
        Click(house);
        Assert.Equal([over, under], Ray.Through(PlaceOf(house)));
        TapShape.AreEnabled = false;
        Click(shed);
        Assert.Empty(heard);
    }

    private SceneObject Listen(SceneObject one, PointerEventKind kinds)
    {
        foreach (var kind in Enum.GetValues<PointerEventKind>().Where(k => int.IsPow2((int)k) && kinds.HasFlag(k)))
            one.GetOrAdd<PointerRelay>().On(kind, _ => heard.Add($"{one.Name}:{kind}"));
        return one;
    }
}
