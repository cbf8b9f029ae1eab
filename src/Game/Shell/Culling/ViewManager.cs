namespace Kelvory.Game.Shell.Culling;

/// <summary>
/// Shows the <see cref="ViewBinding"/>s around the camera and hides the others. Only one is shown in a frame, so that
/// coming to a crowded place causes no stutter.
/// </summary>
public sealed class ViewManager : SingleTon<ViewManager>
{
    /// <summary>Views wake before they are seen: this share of the view's size is added around it.</summary>
    private const float Tolerance = .5f;

    private readonly List<ViewBinding> all = [];

    public static bool IsInScreen(IPlaced target) => IsInside(Around(Tolerance), target.Object.Position);

    /// <summary>Whether a place is on the screen or at most a fifth of it away.</summary>
    public static bool IsVisibleInCamera(Vector2 position) => Around(.4f).Contains(position);

    /// <summary>Looks after the binding until it is destroyed or taken out.</summary>
    public void Register(ViewBinding binding)
    {
        all.Add(binding);
        binding.Life.OnEnd(() => UnRegister(binding));
    }

    public void UnRegister(ViewBinding binding) => all.Remove(binding);

    protected override void Init() => Loop.Updated += Update;

    private static Rect Around(float tolerance) => Camera.Main?.Seen is { } seen
        ? Rect.Around(seen.Center, seen.Size * (1 + tolerance))
        : default;

    private static bool IsInside(Rect area, Vector2 place) =>
        Vector2.GreaterThanAll(place, area.Min) && Vector2.LessThanAll(place, area.Max);

    private void Update()
    {
        var area = Around(Tolerance);
        for (int i = 0; i < all.Count; i++)
        {
            var binding = all[i];
            if (!binding.Object.IsActiveInTree || !IsInside(area, binding.Object.Position))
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
}
