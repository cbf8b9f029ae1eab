/*
 * Checks how a scene object's place and a box's size are derived from its parent. One test reads
 * and sets world positions under a turned and mirrored parent and then moves the child to another
 * parent. The other lays out a box from anchors, pivot and size delta, then sets place and size
 * directly. Comparisons go through Near, because turning by an angle leaves small rounding errors.
 */
using System.Numerics;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Ui;

namespace Kelvory.Engine.Tests.Scene;

public class PlaceTests : LoopTest
{
    [Fact]
    public void Places_follow_turned_and_mirrored_parents()
    {
        var parent = new SceneObject("parent")
        {
            LocalPosition = new Vector2(10, 0),
            LocalRotation = 90,
            LocalScale = new Vector2(-2, 2),
        };
        // Scale comes first, then rotation, then the parent's position: (1, 0) becomes (-2, 0),
        // turns by 90 degrees to (0, -2) and lands at (10, -2).
        var child = new SceneObject("child", parent) { LocalPosition = new Vector2(1, 0) };
        Near(new Vector2(10, -2), child.Position);

        child.Position = new Vector2(0, 0);
        Near(new Vector2(0, 0), child.Position);
        var other = new SceneObject("other") { LocalPosition = new Vector2(5, 5) };
        // With keepPlace the world position (0, 0) stays and the local one is worked out anew as
        // (0, 0) - (5, 5).
        child.SetParent(other, keepPlace: true);
        Near(new Vector2(-5, -5), child.LocalPosition);
        other.LocalPosition = Vector2.Zero;
        Near(new Vector2(-5, -5), child.Position);
    }

    // Parent: 200 x 100 with its pivot in the middle.
    [Theory]
    [InlineData(.5f, .5f, .5f, .5f, .5f, .5f, 40, 20, 0, 0, 40, 20, 0, 0)]
    [InlineData(0, 0, 0, 0, 0, 0, 40, 20, 0, 0, 40, 20, -100, -50)]
    [InlineData(0, 0, 1, 1, .5f, .5f, -20, -10, 0, 0, 180, 90, 0, 0)]
    [InlineData(0, 1, 1, 1, .5f, 1, 0, 30, 0, -5, 200, 30, 0, 45)]
    [InlineData(.25f, 0, .75f, 1, 0, 0, 0, 0, 0, 0, 100, 100, -50, -50)]
    public void Boxes_follow_their_anchors(float minX, float minY, float maxX, float maxY, float pivotX, float pivotY,
        float deltaX, float deltaY, float x, float y, float wide, float high, float placeX, float placeY)
    {
        var parent = new SceneObject("parent");
        parent.Add<Box>().SizeDelta = new Vector2(200, 100);
        var child = new SceneObject("child", parent);
        var box = child.Add<Box>();
        box.AnchorMin = new Vector2(minX, minY);
        box.AnchorMax = new Vector2(maxX, maxY);
        box.Pivot = new Vector2(pivotX, pivotY);
        box.SizeDelta = new Vector2(deltaX, deltaY);
        box.AnchoredPosition = new Vector2(x, y);

        // Size is the parent's size times the anchor span plus SizeDelta: 200 * 1 - 20 = 180 in
        // the third row. LocalPosition is measured from the parent's pivot, so the fourth row
        // gives 50 - 5 = 45.
        Near(new Vector2(wide, high), box.Size);
        Near(new Vector2(placeX, placeY), child.LocalPosition);

        child.LocalPosition = new Vector2(7, 8);
        Near(new Vector2(7, 8), child.LocalPosition);
        box.Size = new Vector2(33, 44);
        Near(new Vector2(33, 44), box.Size);
        // A size that was set must still follow the anchors afterwards: 100 more in the parent
        // adds 50 to a box that spans .25 to .75.
        parent.Box!.SizeDelta = new Vector2(300, 100);
        Near(new Vector2(33 + 100 * (maxX - minX), 44), box.Size);
    }

    private static void Near(Vector2 expected, Vector2 real) =>
        Assert.True((expected - real).Length() < .001f, $"expected {expected}, got {real}");
}
