using System.Numerics;
using Kelvory.Engine.Content;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Ui;
using Kelvory.Game.Ui;

namespace Kelvory.Game.Tests.Ui.Widgets;

/// <summary>Base of tests that put a single widget on the screen.</summary>
public abstract class WidgetTest : GameTest
{
    protected static SceneObject Put(string address) => Templates.Load(address).Copy(UI.GetLayerRoot(UILayer.middle));

    /// <summary>A rectangle in the middle of its parent, or of the screen.</summary>
    protected static SceneObject Boxed(float width, float height, SceneObject? parent = null)
    {
        var one = new SceneObject("box", parent ?? UI.GetLayerRoot(UILayer.middle));
        one.Add<Box>().Size = new Vector2(width, height);
        return one;
    }
}
