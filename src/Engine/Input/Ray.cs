using System.Numerics;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Ui;

namespace Kelvory.Engine.Input;

/// <summary>Finds what takes the pointer at a place of the picture. The user interface covers the map.</summary>
public static class Ray
{
    private static readonly List<Graphic> Hits = [];

    public static SceneObject? Topmost(Vector2 place)
    {
        Hits.Clear();
        Canvases.Hit(place, Hits);
        if (Hits.Count > 0)
            return Hits[0].Object;
        return Camera.Main is { } camera ? TapShape.Topmost(camera.ToMap(place))?.Object : null;
    }

    /// <summary>All objects of the user interface there, covered ones too, the topmost first.</summary>
    public static List<SceneObject> Through(Vector2 place)
    {
        Hits.Clear();
        Canvases.Hit(place, Hits);
        return Hits.ConvertAll(static hit => hit.Object);
    }
}
