using Kelvory.Game.Ui.Geometry;

namespace Kelvory.Game.Managers.Exploration.Windows;

/// <summary>The route of a team: an upright bar with its pivot at the bottom, stretched and turned.</summary>
public sealed class ExplorationLine : UIBase
{
    public void Show(Vector2 start, Vector2 end)
    {
        var way = end - start;
        RT.SetHeight(way.Length());
        (Object.LocalPosition, Object.LocalRotation) = (start, -float.RadiansToDegrees(MathF.Atan2(way.X, way.Y)));
    }
}
