using Kelvory.Game.Shell.Cameras;

namespace Kelvory.Game.Areas.Panels;

/// <summary>Where the map's camera goes while the panel of an area is open.</summary>
public static class AreaCamera
{
    private const float CloseSize = 8;
    private const float Seconds = .2f;

    /// <summary>Zooms in on the area, so that it is seen above a panel of this height.</summary>
    public static void FocusAbove(int areaId, float panelHeight) =>
        Focus(areaId, (panelHeight / Screen.Height * 10 + 1) / 2);

    /// <summary>Zooms in on the point this many map units below the area's centre.</summary>
    public static void Focus(int areaId, float below = 0)
    {
        if (CentreOf(areaId) is { } centre)
            CameraManager.FocusPos(centre - new Vector2(0, below), TweenOrthoSize: true, Seconds, CloseSize);
    }

    /// <summary>Goes back to the area's centre and the usual size, at once.</summary>
    public static void Release(int areaId)
    {
        if (CentreOf(areaId) is { } centre)
            CameraManager.FocusPos(centre, size: Camera.NormalSize);
    }

    private static Vector2? CentreOf(int areaId) => Factory.It?.machines.GetValueOrDefault(areaId)?.center.Position;
}
