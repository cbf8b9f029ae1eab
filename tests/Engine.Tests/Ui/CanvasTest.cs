using System.Numerics;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Ui;

namespace Kelvory.Engine.Tests.Ui;

/// <summary>Base of the toolkit's tests: a canvas that covers the screen, and boxes to put on it.</summary>
public abstract class CanvasTest : InputTest
{
    protected CanvasTest() => Root = Stage.Add(new SceneObject("canvas")).Add<Canvas>().Object;

    protected SceneObject Root { get; }

    /// <summary>A box that is hit by the pointer, placed from the middle of its parent.</summary>
    protected static SceneObject Plate(SceneObject parent, float width, float height, float x = 0, float y = 0,
        string name = "plate")
    {
        var one = new SceneObject(name, parent);
        var box = one.Add<Box>();
        (box.SizeDelta, box.AnchoredPosition) = (new Vector2(width, height), new Vector2(x, y));
        one.Add<Image>();
        return one;
    }
}
