using Kelvory.Game.Shell.Cameras;

namespace Kelvory.Game.Shell.Culling;

/// <summary>
/// Shows the <see cref="ViewBinding"/>s around the camera and hides the others. Only one is shown in a frame, so that
/// coming to a crowded place causes no stutter.
/// </summary>
public sealed class ViewManager : SingleTon<ViewManager>
{
    /// <summary>
    /// Views are activated before they are seen: this fraction of the view's size is added around it.
    /// </summary>
    private const float Tolerance = .5f;

    private readonly List<ViewBinding> all = [];

    public static bool IsInScreen(IPlaced target) =>
        getCameraGroundCrossPoint().IsPointInRect(target.Object.Position, Tolerance);

    /// <summary>Whether a position is on the screen or at most a fifth of it away.</summary>
    public static bool IsVisibleInCamera(Vector2 position) =>
        Camera.Main is { } camera && camera.ScreenArea is var area
        && Rect.Around(area.Center, area.Size * 1.4f).Contains(camera.ToScreen(position));

    /// <summary>The corners of the view on the map. Without a camera they enclose nothing.</summary>
    public static CameraGroundCrossPoint getCameraGroundCrossPoint()
    {
        if (Camera.Main is not { } camera)
            return default;
        var (min, max) = camera.ScreenArea;
        return new(
            camera.ToMap(min), camera.ToMap(min with { Y = max.Y }), camera.ToMap(max with { Y = min.Y }),
            camera.ToMap(max));
    }

    /// <summary>Manages the binding until it is destroyed or unregistered.</summary>
    public void Register(ViewBinding binding)
    {
        all.Add(binding);
        binding.Life.OnEnd(() => UnRegister(binding));
    }

    public void UnRegister(ViewBinding binding) => all.Remove(binding);

    protected override void Init() => Loop.Updated += Update;

    private void Update()
    {
        var view = getCameraGroundCrossPoint();
        for (int i = 0; i < all.Count; i++)
        {
            var binding = all[i];
            if (!binding.Object.IsActiveInTree || !view.IsPointInRect(binding.Object.Position, Tolerance))
            {
                binding.OnHide();
            }
            else if (!binding.IsShowing)
            {
                binding.OnShow();
                return;
            }
        }
    }

    /// <summary>The four corners of what a camera sees of the map. The camera may be turned.</summary>
    public readonly record struct CameraGroundCrossPoint(
        Vector2 LeftBottom, Vector2 LeftTop, Vector2 RightBottom, Vector2 RightTop)
    {
        /// <summary>Whether a point lies inside; one on an edge does not.</summary>
        /// <param name="point">On the map.</param>
        /// <param name="fault_tolerant">The fraction by which the view is widened around its centre.</param>
        public bool IsPointInRect(Vector2 point, float fault_tolerant)
        {
            // Moving the point towards the centre is the same as moving the corners away from it.
            var centre = (LeftBottom + RightTop) / 2;
            point = centre + (point - centre) / (1 + fault_tolerant);
            return IsRightOf(LeftBottom, LeftTop) && IsRightOf(LeftTop, RightTop)
                && IsRightOf(RightTop, RightBottom) && IsRightOf(RightBottom, LeftBottom);

            bool IsRightOf(Vector2 from, Vector2 to) => Camera_control.IsLeft(to, from, point);
        }
    }
}
