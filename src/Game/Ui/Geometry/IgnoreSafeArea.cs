using Kelvory.Engine.Ui.Layout;

namespace Kelvory.Game.Ui.Geometry;

/// <summary>
/// Inside a <see cref="SafeArea"/>, makes its anchors count from the edges of the screen. It acts once.
/// </summary>
public sealed class IgnoreSafeArea : Component
{
    protected override void OnStart()
    {
        if (Object.Parent?.GetAbove<SafeArea>()?.Object.Box is not { } safe || Object.Box is not { } box)
            return;
        box.AnchorMin = Within(safe, box.AnchorMin);
        box.AnchorMax = Within(safe, box.AnchorMax);
    }

    private static Vector2 Within(Box safe, Vector2 share) =>
        (Vector2.Clamp(share, Vector2.Zero, Vector2.One) - safe.AnchorMin) / (safe.AnchorMax - safe.AnchorMin);
}
