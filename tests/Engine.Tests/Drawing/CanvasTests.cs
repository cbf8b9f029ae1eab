using System.Numerics;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Text;
using Kelvory.Engine.Ui;
using SkiaSharp;

namespace Kelvory.Engine.Tests.Drawing;

public class CanvasTests : DrawingTest
{
    private static readonly Rect Square = new(100, 100, 400, 400);

    [Fact]
    public void The_pointer_meets_canvases_in_the_order_in_which_they_are_seen()
    {
        var first = Patch(Ui, Square, "#f00");
        var second = Patch(Ui, Square, "#0f0");
        var nested = first.Object.Add<Canvas>();
        ExpectOnTop("#0f0", second, first);

        nested.OverrideOrder = true;
        ExpectOnTop("#f00", first, second);
        nested.Order = -1;
        ExpectOnTop("#0f0", second, first);
        nested.Order = 1;
        nested.TakesPointer = false;
        ExpectOnTop("#f00", second);
        nested.Enabled = false;
        ExpectOnTop("#0f0", second);

        (nested.Enabled, nested.TakesPointer) = (true, true);
        Ui.Get<Canvas>()!.Enabled = false;
        ExpectOnTop("#000");
    }

    [Fact]
    public void A_lens_magnifies_its_own_children_and_only_for_the_eye()
    {
        var lens = Boxed(Ui, Screen.Area).Add<Lens>();
        Patch(lens.Object, new Rect(0, 0, 100, 100), "#f00");
        Patch(Ui, new Rect(0, 0, 100, 100), "#0f0");
        ExpectOnTop("#000");

        lens.Zoom = 6;
        ExpectOnTop("#f00");

        lens.Shift = child => child.Position - new Vector2(0, 1000);
        ExpectOnTop("#000");
    }

    [Fact]
    public void Groups_multiply_their_opacity_and_can_let_the_pointer_through()
    {
        var outer = Boxed(Ui, Square).Add<CanvasGroup>();
        var image = Patch(outer.Object, Square, "#fff");
        outer.Alpha = image.Object.Add<CanvasGroup>().Alpha = .5f;
        ExpectOnTop("#404040", image);

        image.Object.Add<Canvas>().OverrideOrder = true;
        outer.BlocksPointer = false;
        ExpectOnTop("#404040");
    }

    [Theory]
    [InlineData(false, "#408000")]
    [InlineData(true, "#008000")]
    public void Only_a_group_that_fades_as_one_keeps_covered_what_is_covered(bool asOne, string seen)
    {
        var group = Boxed(Ui, Square).Add(new CanvasGroup { Alpha = .5f, FadesAsOne = asOne }).Object;
        Patch(group, Square, "#f00");
        Patch(group, Square, "#0f0");
        Patch(Ui, new Rect(700, 100, 100, 100), "#00f");
        Shoot();
        Expect(seen, 300, 300);
        Expect("#00f", 750, 150);
    }

    [Fact]
    public void Masks_nest_and_end_with_their_object()
    {
        var outer = Boxed(Ui, Square).Add<Mask>();
        var hole = Boxed(outer.Object, new Rect(250, 250, 100, 100)).Add(new Mask { Inverse = true, Radius = 50 });
        var image = Patch(hole.Object, Screen.Area, "#fff");
        Patch(Ui, new Rect(700, 100, 100, 100), "#f00");
        ExpectOnTop("#000");
        Expect("#fff", 150, 150);
        Expect("#fff", 256, 256);
        Expect("#000", 550, 150);
        Expect("#f00", 750, 150);
        Assert.Equal([image], Hits(150, 150));
        Assert.Empty(Hits(550, 150));
    }

    [Theory]
    [InlineData(false, "#fff", "#00f", "#00f")]
    [InlineData(true, "#00f", "#fff", "#fff")]
    public void A_shaped_mask_cuts_by_its_sprite(bool inverse, string onShape, string beside, string outside)
    {
        Patch(Ui, Screen.Area, "#00f");
        var shape = Patch(Ui, Square, "#fff");
        shape.Sprite = Stripes(SKColors.Red, SKColors.Transparent);
        shape.Object.Add(new Mask { Shaped = true, Inverse = inverse, ShowGraphic = false });
        Patch(shape.Object, Screen.Area, "#fff");
        Shoot();
        Expect(onShape, 150, 300);
        Expect(beside, 450, 300);
        Expect(outside, 700, 300);
    }

    [Fact]
    public void A_quiet_frame_allocates_nothing()
    {
        var map = Stage.Add(new SceneObject("map"));
        var list = Boxed(Ui, Square).Add<Mask>().Object;
        list.Add<Canvas>().OverrideOrder = true;
        for (int i = 0; i < 20; i++)
        {
            var person = new SceneObject("person", map) { Position = new Vector2(0, i % 7) };
            person.Add<SortingGroup>();
            person.Add<Picture>().Sprite = Sprites.Get("coin");
            var row = Patch(list, new Rect(100, 100 + i * 60, 400, 60), "#fff");
            (row.Sprite, row.Look, row.Fill, row.FillAmount) = (Sprites.Get("row"), (Look)(i % 4), Fill.Radial, .7f);
            row.Object.Add(new Label { Text = $"<sprite name=coin>金币 {i}", Outlined = true, BestFit = true });
        }

        using var surface = SKSurface.Create(new SKImageInfo(135, 240));
        var canvas = surface.Canvas;
        long allocated = 0;
        for (int frame = 0; frame < 40; frame++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            Loop.Step(frame < 20 ? .05f : .2f);
            Screen.Draw(canvas);
            if (frame >= 20)
                allocated += GC.GetAllocatedBytesForCurrentThread() - before;
        }

        Assert.Equal(0, allocated);
    }

    private static List<Graphic> Hits(float x, float y)
    {
        var hits = new List<Graphic>();
        Canvases.Hit(new Vector2(x, y), hits);
        return hits;
    }

    private void ExpectOnTop(string color, params Graphic[] hits)
    {
        Shoot();
        Expect(color, 300, 300);
        Assert.Equal(hits, Hits(300, 300));
    }
}
