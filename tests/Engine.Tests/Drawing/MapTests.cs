using System.Numerics;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Ui;
using SkiaSharp;

namespace Kelvory.Engine.Tests.Drawing;

public class MapTests : DrawingTest
{
    private readonly SceneObject map;
    private readonly List<string> drawn = [];

    public MapTests() => map = Stage.Add(new SceneObject("map"));

    [Fact]
    public void The_map_is_drawn_by_order_then_from_high_to_low_with_groups_as_one()
    {
        Put("front", map, y: 9, order: 1);
        Put("low", map, y: -3);
        var group = new SceneObject("group", map).Add<SortingGroup>().Object;
        Put("hat", group, y: 5, order: 7);
        Put("feet", group, y: -5);
        Put("body", group, y: 4);
        for (int i = 0; i < 20; i++)
            Put($"{i}", map, y: 2);
        Put("ground", map, y: -9, order: -1);
        Put("off the screen", map, y: 14);
        Put("hidden", map, y: 0).Active = false;
        var bubble = new SceneObject("bubble", map) { Position = new Vector2(0, -1) }.Add(new Canvas { OnMap = true });
        Put("in the bubble", bubble.Object, y: 8, order: 9);
        Put("interface", Ui, y: 500, order: -9);

        Shoot();
        Assert.Equal(
            ["ground", .. Enumerable.Range(0, 20).Select(i => $"{i}"), "feet", "body", "hat", "in the bubble", "low",
                "front", "interface"],
            drawn);
    }

    [Fact]
    public void The_camera_shows_pictures_and_canvases_where_it_says()
    {
        var camera = new SceneObject("camera", map) { Position = new Vector2(10, 20) }.Add<Camera>();
        (camera.Size, camera.Background) = (4, Color.Parse("#00f"));
        var flag = new SceneObject("flag", map) { Position = new Vector2(11, 22) }.Add<Picture>();
        flag.Sprite = Stripes(SKColors.Red, SKColors.Lime);
        var sign = new SceneObject("sign", map).Add(new Canvas { OnMap = true });
        var board = Patch(sign.Object, new Rect(9, 18, 1, 1), "#fff");

        Assert.Equal(new Vector2(780, 1440), camera.ToScreen(flag.Object.Position));
        Assert.Equal(0, Vector2.Distance(flag.Object.Position, camera.ToMap(new Vector2(780, 1440))), 3);
        Shoot();
        Expect("#f00", 780 - 40, 1440);
        Expect("#0f0", 780 + 40, 1440);
        Expect("#00f", 780 + 56, 1440);
        Expect("#fff", 420, 600);
        var hits = new List<Graphic>();
        Canvases.Hit(new Vector2(420, 600), hits);
        Assert.Equal([board], hits);
    }

    [Fact]
    public void A_camera_draws_only_inside_its_viewport_and_stretches_the_map_to_its_aspect()
    {
        var camera = new SceneObject("camera", map).Add<Camera>();
        (camera.Size, camera.Background, camera.Viewport) = (4, Color.Parse("#00f"), new Rect(0, 0, .5f, .5f));
        Patch(new SceneObject("sign", map).Add(new Canvas { OnMap = true }).Object, new Rect(-9, -9, 18, 18), "#fff");
        Shoot();
        Expect("#fff", 520, 940);
        Expect("#00f", 560, 940);

        camera.Aspect = 1;
        Assert.Equal(new Vector2(540, 960), camera.ToScreen(new Vector2(4, 4)));
    }

    [Fact]
    public void A_crowd_from_one_page_is_one_batch_whatever_its_tints()
    {
        for (int i = 0; i < 200; i++)
        {
            new SceneObject("one", map) { Position = new Vector2(0, i % 11) }.Add(
                new Picture { Sprite = Sprites.Get(i % 2 == 0 ? "coin" : "jewel"), Color = new Color(i / 200f, 1, 1) });
        }

        Shoot(108);
        Assert.Equal((1, 200), (Screen.Batches, Screen.Quads));
    }

    [Fact]
    public void A_drawable_that_fails_spoils_nothing_after_it()
    {
        map.Add(new Probe
        {
            Drawn = painter =>
            {
                painter.Cut(Vector2.Zero, -Vector2.UnitX);
                throw new InvalidOperationException("broken");
            },
        });
        Patch(Ui, Screen.Area, "#fff");
        Shoot();
        ExpectError("broken");
        Expect("#fff", 900, 900);
    }

    private SceneObject Put(string name, SceneObject parent, float y, int order = 0) =>
        new SceneObject(name, parent) { Position = new Vector2(0, y) }
            .Add(new Probe { Order = order, Drawn = _ => drawn.Add(name) }).Object;

    private sealed class Probe : Drawable
    {
        public required Action<Painter> Drawn { get; init; }

        public override Rect? Bounds => Rect.Around(Vector2.Zero, Vector2.One);

        public override void Draw(Painter painter) => Drawn(painter);
    }
}
